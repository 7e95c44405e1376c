using protobufdata;

namespace Tables.rules;

/// <summary>A rule that makes no rows of its own: it fills in what people left empty in theirs.</summary>
public abstract class Completing : Rule
{
    protected abstract void Complete(Param tables);

    public sealed override IEnumerable<object> Rows(Param tables)
    {
        Complete(tables);
        return [];
    }
}
