using Harbour.saves;
using ProtoBuf;

namespace Harbour.net;

/// <summary>
/// Which program plays a captain: the one that logged in last. That stands in the saves, since two games on one data folder each bring
/// a harbour.
/// </summary>
public sealed class Helms(Saves saves)
{
    public void Take(string roleid, string program) => saves.Open<Holder>(roleid).program = program;

    public bool Holds(string roleid, string program) => saves.Peek<Holder>(roleid) is not { } holder || holder.program == program;

    [ProtoContract, SavedAs("helm")]
    private sealed class Holder
    {
        [ProtoMember(1)] public string program = "";
    }
}
