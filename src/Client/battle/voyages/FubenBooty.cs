using Client.battle.settlement;

namespace Client.battle.voyages;

/// <summary>What a voyage has dropped, and the hold that may take it. However the window closes, what is left in it is given up.</summary>
public sealed class FubenBooty : Panel
{
    private const int spNum = 115, rowNum = 7, FaceSize = 96;

    public static void Show(List<down.Booty> treasure, List<down.Booty> rawTreasure)
    {
        var panel = InitPanel<FubenBooty>("fubenBooty", LayerDistance.Lv1);
        panel.treasure = treasure;
        panel.rawTreasure = rawTreasure;
    }

    /// <summary>Nothing has dropped: the settlement ends at once.</summary>
    public static void ShowLose() => new FubenBootyModel().TreasureEnd();

    private readonly FubenBootyModel pm = new();
    private List<down.Booty> treasure = [], rawTreasure = [];
    private RowList<BootyIcon> rawIcons;
    private List<BootyIcon> myIcons;

    /// <summary>What each slot of the hold had when the window was filled. Only what came on top may be given back.</summary>
    private readonly Dictionary<BootyIcon, int> sCount = [];

    private static int TreasureNum => Proxies.player.vo.treasureNum;

    private List<down.Booty> Raw => Stacks(rawIcons.Shown);

    public override bool AsksBeforeClosing => Raw.Count > 0;

    protected override void InitFace()
    {
        pm.UpdateTreasure = UpdateTreasure;
        _ = new XButton(Find("btn0"), null, ClickLoot);
        _ = new XButton(Find("btn1"), null, ClickTransfer);
        rawIcons = new(Find("draw/view/content"), spNum, frame => NewIcon(frame, isMy: false)) { Columns = rowNum };
        myIcons = [.. Find("iconGroup1").Children.Select(frame => NewIcon(frame, isMy: true))];
    }

    private BootyIcon NewIcon(SceneObject frame, bool isMy)
    {
        var icon = new BootyIcon(frame, isMy, FaceSize, FaceSize) { OnClick = tapped => ClickBooty((BootyIcon)tapped) };
        frame.Find("less")?.ToFront();
        return icon;
    }

    protected override void OnLive()
    {
        SetVisible(true);
        rawIcons.Show(rawTreasure, Fill);
        foreach (var (i, slot) in myIcons.Index())
        {
            var stack = treasure.ElementAtOrDefault(i);
            sCount[slot] = stack?.count ?? 0;
            Empty(slot);
            if (stack is not null) Fill(slot, stack);
            else if (i >= TreasureNum) Lock(slot, VipData.GetVipByTreasureNum(i + 1 - Rules.FreeTreasures));
        }
    }

    protected override void OnDead() => pm.TreasureEnd();

    private void UpdateTreasure(List<down.Booty> raw, List<down.Booty> held)
    {
        Apply(raw, rawIcons.Shown);
        Apply(held, myIcons);
    }

    private void Apply(List<down.Booty> changes, IReadOnlyList<BootyIcon> icons)
    {
        foreach (var stack in changes)
        {
            if ((icons.FirstOrDefault(it => it.booty?.id == stack.id) ?? icons.FirstOrDefault(static it => it.booty is null)) is not { } icon) continue;
            if (stack.count == 0) Empty(icon);
            else Fill(icon, stack);
        }
    }

    private void Fill(BootyIcon icon, down.Booty stack)
    {
        icon.ShowBooty(stack);
        icon.booty = stack;
        icon.SetCanReturn(icon.isMy && stack.count > sCount[icon]);
    }

    private static void Empty(BootyIcon icon)
    {
        icon.ShowBooty(new());
        icon.booty = null;
    }

    /// <param name="opener">Null: no VIP level brings this slot.</param>
    private static void Lock(BootyIcon slot, Param.Vip? opener)
    {
        slot.img!.Picture = Proxies.res.LoadSprite("kit/well-8");
        slot.img.Tint = Color.White;
        slot.ShowIntro(opener is null ? null : Txt.Format("VIP{0}", opener.level));
    }

    private void ClickBooty(BootyIcon icon)
    {
        if (icon.booty is not { } stack) return;
        if (icon.canReturn) pm.TreasureUndo(stack.id);
        else if (!icon.isMy) Pick([stack]);
    }

    private void ClickLoot()
    {
        if (Raw.Count > 0) Pick(Raw.OrderByDescending(static stack => ItemData.Shown(stack.itemsn).quality));
    }

    /// <summary>As many as find room. What the hold has already needs none.</summary>
    private void Pick(IEnumerable<down.Booty> wanted)
    {
        var held = Stacks(myIcons);
        var used = held.Count;
        var ids = new List<int>();
        foreach (var stack in wanted)
            if (held.Exists(it => it.itemsn == stack.itemsn) || used++ < TreasureNum) ids.Add(stack.id);
        if (ids.Count > 0) pm.TreasureChoose(ids);
        else Alert.ShowNotice(C.c("宝物舱已满,无法拾取更多战利品"));
    }

    private void ClickTransfer()
    {
        if (Raw.Count == 0) return;
        var price = Raw.Sum(static stack => ItemData.Shown(stack.itemsn).price_transfer * stack.count);
        MoneyAlert.Show(C.c("将上方所有道具直接传送到仓库"), OkTransfer, null, C.c("传送"), price, CurrencyType.TYPE_TONGBAO, C.c("传送"));
    }

    private void OkTransfer() => pm.TreasureTransfer(Raw.ConvertAll(static stack => stack.id));

    public override void ClickClose()
    {
        if (AsksBeforeClosing) Alert.Show(C.c("还有未拾取的战利品，确定要丢弃它们吗？"), Close);
        else Close();
    }

    private static List<down.Booty> Stacks(IEnumerable<BootyIcon> icons) => [.. icons.Select(static icon => icon.booty).OfType<down.Booty>()];
}
