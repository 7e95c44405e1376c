using Harbour.battle;
using Harbour.battle.teams;
using Harbour.caribbean.crafting;
using Harbour.folk;
using Harbour.mail;
using Harbour.time;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.mercenaries;

/// <summary>The teams with which a captain fights in the Caribbean: the own fleet and those who are hired, in their order.</summary>
public sealed class Queues(Teams teams, Battles battles, Badges badges, CaptainDirectory directory, Letters letters, GameData tables, Calendar calendar)
    : IHears<EnteringCaribbean>, IHears<Due<TermEnds>>
{
    public const int Slots = 5, OwnTeam = 1;

    private const int FirstCompany = 101, LastCompany = 120;
    private const int FolksCompanies = 2, FolksStars = 4;         // at most

    internal Param.Name[] Companies => [.. tables.name.Where(static row => row.id is >= FirstCompany and <= LastCompany)];

    /// <summary>A company is as strong as its stars make it beside the fleet that hires it.</summary>
    internal YuanyangTeam Company(Mariner hirer, int id, Param.Name who, int stars) =>
        teams.Company(id, who, stars, (int)(hirer.Power * (50L + 10 * stars) / 100), hirer.Level);

    /// <summary>A captain's side as it goes into battle.</summary>
    public Fighter SideOf(Mariner who) =>
        who.IsFolk ? SideOf(who, CompaniesOfTheFolk(who)) : SideOf(who, HiredBy(who), OrderOf(who.Peek<Roster>()));

    /// <summary>With these in place of the captain's own mercenaries.</summary>
    public Fighter SideOf(Mariner who, IEnumerable<YuanyangTeam> hired, List<int>? order = null)
    {
        var stronger = badges.Bonus(who, BadgeEffect.Strength);
        return Teams.Side(Opponents.Of(who), [.. hired.Prepend(teams.Of(who, OwnTeam)).Select(team => Teams.Strengthened(team, stronger))], order);
    }

    /// <summary>As they were hired.</summary>
    public static List<YuanyangTeam> HiredBy(Mariner who) => who.Peek<Roster>()?.hired.ConvertAll(static hiring => hiring.team) ?? [];

    /// <summary>For lists and cards: without ships, and with the time that each has left.</summary>
    public (List<YuanyangTeam> Teams, List<int> Order) Shown(Mariner who, Captain viewer)
    {
        var side = SideOf(who);
        var listed = side.helperlist.ConvertAll(Teams.Listed);
        listed[0].roleid = who.IdFor(viewer);
        foreach (var (team, hiring) in listed.Skip(1).Zip(who.Peek<Roster>()?.hired ?? [])) team.lefttime = (int)(hiring.until - calendar.Mark);
        return (listed, side.masterList2);
    }

    public void Hear(EnteringCaribbean deed)
    {
        var snapshot = deed.Snapshot;
        (snapshot.helperlist, snapshot.masterList2) = Shown(directory.Of(deed.Captain), deed.Captain);
        // Of the own fleet alone: a mercenary's strength is no reason to ask more for oneself.
        deed.Captain.Keeps<Roster>().power = snapshot.power = snapshot.helperlist[0].power;
    }

    public down.ReplaceArmy ReplaceArmy(Captain captain, up.ReplaceArmy ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        var roster = captain.Keeps<Roster>();
        var held = OrderOf(roster).FindAll(static id => id != 0);
        // A client keeps the id of a team whose term has ended.
        bool HasGone(int id) => id > OwnTeam && id <= OwnTeam + roster.hirings && !held.Contains(id);
        var order = ask.masterList2.ConvertAll(id => HasGone(id) ? 0 : id);
        if (order.Count > Slots || !order.Where(static id => id != 0).Order().SequenceEqual(held.Order())) throw new Refusal(Status.BadRequest);
        roster.order = order;
        return new() { masterList2 = OrderOf(roster) };
    }

    public down.FireArmy FireArmy(Captain captain, up.FireArmy ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        if (ask.id == OwnTeam) throw new Refusal(Status.OwnFleetStays);
        var hiring = Release(captain, ask.id) ?? throw new Refusal(Status.BadRequest);
        if (directory.Numbered(captain.Realm, hiring.number) is { } hireling) captain.Did(new MercenaryLeft(directory.Of(captain), hireling, IsDismissed: true));
        return new() { id = ask.id, masterList2 = OrderOf(captain.Keeps<Roster>()) };
    }

    /// <summary>Into the first empty slot.</summary>
    /// <param name="hireling">Null: a company.</param>
    /// <returns>The team and the queue, as the client takes them.</returns>
    internal (YuanyangTeam Team, List<int> Order) Take(Captain captain, YuanyangTeam team, Mariner? hireling, int seconds)
    {
        var hirer = directory.Of(captain);
        var roster = captain.Keeps<Roster>();
        roster.order = OrderOf(roster);
        if (roster.order.IndexOf(0) is not (>= 0 and var slot)) throw new Refusal(Status.ArmyFull);
        roster.order[slot] = team.id = OwnTeam + ++roster.hirings;
        roster.hired.Add(new Hiring { team = team, until = calendar.Mark + seconds, number = hireling?.Number ?? 0 });
        calendar.Plan(captain.Realm, calendar.Now.AddSeconds(seconds), new TermEnds { hirer = hirer.Number, hireling = hireling?.Number ?? 0, team = team.id });
        captain.Did(new MercenaryHired(captain));
        var (shown, order) = Shown(hirer, captain);
        return (shown[^1], order);
    }

    public void Hear(Due<TermEnds> due)
    {
        var (hirer, hireling) = (directory.Numbered(due.Realm, due.Job.hirer)!, directory.Numbered(due.Realm, due.Job.hireling));
        if (hirer.Player is { } captain)
        {
            if (Release(captain, due.Job.team)?.team is not { } team) return;   // dismissed before
            letters.Send(captain,
                new Letter(hireling is null ? LetterDoc.HiredCompanyLeft : LetterDoc.HiredCaptainLeft) { Param = new() { id = team.fooId, rolename = team.rolename, server = team.server } });
        }
        if (hireling is not null) (hirer.Player ?? hireling.Player)!.Did(new MercenaryLeft(hirer, hireling, IsDismissed: false));
    }

    /// <summary>Null: no such team is hired.</summary>
    private static Hiring? Release(Captain captain, int id)
    {
        var roster = captain.Keeps<Roster>();
        if (roster.hired.Find(hiring => hiring.team.id == id) is not { } hiring) return null;
        roster.hired.Remove(hiring);
        roster.order[roster.order.IndexOf(id)] = 0;
        return hiring;
    }

    private static List<int> OrderOf(Roster? roster) =>
        [.. (roster is { order.Count: > 0 } ? roster.order : [OwnTeam]).Concat(new int[Slots]).Take(Slots)];

    private List<YuanyangTeam> CompaniesOfTheFolk(Mariner folk)
    {
        var dice = folk.Chance("companies");
        var rows = Companies;
        dice.Shuffle(rows);
        return [.. rows.Take(dice.Next(FolksCompanies + 1)).Select((row, i) => Company(folk, OwnTeam + 1 + i, row, dice.Next(FolksStars) + 1))];
    }
}

/// <summary>A captain's likeness has left the queue of another. At least one of the two is a player.</summary>
public sealed record MercenaryLeft(Mariner Hirer, Mariner Hireling, bool IsDismissed) : CaptainsDeed((Hirer.Player ?? Hireling.Player)!);
