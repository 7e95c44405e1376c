namespace Client.caribbean.fishing;

/// <summary>What a cast has brought, and the treasure hold that it flies into.</summary>
public sealed class CaribTreasure : Panel
{
    /// <summary>The slot with this index is the one that a VIP row with treasure 0 would open.</summary>
    private const int LastFreeSlot = 2;

    /// <param name="treasure">The hold without the cast's new entries.</param>
    /// <param name="newItems">Each with the hold's new total as its count, and what was won as its volume.</param>
    public static void Show(List<down.Booty> treasure, List<down.Booty> newItems, bool isRareTreasure, int ending, Action closeCall)
    {
        var panel = InitPanel<CaribTreasure>("caribTreasure", LayerDistance.Lv2);
        panel.treasure = treasure;
        panel.newItems = newItems;
        panel.isRareTreasure = isRareTreasure;
        panel.ending = ending;
        panel.closeCall = closeCall;
    }

    private List<down.Booty> treasure = [], newItems = [];
    private bool isRareTreasure;
    private int ending;
    private Action closeCall = static () => { };

    private List<DiaobaoFeiIcon> iconList;
    private Icon aniIcon;
    private SceneObject winAni, failAni;

    protected override void InitFace()
    {
        iconList = [.. Find("iconG").Children.Select((slot, i) =>
            new DiaobaoFeiIcon(new Icon(slot, 100, 100, Find("txtG").Children[i], Find("faceGroup"), Find("frontGroup")), Find("lockG").Children[i]))];
        winAni = Find("win");
        failAni = Find("fail");
        aniIcon = new Icon(Find("win/Props/icon"), 180, 180);
        _ = new XButton(Find("btn"), null, Close);
    }

    protected override void OnLive()
    {
        var isWin = ending >= 0;
        winAni.Active = isWin;
        failAni.Active = !isWin;
        Find("win/rare").Active = isRareTreasure;
        Log.C($"treasurecount:{treasure.Count}");
        foreach (var (i, slot) in iconList.Index())
            if (i < treasure.Count) slot.ShowBooty(treasure[i]);
            else if (i < Proxies.player.vo.treasureNum) slot.ShowNone();
            else slot.ShowLocked(VipData.GetVipByTreasureNum(i - LastFreeSlot)?.level);
        if (isWin) ShowCatch();
        SetVisible(true);
    }

    protected override void OnDead()
    {
        winAni.Active = failAni.Active = false;
        // However it was closed, the game must go on.
        closeCall();
    }

    private void ShowCatch()
    {
        foreach (var gain in newItems) GetIcon(gain)?.ShowFei(aniIcon.transform.WorldPosition, gain);
        aniIcon.ShowNone();
        var stack = newItems is [var first, ..] ? new down.UpdateItem { itemsn = first.itemsn, count = first.volume } : null;
        aniIcon.ShowData(stack);
        Write("win/nameTxt", stack is null ? "" : ProtobufUtils.GetName(stack, useColor: true));
    }

    /// <summary>Null: the hold has no place for it.</summary>
    private DiaobaoFeiIcon? GetIcon(down.Booty nowBooty)
    {
        var idx = iconList.FindIndex(slot => slot.booty is null || slot.booty.itemsn == nowBooty.itemsn);
        if (idx < 0 || idx >= Proxies.player.vo.treasureNum) return null;
        Log.C((iconList[idx].booty is null ? "iconI:" : "iconIR:") + idx);
        return iconList[idx];
    }
}
