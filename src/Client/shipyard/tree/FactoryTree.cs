using System.Numerics;
using Client.shipyard.building;

namespace Client.shipyard.tree;

/// <summary>All ships that the yard builds, each below the one that it is built of.</summary>
public sealed class FactoryTree : YardView
{
    private const int AnyShip = -1;   // in a task
    private const float CaptionOffset = 10;
    private const float AboveRow = 40, BelowRow = 380;   // what a row needs around the upper edge of its types

    /// <summary>Null: it hasn't been opened since the log-in.</summary>
    public static FactoryTree? instance => Existing<FactoryTree>();

    public static void Show()
    {
        Log.C("造船树");
        Open<FactoryTree>("factorytree");
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private readonly FactoryModel pm = new();
    private List<FactoryTreeShipItem> shipItemList = [];
    private down.UpgradeTree? data;   // null: no answer yet
    private bool isRight;

    protected override void InitStart()
    {
        pm.resultTreeFunc = ResultTreeFunc;
        var items = Find("group/view/content/items");
        shipItemList =
        [
            .. from ship in ShipData.shipList
               let node = items.Find("shiptreeitem" + (ship.id - 1))
               where node is not null
               select new FactoryTreeShipItem(node, ship, ClickShip),
        ];
        GetChild<TreeRoutes>("group/view/content/routes").Join(shipItemList);

        _ = new XButton(Find("rankBtn"), null, ClickRank);
        _ = new XButton(Find("exitBtn"), null, Close);
        new XButton(Find("rightBtn"), Markup.Plain(Proxies.player.vo.server), ClickRight).SetActive(Proxies.player.isCombo());
    }

    protected override void OnActive()
    {
        base.OnActive();
        ShowOpen(null);
        pm.UpgradeTree(isRight);
        listening.To(Proxies.ship, ShowOpen, ShipEvent.SHIP_ADDED);
    }

    private void ShowOpen(Event? _) => shipItemList.ForEach(static node => node.ShowOpen(Proxies.ship.IsShipOpen(node.ship.id)));

    private void ResultTreeFunc(down.UpgradeTree answer)
    {
        data = answer;
        if (Target(answer.lastGrade) is { } target) Reveal(target.rect!);
        foreach (var node in shipItemList.Where(static node => node.ship.id >= FactoryShip.ShipOwnerLimetId))
            node.ShowOwner(answer.ownerlist.Find(owner => owner.id == node.ship.id), answer.leaderlist.Find(leader => leader.id == node.ship.id));
    }

    /// <summary>What the story asks for, or else where the player has built last. Null: the tree stays where it is.</summary>
    private FactoryTreeShipItem? Target(int lastGrade) =>
        Proxies.task.mainTask is { } story && TaskData.GetMainTask(story.id) is { type: TaskType.TYPE_8, param: [not AnyShip and var wanted, ..] }
            ? shipItemList.Find(node => node.ship.id == wanted)
            : shipItemList.Find(node => node.ship.grade == lastGrade);

    /// <summary>As many rows above the type's own as there is room for, and none of them cut.</summary>
    private void Reveal(UIRect node)
    {
        var scroll = GetChild<ScrollView>("group");
        var least = TopOf(node) + BelowRow - scroll.View.Height;
        var top = shipItemList.Select(it => TopOf(it.rect!) - AboveRow).Where(top => top >= least).Append(TopOf(node) - AboveRow).Min();
        scroll.Offset = new Vector2(0, Math.Clamp(top, 0, scroll.Reach.Y));

        float TopOf(UIRect it) => scroll.Content.Height / 2 - it.AnchoredPosition.Y - it.Height / 2;
    }

    private void ClickShip(Param.Ship ship)
    {
        var panel = FactoryShip.Show();
        panel.pm = pm;
        panel.Show(ship);
    }

    private void ClickRank()
    {
        if (data is not null) FactoryTreeRank.Show().Show(data.ranklist, data.wendrake, data.rank, data.historylist);
    }

    private void ClickRight()
    {
        isRight = !isRight;
        var caption = GetChild<Text>("rightBtn/txt");
        caption.Value = isRight ? C.c("当前") : Markup.Plain(Proxies.player.vo.server);
        caption.Object.Position = caption.Object.Position with { X = isRight ? CaptionOffset : -CaptionOffset };
        Find("rightBtn/face").Scale = new Vector3(isRight ? -1 : 1, 1, 1);
        pm.UpgradeTree(isRight);
    }
}
