/*
 * Does the depot chores of the career test by tapping through the game's windows: claims awards,
 * opens chests, sells junk or buys rows, and uses captains' experience cards. CollectsAwards goes
 * the whole round; after a story step, TakesPresents, Unpacks and ReadsTheMail are also called
 * singly. The loops read the client's state anew after each tap, so they end only once the game
 * has taken that tap in.
 */
using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.shipyard.depot;
using Client.state;
using Engine.input;
using protobufdata;
using Protocol.codes;

namespace Tests.quests.career;

// Awards, and room for them.
public sealed partial class Player
{
    private const int RowsToSpare = 10;
    private const int ChestKey = 42, ArmsCard = 77;    // types of items

    /// <summary>
    /// Pieces that a ship wears take no row: with 50 rows and 60 stacks, 15 of them worn, 5 are
    /// free.
    /// </summary>
    private static int FreeRows => Me.stockNum - Me.itemlist.Count(static stack => stack.shipid == 0);

    private void CollectsAwards()
    {
        ClaimsTasks();
        while (Proxies.player.HasSignAward()) Opens("actBtn", "签到奖励", "领取");
        TakesPresents();
        Unpacks();
        var canLearn = Me.captainlist.Exists(static member => member.level < Proxies.player.GetMaxLv());
        if (canLearn && Stored(static item => item.type == ItemType.typeExpCaptainCard).Count > 0)
        {
            Opens("heroBtn", "使用经验卡");
            UsesCards(ItemType.typeExpCaptainCard, static _ => int.MaxValue);
        }
        // Comes after Unpacks, which has by then tried to free rows for what the mail brings.
        ReadsTheMail();
    }

    /// <summary>It brings what the depot had no room for.</summary>
    private void ReadsTheMail()
    {
        if (Me.sysUnread == 0) return;
        Opens("mailBtn");
        game.TriesToTap("批量领取");
    }

    /// <summary>For every fifth level.</summary>
    private void TakesPresents()
    {
        // Whether a present is due is read from its level, not from its stage.
        while (Me.fuliLevelTask is { status: TaskStage.Running } present && tables.level_award.Find(present.id)!.level <= Me.roleLevel)
            Opens("fuliBtn", "level/btn");
    }

    private void ClaimsTasks()
    {
        static int Done(List<down.TaskInfo> tasks) => tasks.FindIndex(static task => task.status == TaskStage.Done);
        var tasks = Proxies.task;
        // The cards show what is done before all else.
        while (Done(tasks.dailyTask) >= 0) Opens("task/day");
        while (Done(tasks.rewardTask) >= 0) Opens("task/wanted");
        // The window is opened once and all achievements are claimed in it. With 5 places to a
        // page, entry 13 is place 3 of page 3.
        if (Done(tasks.achievement) >= 0) Opens("taskBtn", "tab/3");
        while (Done(tasks.achievement) is >= 0 and var entry) Taps($"day/{TurnsTo("page", entry, PlacesIn("day"))}/btnOk");
    }

    /// <summary>Opens the chests that it has the keys for.</summary>
    private void Unpacks()
    {
        MakesRoom(RowsToSpare);
        while (Stored(static item => item.type is ItemType.typeBox or ItemType.typeLibao && (item.value == 0 || Has(item.value) > 0)) is [var chest, ..])
        {
            // The count must fall with each chest, or the loop would pick the same one forever.
            var had = Has(chest.itemsn);
            Selects(chest);
            Taps("usedBtn");
            Assert.True(Has(chest.itemsn) < had, $"{chest.data!.name} doesn't open: {string.Join(" | ", game.Shown)}");
            MakesRoom(RowsToSpare);
        }
    }

    /// <summary>Sells the cheapest of what neither the story's ships nor stars take; when that is gone, buys rows.</summary>
    private void MakesRoom(int rows)
    {
        // Quality is compared before count, so 40 of quality 1 go before a single one of quality
        // 2. It can return with fewer rows than asked for, and callers aren't told.
        while (FreeRows < rows)
            if (Stored(IsJunk).MinBy(static stack => (stack.data!.quality, stack.count)) is { } junk) SellsBack(junk);
            else if (game.Gold >= tables.Setting("cost_stock")) BuysRows();
            else return;
    }

    private void SellsBack(down.UpdateItem stack)
    {
        Selects(stack);
        Taps("recycleBtn");
        if (stack.count > 1)
        {
            Fills("input", "999");
            game.Presses(Key.Enter);
        }
        Taps("okBtn");
    }

    private void BuysRows()
    {
        // Opens would first close the depot, so it is skipped when that is in front already.
        if (Window != "depot") Opens("depotBtn");
        // Entries count from 0, so the number of rows owned is the first place not yet bought:
        // with 50 rows and 25 to a page, place 0 of page 3.
        TurnsTo("page", Me.stockNum, PlacesIn("iconGroup"));
        Taps("addBtn", "确定");
    }

    private bool IsJunk(Param.Item item) => item.is_recycle && !Materials.Contains(item.id)
        && item.type is not (ItemType.typeExpCard or ItemType.typeExpCaptainCard or ItemType.typeSMaterial or ItemType.typeBox or ChestKey or ArmsCard);

    /// <summary>
    /// Gathered from the tables at first use and then kept, as IsJunk asks for each stack.
    /// </summary>
    private HashSet<int> Materials => field ??=
    [
        .. tables.compose.SelectMany(static recipe => recipe.material).Select(static it => it.itemsn),
        .. tables.upstar.SelectMany(static star => star.material).Select(static it => it.itemsn),
    ];

    private void Selects(down.UpdateItem stack)
    {
        if (Window != "depot") Opens("depotBtn");
        // Looked up anew at each call, because changing the tab changes the list; -1 means that
        // the stack isn't on the present tab.
        int Entry() => ((Depot)Panel.Front!).currItems.FindIndex(it => it.stockId == stack.stockId);
        if (Entry() < 0) Taps($"tabGroup/{ItemData.stockClass.ToList().FindIndex(tab => tab.type.Contains(stack.data!.type))}");
        Taps($"iconGroup/{TurnsTo("page", Entry(), PlacesIn("iconGroup"))}");
    }

    /// <summary>In the window of experience cards, the best first.</summary>
    /// <param name="wanted">How many of a card.</param>
    private void UsesCards(int type, Func<down.UpdateItem, int> wanted)
    {
        // Rows are numbered from the lowest quality up before the order is reversed, so three
        // stacks are visited as rows 2, 1, 0.
        foreach (var (row, cards) in Stored(item => item.type == type).OrderBy(static stack => stack.data!.quality).Index().Reverse())
        {
            var count = Math.Min(cards.count, wanted(cards));
            if (count > 0) ScrollsTo("cards/view", $"content/row{row}/page/nextBtn");
            // ScrollsTo has tapped the button once already, so 3 cards need only 2 more taps.
            for (; count > 1; count--) Taps($"row{row}/page/nextBtn");
        }
        Taps("shiplvup/btn");
    }
}
