using Client.boot;
using Client.caribbean.chart;
using Client.caribbean.honours;
using Client.caribbean.market;
using Client.caribbean.paper;
using Client.framework;
using Client.framework.gui;
using Client.net;
using Harbour;
using Harbour.caribbean;
using Harbour.caribbean.market;
using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.world;
using Harbour.world.market;
using Protocol.codes;

namespace Gallery.caribbean;

/// <summary>What the pages about the region's own windows do on the quay of Havana.</summary>
public abstract class HavanaQuay : HavanaStage
{
    /// <param name="then">The path of a button of the window, which is tapped once it has its answer.</param>
    protected void Open(Action window, string then, Action<Captain>? prepare = null) => Open(prepare: prepare, then: () =>
    {
        window();
        Core.delay.SetTimeOut(() => Taps((MonoWapper?)CaribTitle.instance ?? Panel.GetLivePanels()[^1], then), .5f);
    });

    protected void LoadWhatIsWanted(Captain captain)
    {
        var goods = Home.Get<Demands>().Of(captain.Realm, Havana).Goods;
        foreach (var ship in captain.Fleet.Queue) Home.Get<Manifests>().Stow(captain, ship, new Load(goods, ship.volume, From: 14), paid: ship.volume * 100L);
    }

    protected void FoundAll(Captain captain)
    {
        foreach (var port in Home.Get<Colonies>().Ports) Home.Get<Colonies>().Found(Home.Get<CaptainDirectory>().Of(captain), port.id);
    }
}

public sealed class CaribExchangePage : HavanaQuay
{
    [Case] public void With_what_is_wanted() => Open(CaribExchange.Show, LoadWhatIsWanted);
    [Case] public void Nothing_aboard() => Open(CaribExchange.Show);

    [Case]
    public void Ranking() => Open(CaribExchangeRank.Show, captain =>
    {
        FoundAll(captain);
        LoadWhatIsWanted(captain);
        Home.Get<ColonialMarket>().ExSellYY(captain, new());
    });
}

public sealed class CaribMiniMapPage : HavanaQuay
{
    [Case] public void Three_ports() => Open(CaribMiniMap.Show);

    [Case]
    public void All_founded_and_the_boss() => Open(prepare: FoundAll, then: static () =>
    {
        CaribMiniMap.Show();
        var boss = new Protocol.ServerFrame(Protocol.CMD.Act4BossPosUpdate, new down.Act4BossPosUpdate { x = 190, y = 80 }, 0, 0);
        Core.delay.SetTimeOut(() => Model.conn.DispatchEvent(new RecvEvent(boss)), .5f);
    });

    [Case]
    public void None_founded() => Open(static () =>
    {
        Proxies.carib.data!.updateCity.Clear();
        CaribMiniMap.Show();
    });
}

public sealed class CaribTitlePage : HavanaQuay
{
    [Case] public void Ready_to_be_a_knight() => Open(CaribTitle.Show);
    [Case] public void Far_from_a_viscount() => Open(CaribTitle.Show, static captain => captain.State.titleId = 3);
    [Case] public void Out_of_reach() => Open(CaribTitle.Show, then: "page/nextBtn");
    [Case] public void Progress() => Open(CaribTitle.Show, then: "progressBtn", static captain => captain.State.titleId = 4);
}

public sealed class CaribRankPage : HavanaQuay
{
    [Case] public void Power() => Open(CaribRank.Show);
    [Case] public void Wealth() => Open(CaribRank.Show, then: "mainTab/1");
    [Case] public void Second_page() => Open(CaribRank.Show, then: "page/nextBtn");
}

public sealed class PalacePage : HavanaQuay
{
    [Case] public void A_legend() => Open(Palace.Show);
    [Case] public void A_player() => Open(Palace.Show, then: "roleBtn");
}

public sealed class CaribDailyPage : HavanaQuay
{
    private Paper Paper => Home.Get<Paper>();

    [Case] public void Best_of_yesterday() => Open(static () => CaribDaily.Show(0));
    [Case] public void A_new_town() => Headline(65, Havana);
    [Case] public void A_ship_of_legend() => Headline(66, 0);
    [Case] public void Demands() => Open(static () => CaribDaily.Show(1));
    [Case] public void Eleven_demands() => Open(static () => CaribDaily.Show(1), FoundAll);
    [Case] public void Takings() => Open(static () => CaribDaily.Show(2));

    [Case]
    public void Contest() => Open(static () => CaribDaily.Show(3), captain =>
        Paper.ReportContest(captain.Realm, Havana, [.. ((int[])[71, 72, 72, 72, 73]).Select((doc, round) => Document(captain, doc, Havana, round))]));

    [Case]
    public void Own_fights() => Open(static () => CaribDaily.Show(4), captain =>
    {
        var folk = Home.Get<CaptainDirectory>().Folk(captain.Realm);
        foreach (var (i, doc) in ((int[])[74, 75, 74, 75]).Index())
        {
            var report = Paper.About(folk[i], doc);
            report.num = i == 1 ? Verdict.Lost : Verdict.Won;
            Paper.Report(captain, report);
        }
    });

    [Case] public void No_fights() => Open(static () => CaribDaily.Show(4));

    // The paper begins with its second headline.
    private void Headline(int doc, int id) => Open(static () => CaribDaily.Show(0), captain =>
    {
        for (var i = 0; i < 2; i++) Paper.Print(captain.Realm, Document(captain, doc, id));
    });

    private down.Fsa Document(Captain captain, int doc, int id, int rank = 0)
    {
        var directory = Home.Get<CaptainDirectory>();
        var (document, other) = (Paper.About(directory.Of(captain), doc), directory.Folk(captain.Realm)[^(rank + 1)]);
        (document.id, document.rank, document.num, document.player2) = (id, rank, 1, new() { name = other.Name, server = other.State.server });
        return document;
    }
}
