using Client.boot;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Client.quests;
using Client.state.events;
using Harbour.ready;
using protobufdata;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests;

/// <summary>Every card and every "go" opens a window, sets a course or says why not.</summary>
public sealed class WayTests : VoyageTest
{
    private const int Ale = 15, Coconuts = 60, FirstOfCaribbean = 901, Daily = 1, Bounties = 2, Achievements = 3;

    [Theory]
    [InlineData(null)]
    [InlineData("哈瓦那")]
    public void Whatever_a_task_asks_for_its_button_leads_there(string? port)
    {
        var game = Voyage.As(Ready.Veteran, at: port);
        IEnumerable<Param.Task> Kinds(IEnumerable<Param.Task> rows) => rows.Where(row => row.id >= FirstOfCaribbean == port is not null).DistinctBy(static row => row.type);

        foreach (var entry in HelpData.guideTable) Helps(entry);
        foreach (var row in Kinds(TaskData.mainTask)) Leads(row, "task/main", tab: 0, main: row);
        foreach (var row in Kinds(TaskData.dailyTask)) Leads(row, "day/0/btn", Daily, daily: row);
        foreach (var row in Kinds(TaskData.rewardTask)) Leads(row, "wanted/btn0", Bounties, wanted: row);
        foreach (var row in Kinds(TaskData.achievement)) Leads(row, "day/0/btn", Achievements, achievement: row);

        void Helps(Param.GuideTable entry)
        {
            Proxies.menu.GuidMenu(entry.jump);
            game.Until($"the help's entry {entry.id} leads somewhere", static () => HasLed || Panel.Front is not null, within: 5);
            PutsAllAway();
        }

        void Leads(Param.Task row, string button, int tab, Param.Task? main = null, Param.Task? daily = null, Param.Task? wanted = null, Param.Task? achievement = null)
        {
            TaskProxy.InUse.Init(OnTheWay(main).FirstOrDefault(), OnTheWay(daily), OnTheWay(wanted), OnTheWay(achievement));
            TaskProxy.InUse.DispatchEvent(TaskEvent.TASK_UPDATE);
            game.Plays(Voyage.Moment);
            if (tab > 0)
            {
                Proxies.menu.ShowTask(tab);
                game.Plays(2 * Voyage.Moment);
            }
            // A few of the Caribbean's show no button; their cards lead all the same.
            if (tab > 0 && !TaskProxy.InUse.CanGuide(row.type)) Assert.True(row.type > CaribGoal.Promotions, $"{row.name} has no way.");
            else
            {
                var before = Proxies.player.vo.zone!.type;
                game.Taps(button).Until($"\"{row.name}\" (type {row.type}) leads somewhere", () => HasLed || Proxies.player.vo.zone!.type != before, within: 5);
            }

            PutsAllAway();
        }

        void PutsAllAway()
        {
            Panel.CloseLv(LayerDistance.Lv1);
            FullScreenView.CloseAll();
            Proxies.map.ClearOrder();
            Proxies.map.StopMove();
            game.Plays(3);   // a notice is gone by then
        }
    }

    /// <param name="cargo">In all holds but the free ones.</param>
    [Theory]
    [InlineData(Ale, 0, false)]
    [InlineData(Ale, 1, true)]
    [InlineData(Coconuts, 0, true)]
    public void For_goods_of_a_port_nobody_sails_there_with_holds_that_can_not_be_emptied(int cargo, int free, bool sails)
    {
        const int grainOfCopenhagen = 202;
        var game = Voyage.As(Ready.Trader, at: "不来梅", prepare: captain =>
        {
            captain.State.mainTask = new() { id = grainOfCopenhagen, status = TaskStage.Running };
            foreach (var ship in captain.Fleet.Queue.Skip(free)) ship.cargo = new() { goodsid = cargo, num = 10 };
        }).Taps("task/main").Plays(1);
        Assert.Equal((sails, !sails), (Proxies.map.GetTargetCity()?.name == "哥本哈根", game.Shows("贸易导航")));
    }

    [Fact]
    public void A_newcomer_sells_on_this_side_what_nobody_buys_on_the_other()
    {
        const int toLisbon = 112;
        var game = Voyage.As(Ready.Newcomer, camp: CampType.CAMP_W, at: "不来梅", prepare: static captain =>
        {
            captain.State.mainTask = new() { id = toLisbon, status = TaskStage.Running };
            captain.Fleet.Queue[0].cargo = new() { goodsid = Coconuts, num = 10 };
        });
        game.Taps("task/main").Sees("城市货物").Taps("sellBtn").Plays(1);
        Assert.False(Proxies.ship.HasCargo());
    }

    [Fact]
    public void A_newcomer_is_warned_in_each_port_before_crossing_with_empty_holds()
    {
        const int toLisbon = 112;
        var game = Voyage.As(Ready.Newcomer, camp: CampType.CAMP_W, at: "不来梅", prepare: static captain =>
        {
            captain.State.mainTask = new() { id = toLisbon, status = TaskStage.Running };
            captain.State.openCities = [.. Enumerable.Range(1, 30)];
        });
        foreach (var next in (string[])["但泽", "不来梅"])
        {
            game.Taps("task/main").Sees("城市货物").Taps("closeBtn").Taps("task/main").Until("the fleet may leave", static () => Proxies.map.GetTargetCity() is not null, within: 5);
            game.IsAfloat().SailsTo(next);
        }
    }

    private static List<down.TaskInfo> OnTheWay(Param.Task? row) => row is null ? [] : [new() { id = row.id, status = TaskStage.Running }];

    private static bool HasLed =>
        Panel.Front is { uiName: not "task" } || FullScreenView.Shown.Any() || Proxies.map.GetTargetCity() is not null || Proxies.map.targetPoint is not null
        || Core.aniCanvas.gameObject.Find("warning") is not null;
}
