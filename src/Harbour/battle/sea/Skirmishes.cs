using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using Protocol.data;

namespace Harbour.battle.sea;

/// <summary>
/// Now and then two of the folk who meet before a player's eyes fight. Players look on and help as they do among themselves. Nothing of
/// it is saved but their help.
/// </summary>
public sealed class Skirmishes(
    Battles battles, Onlookers onlookers, SeaFights fights, OpenSea sea, Players players, CaptainDirectory directory, Letters letters, GameData tables,
    HarbourTables own, Texts texts, Calendar calendar) : IHears<Beat>, IHears<CameToHelp>, IHears<LoggedOut>
{
    /// <summary>In which the same two don't fight again. Few on a sea are a match, so they would each time.</summary>
    private static readonly TimeSpan Truce = TimeSpan.FromMinutes(30);

    private readonly IReadOnlyDictionary<string, float> numbers = own.Numbers("sea");

    private readonly Dictionary<(Mariner Raider, Mariner Prey), DateTimeOffset> truces = [];

    private TimeSpan Length => TimeSpan.FromSeconds(numbers["fight_seconds"]);

    private Occasions Occasions => field ??= new(directory, calendar, TimeSpan.FromSeconds(numbers["fight_pause"]));

    public void Hear(Beat beat)
    {
        var now = calendar.Now.ToUnixTimeMilliseconds();
        foreach (var battle in battles.AmongFolk(beat.Realm))
            if (battle.until <= now) End(battle);

        foreach (var captain in beat.Here)
            if (MaySee(captain) && Occasions.IsDue(captain) && Meeting(captain) is var (raider, prey))
            {
                Begin(raider.Who, prey.Who);
                if (sea.PassingBy(captain).Find(other => AreNear(other, prey)) is { Who: var onlooker }) LookOn(onlooker);
                foreach (var witness in beat.Here.Where(one => sea.Sighted(one, prey.Who.Number) is not null)) Occasions.PutOff(witness);
            }
    }

    public void Hear(CameToHelp deed)
    {
        if (!deed.Caller.IsFolk) return;
        var level = Math.Min(deed.Captain.Level, deed.Caller.Level);
        letters.Send(deed.Captain, new Letter(0)
        {
            Title = texts.Of("救命之恩"), Text = texts.Of("多亏你掉头来救，我的货一件没少。这点银币请收下，别推辞。") + "\n" + deed.Caller.Name,
            Award = new() { Silver = (long)numbers["thanks"] * level * level },
        });
    }

    public void Hear(LoggedOut deed)
    {
        Occasions.Forget(deed.Captain);
        if (!players.Here(deed.Captain.Realm).Any()) battles.AmongFolk(deed.Captain.Realm).ForEach(End);
    }

    /// <summary>Newcomers have enough to look at, and who is in a battle sees nothing of the sea.</summary>
    private bool MaySee(Captain captain) =>
        SeaFights.IsOnEuropesSeas(captain) && captain.Level > tables.Setting("newbie_level") && !battles.IsFighting(captain);

    /// <summary>Two who are near and a match for each other; if it can be, the player's friend is the one attacked. Null: nobody is.</summary>
    private (Sail Raider, Sail Prey)? Meeting(Captain captain)
    {
        var fleets = sea.PassingBy(captain).FindAll(fleet => !fights.IsAtAnEntry(captain, fleet.At));
        var meetings = from prey in fleets
                       from raider in fleets
                       where raider.Who.Camp != prey.Who.Camp && AreNear(raider, prey) && truces.GetValueOrDefault((raider.Who, prey.Who)) <= calendar.Now
                       let percent = raider.Who.Power * 100L / prey.Who.Power
                       where percent >= numbers["weakest"] && percent <= numbers["strongest"]
                       orderby prey.Who.Camp == captain.Camp descending
                       select ((Sail, Sail)?)(raider, prey);
        return meetings.FirstOrDefault();
    }

    private bool AreNear(Sail one, Sail other) => one.At.To(other.At) <= numbers["fight_distance"];

    private void LookOn(Mariner passer)
    {
        sea.Halt(passer);
        sea.Mark(passer, AOIType.TYPE_WATCH, lasting: Length);
    }

    /// <summary>One of the folk falls upon another, on a sea of Europe.</summary>
    public void Begin(Mariner raider, Mariner prey)
    {
        var battle = battles.BeginAmongFolk(raider, prey, Length, prey.Chance("skirmish", calendar.Stamp).Next());
        truces[(raider, prey)] = truces[(prey, raider)] = calendar.Now + Truce;
        onlookers.CallForHelp(battle, Length);
        foreach (var fleet in (Mariner[])[raider, prey]) sea.Halt(fleet);
    }

    /// <summary>As after a player's battle: who is beaten leaves the sea, unless somebody came to help.</summary>
    private void End(Battle battle)
    {
        battles.End(battle);
        foreach (var party in battle.Parties)
        {
            var isRescued = party == battle.defender && battle.isRescued;
            if (party.win == Verdict.Lost && !isRescued) sea.Withdraw(directory.Numbered(battle.realm, party.number)!);
        }
    }
}
