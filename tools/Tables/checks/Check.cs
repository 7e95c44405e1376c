using protobufdata;

namespace Tables.checks;

/// <summary>Refuses tables that can't be played. Derive a class and it is found; report each mistake at its row.</summary>
public abstract class Check
{
    public abstract void Run(Param tables, Written written);
}
