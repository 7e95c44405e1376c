using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using messages.down;
using ProtoBuf;
using Protocol.data;

namespace Harbour.battle.plunder;

/// <summary>One of the folk who has been robbed sails with what was left until midnight, and then with another load.</summary>
public sealed class Losses(CaptainDirectory directory, GameData tables, Saves saves, Calendar calendar) : IHears<Due<Losses.Restocking>>
{
    internal void Note(Mariner folk, Holds left)
    {
        saves.Open<Ladings>(folk.Realm).byNumber[folk.Number] = left.AsLading();
        calendar.Plan(folk.Realm, calendar.At(calendar.Today.AddDays(1)), new Restocking { folk = folk.Number });
    }

    public void Hear(Due<Restocking> due)
    {
        var who = directory.Numbered(due.Realm, due.Job.folk)!;
        var laden = new PlayGame { campid = who.Camp, roleLevel = who.Level };
        laden.shiplist = [.. who.Fleet.Select(static ship => new ShipDetail { shipid = ship.shipid, volume = ship.volume })];
        FolkMaker.Load(laden, tables, who.Chance("another load", calendar.Today.DayNumber));
        saves.Open<Ladings>(due.Realm).byNumber[who.Number] = new()
        {
            cargo = laden.shiplist.Where(static ship => ship.cargo is not null).ToDictionary(static ship => ship.shipid, static ship => ship.cargo!),
            treasure = laden.treasure,
        };
    }

    [ProtoContract, SavedAs("one of the folk loads anew")]
    public sealed class Restocking
    {
        [ProtoMember(1)] public int folk;
    }
}
