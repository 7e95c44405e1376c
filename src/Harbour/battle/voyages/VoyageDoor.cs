using Harbour.data;
using Harbour.state;
using Harbour.time;
using Harbour.world.passage;
using Microsoft.Extensions.DependencyInjection;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.battle.voyages;

/// <summary>Which voyages a captain may begin, and at what price.</summary>
public sealed class VoyageDoor(GameData tables, Voyages voyages, Runs runs, IServiceProvider harbour) : IRoom, IHears<Morning>, IHears<VipRose>, IHears<LoggingIn>
{
    private const int CompassesADay = 10, GoldForACompass = 10, Ticket = 5001;

    // Asked late: they are rooms, too, and may need this one.
    private IOpensVoyages[] Openers => field ??= [.. harbour.GetServices<IRoom>().OfType<IOpensVoyages>()];

    public down.FubenUI FubenUI(Captain captain, up.FubenUI _)
    {
        var open = tables.fuben.Where(voyage => IsListed(voyage) && IsUnlocked(captain, voyage)).ToList();
        return new() { fubenlist = open.ConvertAll(voyage => runs.Longest(captain.Realm, voyage)), text = runs.News(captain.Realm) };
    }

    public down.FubenWatch FubenWatch(Captain captain, up.FubenWatch ask)
    {
        var voyage = Find(ask.fubenid);
        var record = VoyageLog.Seen(captain, voyage.id);
        var answer = new down.FubenWatch
        {
            passNum = record.run, userorder = runs.PlaceOf(captain, voyage), isFirst = !record.wasEntered, freenum = FreeEntries(captain, voyage),
            currency = voyage.currency, cost = voyage.cost,
        };
        if (TakesATicket(voyage))
        {
            answer.fbitemsn = Ticket;
            answer.fbitemNum = captain.Depot.Count(Ticket);
        }
        return answer;
    }

    public down.GoFuben GoFuben(Captain captain, up.GoFuben ask)
    {
        var voyage = Find(ask.fubenid);
        if (!IsListed(voyage) && !Openers.Any(room => room.Opens(captain, voyage.id))) throw new Refusal(Status.NotRunning);
        if (!IsUnlocked(captain, voyage)) throw new Refusal(Status.VoyageLocked);

        // First, so that who can't sail now hears of that and not of the price.
        var zone = Enter(captain, voyage);
        var record = VoyageLog.Open(captain, voyage.id);
        if (record.wasEntered) Charge(captain, voyage, record, buysTicket: ask.isForced);
        record.wasEntered = true;
        return new() { zone = zone };
    }

    /// <summary>For nothing, with the rare bosses that the captain's run has earned. The caller tells the client the zone.</summary>
    public down.Zone Enter(Captain captain, Param.Fuben voyage) =>
        voyages.Begin(captain, voyage, RareBosses.After(voyage, VoyageLog.Seen(captain, voyage.id).run));

    public void Hear(Morning deed)
    {
        var captain = deed.Captain;
        captain.Grant(new Award { Compasses = Math.Max(0, CompassesADay + captain.Vip.fb_addnum - captain.Seen.fbnum) });
        captain.State.fbnumTongbao = GoldForACompass;
        foreach (var record in captain.Keeps<VoyageLog>().voyages.Values) record.freeToday = 0;
    }

    public void Hear(VipRose deed) => deed.Captain.State.fbnum += deed.Captain.Vip.fb_addnum - deed.Before.fb_addnum;

    public void Hear(LoggingIn deed) => deed.Captain.State.fbnumTongbao = GoldForACompass;

    private void Charge(Captain captain, Param.Fuben voyage, VoyageRecord record, bool buysTicket)
    {
        var state = captain.State;
        if (state.vipLevel < voyage.require_vip) throw new Refusal(Status.VipTooLow);
        if (!TakesATicket(voyage))
        {
            if (state.fbnum > 0) state.fbnum--;
            else captain.Pay(Price.Gold(state.fbnumTongbao));
        }

        if (FreeEntries(captain, voyage) > 0) record.freeToday++;
        else if (!TakesATicket(voyage)) captain.Pay(new Price(voyage.currency, voyage.cost));
        else if (buysTicket && captain.Depot.Count(Ticket) == 0) captain.Pay(Price.Gold(tables.Thing(Ticket)!.price_tongbao));
        else captain.Depot.Take(Ticket);
    }

    private Param.Fuben Find(int id) => tables.fuben.Find(id) ?? throw new Refusal(Status.NoVoyage);

    private static bool IsListed(Param.Fuben voyage) => voyage.tab != 0;
    private static bool TakesATicket(Param.Fuben voyage) => voyage.currency == 0;

    public static bool IsUnlocked(Captain captain, Param.Fuben voyage) => voyage.unlock is not { id: > 0 } key || VoyageLog.Seen(captain, key.id).longestRun >= key.num;

    private static int FreeEntries(Captain captain, Param.Fuben voyage)
    {
        var aDay = voyage.vip_freenum.Where(row => row.vip <= captain.Seen.vipLevel).Max(static row => (int?)row.num) ?? 0;
        return Math.Max(0, aDay - VoyageLog.Seen(captain, voyage.id).freeToday);
    }
}
