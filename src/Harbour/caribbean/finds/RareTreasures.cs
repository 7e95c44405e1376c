using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.finds;

/// <summary>Each port has a few rare treasures a week, for all of its realm.</summary>
public sealed class RareTreasures(GameData tables, Finders finders, Saves saves) : IHears<NewWeek>
{
    public int Found(string realm, int port) => saves.Peek<Kept>(realm)?.found.GetValueOrDefault(port) ?? 0;

    public bool AreLeft(string realm, int port) => Found(realm, port) < tables.Setting("xun_rare_num");

    internal void Take(Captain finder, int port, int item)
    {
        saves.Open<Kept>(finder.Realm).found[port] = Found(finder.Realm, port) + 1;
        finders.Note(finder, port, item);
    }

    public void Hear(NewWeek deed) => saves.Open<Kept>(deed.Realm).found.Clear();

    [ProtoContract, SavedAs("rare treasures")]
    private sealed class Kept
    {
        [ProtoMember(1)] public Dictionary<int, int> found = [];
    }
}
