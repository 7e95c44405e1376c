using Harbour.folk;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using ProtoBuf;
using Protocol.data;

namespace Harbour.battle.sea;

/// <summary>Now and then one of the other camp's folk falls upon a player who sails with cargo. They are weaker, so it mostly ends well.</summary>
public sealed class Raids(
    Battles battles, SeaFights fights, OpenSea sea, Helm helm, CaptainDirectory directory, GameData tables, Calendar calendar, Random chance,
    HarbourSettings settings) : IRoom, IHears<Created>, IHears<Beat>
{
    private const int Weakest = 70, Strongest = 95;   // percent of the player's power

    /// <summary>Only those near the player's level are looked at: the fleets of the folk are made when somebody does.</summary>
    private const int Candidates = 40;

    private static readonly TimeSpan Peace = TimeSpan.FromMinutes(12);

    /// <summary>How long a player sails on average once the peace is over, so that it doesn't always happen at the harbour's mouth.</summary>
    private static readonly TimeSpan Lurking = TimeSpan.FromMinutes(1);

    private bool IsOrdered => settings.Raid > 0;

    public void Hear(Created deed)
    {
        if (!IsOrdered) KeepPeace(deed.Captain);
    }

    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
        {
            if (!IsPrey(captain) || !IsOrdered && chance.NextDouble() > Beat.Pause / Lurking || RaiderFor(captain) is not { } raider) continue;
            KeepPeace(captain);
            battles.Befall(captain, raider);
        }
    }

    private bool IsPrey(Captain captain)
    {
        if (!SeaFights.IsOnEuropesSeas(captain) || captain.Peek<Kept>()?.peaceUntil > calendar.Mark) return false;
        var state = captain.Seen;
        return state.roleLevel > tables.Setting("robbed_level") && state.rawTreasure.Count == 0
            && state.shiplist.Exists(ship => ship.cargo?.num > 0 && state.masterList.Contains(ship.shipid))
            && helm.CourseOf(captain).Ends > calendar.Now && !battles.IsFighting(captain) && !fights.IsAtAnEntry(captain);
    }

    /// <summary>One in view, if one of them is a match. Null: nobody is.</summary>
    private Mariner? RaiderFor(Captain captain)
    {
        var power = (long)directory.Of(captain).Power;
        var enemy = captain.Camp == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N;
        var folk = sea.InView(captain).Select(static fleet => fleet.Who)
            .Concat(directory.FolkNear(captain.Realm, captain.Level, IsOrdered ? int.MaxValue : Candidates, enemy).OrderBy(_ => chance.Next()))
            .Where(one => one.IsFolk && one.Camp == enemy && !battles.IsFighting(one));
        return IsOrdered
            ? folk.MinBy(one => Math.Abs(one.Power * 100L - power * settings.Raid))
            : folk.FirstOrDefault(one => one.Power * 100L >= power * Weakest && one.Power * 100L <= power * Strongest);
    }

    private void KeepPeace(Captain captain) => captain.Keeps<Kept>().peaceUntil = calendar.MarkOf(calendar.Now + Peace);

    [ProtoContract, SavedAs("raids")]
    private sealed class Kept
    {
        [ProtoMember(1)] public long peaceUntil;
    }
}
