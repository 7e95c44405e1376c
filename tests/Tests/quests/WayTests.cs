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
    private const int FirstOfCaribbean = 901, Daily = 1, Bounties = 2, Achievements = 3;

    [Theory]
    [InlineData(null)]
    [InlineData("哈瓦那")]
    public void Whatever_a_task_asks_for_its_button_leads_there(string? port)
    {
        var game = Voyage.As(Ready.Veteran, at: port);
        IEnumerable<Param.Task> Kinds(IEnumerable<Param.Task> rows) => rows.Where(row => row.id >= FirstOfCaribbean == port is not null && HasWay(row.type)).DistinctBy(static row => row.type);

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
            if (tab == 0 || TaskProxy.InUse.CanGuide(row.type))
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

    /// <summary>Some goals have no place, and their texts say what to do. A few of the Caribbean's show no button, but their cards lead all the same.</summary>
    private static bool HasWay(int type) => TaskProxy.InUse.CanGuide(type) || type > CaribGoal.Promotions;

    private static List<down.TaskInfo> OnTheWay(Param.Task? row) => row is null ? [] : [new() { id = row.id, status = TaskStage.Running }];

    private static bool HasLed =>
        Panel.Front is { uiName: not "task" } || FullScreenView.Shown.Any() || Proxies.map.GetTargetCity() is not null || Proxies.map.targetPoint is not null
        || Core.aniCanvas.gameObject.Find("warning") is not null;
}
