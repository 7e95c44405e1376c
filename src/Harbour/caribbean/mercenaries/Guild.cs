using Harbour.battle;
using Harbour.battle.teams;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.time;
using messages.down;
using Protocol.data;
using Protocol.rules;

namespace Harbour.caribbean.mercenaries;

/// <summary>Captains who hire themselves out. It is their likeness that fights: their own fleet sails on.</summary>
public sealed class Guild(
    Queues queues, Teams teams, Battles battles, CaptainDirectory directory, Letters letters, Notices notices, GameData tables, Calendar calendar, Random chance)
    : IHears<Due<FolkHire>>, IHears<MercenaryLeft>
{
    private const string Board = "mercenaries";

    /// <summary>The folk on offer are those nearest to the level of who asks, so that gold buys no fleet far beyond the own.</summary>
    private const int FolkOnOffer = 30;

    private const int OnAPage = 3;

    /// <summary>When one of the folk comes for a player who asks no more than twice the lowest fee, in seconds.</summary>
    private const int Soonest = 120, Latest = 600;

    /// <summary>What each client was last told of a player on offer, by the player's number.</summary>
    private readonly Dictionary<(Captain, int), YuanyangTeam> told = [];

    private int Term => tables.Setting("army_time_limit");
    private HireFee Fees => new(tables.Setting("hire_coef"), GameData.Settings(tables.variable)["hire_coef_max"], tables.Setting("hire_price_max"));

    public down.ArmyWatch ArmyWatch(Captain captain, up.ArmyWatch ask)
    {
        var (army, page) = Leaf(captain, OnOffer(captain), ask.pagenum);
        return new() { army = army, pagenum = page.Number, pagecount = page.Count, status = StatusOf(captain) };
    }

    public down.ArmyWatchMe ArmyWatchMe(Captain captain, up.ArmyWatchMe ask)
    {
        var all = OnOffer(captain);
        if (all.IndexOf(directory.Of(captain)) is not (>= 0 and var place)) throw new Refusal(Status.NotOnOffer);
        var (army, page) = Leaf(captain, all, place / OnAPage + 1);
        return new() { army = army, pagenum = page.Number, pagecount = page.Count, status = StatusOf(captain) };
    }

    public down.HireArmy HireArmy(Captain captain, up.HireArmy ask)
    {
        var all = OnOffer(captain);
        var hirer = directory.Of(captain);
        var hireling = directory.Find(captain, ask.roleid);
        if (hireling == hirer) throw new Refusal(Status.HiresOneself);
        if (hireling is null || !all.Contains(hireling)) throw new Refusal(Status.NotOnOffer);
        if (hireling.Peek<Offer>()?.hirer > 0) throw new Refusal(Status.IsHired);
        // The player has withdrawn meanwhile and come back for more, or has sent ships away.
        if (told.TryGetValue((captain, hireling.Number), out var row) && (FeeOf(hireling) > row.price || hireling.Power < row.power)) throw new Refusal(Status.NotOnOffer);

        var (team, order) = queues.Take(captain, teams.Of(hireling, 0), hireling, Term);
        captain.Pay(Price.Gold(FeeOf(hireling)));
        Engage(hirer, hireling);
        return new() { updateArmy = Shown(hireling, captain), newHelper = team, masterList2 = order };
    }

    public down.JoinArmy JoinArmy(Captain captain, up.JoinArmy ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        var who = directory.Of(captain);
        var offer = captain.Keeps<Offer>();
        var power = captain.Keeps<Roster>().power;
        if (offer.isListed) throw new Refusal(Status.IsOnOffer);
        if (offer.until > calendar.Mark) throw new Refusal(Status.MustWait, new down.JoinArmy { lefttime = (int)(offer.until - calendar.Mark) });
        if (!Fees.Allows(ask.price, power)) throw new Refusal(Status.BadRequest);

        offer.isListed = true;
        offer.fee = ask.price;
        offer.serial++;
        if (ask.price <= 2 * Fees.Lowest(power))
            calendar.Plan(captain.Realm, calendar.Now.AddSeconds(chance.Next(Soonest, Latest)), new FolkHire { hireling = who.Number, serial = offer.serial });
        Pin(who, new() { doc = NoticeDoc.OffersItself, num = who.Power, capacity = ask.price });
        return new() { status = MercenaryStatus.OnOffer };
    }

    /// <summary>A term that has begun runs to its end.</summary>
    public down.QuitArmy QuitArmy(Captain captain, up.QuitArmy ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        if (StatusOf(captain) == MercenaryStatus.None) throw new Refusal(Status.NotOnOffer);
        captain.Keeps<Offer>().isListed = false;
        return new() { status = MercenaryStatus.None };
    }

    public down.GetArmyText GetArmyText(Captain captain, up.GetArmyText ask)
    {
        TeamBattles.MustBeFree(captain, battles);
        return new() { text = notices.Pinned(captain.Realm, Board) };
    }

    public void Hear(Due<FolkHire> due)
    {
        var hireling = directory.Numbered(due.Realm, due.Job.hireling)!;
        if (hireling.Peek<Offer>() is not { isListed: true, hirer: 0 } offer || offer.serial != due.Job.serial) return;
        var hirer = directory.FolkNear(due.Realm, hireling.Level, FolkOnOffer)[chance.Next(FolkOnOffer)];
        Engage(hirer, hireling);
        calendar.Plan(due.Realm, calendar.Now.AddSeconds(Term), new TermEnds { hirer = hirer.Number, hireling = hireling.Number });
    }

    public void Hear(MercenaryLeft deed)
    {
        var offer = deed.Hireling.Keeps<Offer>();
        offer.isListed = false;
        offer.hirer = 0;
        if (deed.Hireling.Player is { } player) letters.Send(player, LetterAbout(deed.Hirer, deed.IsDismissed ? LetterDoc.HireDismissed : LetterDoc.HireEnded, Term));
    }

    internal void TellOfCompany(Captain hirer, YuanyangTeam team) => Pin(directory.Of(hirer), new() { doc = NoticeDoc.CompanyJoinsArmy, num = team.power, id = team.fooId });

    /// <summary>A row of the shop.</summary>
    /// <param name="hirer">Null: it is free.</param>
    internal static YuanyangTeam Priced(YuanyangTeam team, Price fee, Mariner? hirer)
    {
        var row = Teams.Listed(team);
        row.currency = fee.Currency;
        row.price = (int)fee.Amount;
        row.status = hirer is null ? MercenaryStatus.OnOffer : MercenaryStatus.Hired;
        if (hirer?.State is not { } state) return row;
        row.hname = state.name;
        row.hserver = state.server;
        row.hplat = state.plat;
        row.htitleId = state.titleId;
        return row;
    }

    private void Engage(Mariner hirer, Mariner hireling)
    {
        var offer = hireling.Keeps<Offer>();
        offer.hirer = hirer.Number;
        offer.until = calendar.Mark + Term;
        if (hireling.Player is { } player) letters.Send(player, LetterAbout(hirer, LetterDoc.WasHired, offer.fee) with { Award = new Award { Gold = offer.fee } });
        Pin(hirer, new() { doc = NoticeDoc.CaptainJoinsArmy, num = hireling.Power, player2 = new() { name = hireling.Name, server = hireling.State.server } });
    }

    /// <summary>The strongest first.</summary>
    private List<Mariner> OnOffer(Captain captain)
    {
        TeamBattles.MustBeFree(captain, battles);
        var players = directory.Players(captain.Realm).Where(static player => player.Peek<Offer>() is { isListed: true });
        return [.. players.Concat(directory.FolkNear(captain.Realm, captain.Level, FolkOnOffer)).OrderByDescending(static one => one.Power)];
    }

    private (List<YuanyangTeam> Army, Page Page) Leaf(Captain viewer, List<Mariner> all, int wanted)
    {
        var page = Page.Of(wanted, all.Count, OnAPage);
        return ([.. page.Cut(all).Select(one => Shown(one, viewer))], page);
    }

    private YuanyangTeam Shown(Mariner who, Captain viewer)
    {
        var row = Priced(teams.Of(who, who.Number), Price.Gold(FeeOf(who)), directory.Numbered(who.Realm, who.Peek<Offer>()?.hirer ?? 0));
        row.roleid = who.IdFor(viewer);
        if (!who.IsFolk) told[(viewer, who.Number)] = row;
        return row;
    }

    private int FeeOf(Mariner who) => who.IsFolk ? Fees.Lowest(who.Power) : who.Peek<Offer>()!.fee;

    private static int StatusOf(Captain captain) => captain.Peek<Offer>() switch
    {
        not { isListed: true } => MercenaryStatus.None,
        { hirer: 0 } => MercenaryStatus.OnOffer,
        _ => MercenaryStatus.Hired,
    };

    private static Letter LetterAbout(Mariner hirer, int doc, int num) => new(doc)
    {
        Param = new() { campid = CampType.CAMP_CARIB, rolename = hirer.Name, server = hirer.State.server, titleId = hirer.State.titleId, num = num },
    };

    private void Pin(Mariner actor, Fsa notice)
    {
        notice.rolename = actor.Name;
        notice.server = actor.State.server;
        notices.Pin(actor.Realm, Board, notice);
    }
}
