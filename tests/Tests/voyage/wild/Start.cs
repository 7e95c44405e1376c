using Client.boot;
using Client.data;
using Client.framework.gui;
using Harbour.assets;
using Harbour.caribbean;
using Harbour.ready;
using Harbour.shop;
using Harbour.state;
using Protocol.codes;
using Protocol.data;

namespace Tests.voyage.wild;

/// <summary>Where a wild hand takes over, so that it meets what lies hours of sailing or days of waiting away.</summary>
/// <param name="Day">From the first Monday, which is 0.</param>
/// <param name="Then">The first thing that is done there. Null: nothing.</param>
/// <param name="Raid">Percent of the captain's power: such a fleet attacks as soon as cargo is under way. 0: by the rules.</param>
internal sealed record Start(
    Ready Who, string At, int Day = 0, double Hour = 9, Action<Voyage>? Then = null, int Raid = 0, bool IsGuided = false, bool IsRich = false)
{
    private const int Saturday = 5, Sunday = 6;

    public static readonly Start[] All =
    [
        new(Ready.Newcomer, "不来梅", IsGuided: true),
        new(Ready.Trader, "不来梅", Hour: 23.9, Then: static game => game.AtHarbour(ReadyCustomer.HasBoughtNothing).LogsInAgain()),
        new(Ready.Veteran, "伦敦", Then: static game => Loads(game).EntersPassage(), Raid: 60),
        new(Ready.Veteran, "哈瓦那", Sunday, 5.99, static game => game.PutsToSea().Plays(40).Taps("watchBtn")),
        new(Ready.Veteran, "里斯本", Hour: 12, Then: static game => game.SetsCourse("哈瓦那")),
        new(Ready.Veteran, "哈瓦那", Saturday, 20.45, static game => game.Taps("争霸")),
        new(Ready.Trader, "哥本哈根", Day: 7, Then: static game => Loads(game).PutsToSea(), Raid: 200),
        new(Ready.Veteran, "哈瓦那", Hour: 19.9, Then: static game => game.LoadsWhatIsWanted().Taps("城主府")),
        new(Ready.Veteran, "但泽", Sunday, 23.8, static _ => Proxies.menu.ShowFactory21()),
        new(Ready.Newcomer, "伦敦", Day: 2),
        new(Ready.Veteran, "不来梅", Day: 3, Then: static game => game.BeginsVoyage()),
        new(Ready.Veteran, "哈瓦那", Day: 1, Hour: 23.8),
        new(Ready.Veteran, "哈瓦那", Day: 2, Then: static game => game.HiresCaptains(3).SetsCourse("韦拉克鲁斯").Sees("滩头流浪汉", within: 300)),
        new(Ready.Veteran, "伦敦", Day: 4, Then: static game => game.Taps("舰队")),
        new(Ready.Veteran, "哈瓦那", Sunday, 12),
        new(Ready.Veteran, "里斯本", Day: 9, Then: static game => game.Taps("船长")),
        new(Ready.Veteran, "哈瓦那", Day: 8, Hour: 11),
        new(Ready.Veteran, "不来梅", Day: 1, Then: static game => game.Taps("合成"), IsRich: true),
        new(Ready.Veteran, "哈瓦那", Day: 3, Then: static game => game.Taps("合成"), IsRich: true),
        new(Ready.Newcomer, "不来梅", Then: static game => IsTaught(game, step: 4), IsGuided: true),
        new(Ready.Newcomer, "不来梅", Then: static game => IsTaught(game, step: 6), IsGuided: true, IsRich: true),
        new(Ready.Newcomer, "不来梅", Then: static game => IsTaught(game, step: 9), IsGuided: true, IsRich: true),
    ];

    public Voyage Begin(int seed)
    {
        var camp = IsGuided || seed % 2 == 0 ? CampType.CAMP_N : CampType.CAMP_W;
        var game = Voyage.As(Who, At, camp, settings: it => it with { Raid = Raid, Chance = new Random(seed) }, guided: IsGuided);
        if (IsRich) OwnsEverything(game);
        game.Home.SetsTheCaribbeanApart();
        ComeBack(game, game.TimeTo(Day, Hour).Duration());
        Then?.Invoke(game);
        return game;
    }

    /// <summary>On its quay again. Left alone, a hand would spend its life at sea, and every log-in leads out of the Caribbean.</summary>
    public void ComeBack(Voyage game, TimeSpan after = default) => game.AtHarbour(captain =>
    {
        if (IsGuided) return;
        captain.State.zone = Berth.In(game.Home.Port(At));
        if (Berth.IsInCaribbean(captain.State.zone)) Visits.BeginThere(captain);
    }).LogsInAgain(after);

    private static Voyage Loads(Voyage game) => game.Taps("交易所").Buys(holds: 5).Taps("closeBtn");

    /// <summary>At that step of the story, with its window open: old Tom leads there, or else the story's card.</summary>
    private static void IsTaught(Voyage game, int step)
    {
        game.AtHarbour(captain => captain.State.mainTask = new() { id = step, status = TaskStage.Running }).LogsInAgain(closesWindows: false).Plays(1);
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, step - 1);
        for (var lines = 0; lines < 10 && game.IsSpokenTo && Panel.Front is null; lines++) game.FollowsTheGuide().Plays(1);
        if (Panel.Front is null) game.Taps("task/main");
    }

    /// <summary>Whatever stacks, so that recipes can be made and skills learnt.</summary>
    private static void OwnsEverything(Voyage game) => game.AtHarbour(captain =>
    {
        var things = game.Get<GameData>().item.Where(static item => item.overlap).ToList();
        captain.State.stockNum += things.Count;
        foreach (var thing in things) captain.Grant(Award.Item(thing.id, 200));
    });
}
