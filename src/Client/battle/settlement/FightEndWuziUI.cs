namespace Client.battle.settlement;

/// <summary>In the Caribbean: the supplies that are left, and what the battle took of them.</summary>
public sealed class FightEndWuziUI(SceneObject node) : UIItem(node)
{
    private const int ThriftBadge = 5;
    private const float Unseen = 5, Shortest = 30;

    private readonly float totalW = node.Find("barBg")!.Rect!.Width;

    public void Refresh()
    {
        var end = Proxies.fight.pkEndData;
        var region = Proxies.player.InCarib() ? Proxies.carib.data : null;
        SetActive(end is not null && region is not null);
        if (end is null || region is null) return;

        var most = VariableData.WuziMax();
        var saving = region.openBadge.Select(YuanyangData.GetBadge).Where(static badge => badge?.type == ThriftBadge).Max(static badge => badge?.value) ?? 0;
        Write("t0", Txt.Format("{0}/{1}", end.wuzi, most));
        Write("t1", Txt.Format(C.c("消耗物资:{0}"), Proxies.fight.wuziBefore - end.wuzi) + (saving > 0 ? Txt.Format(C.c("(节省{0}%)"), saving) : ""));

        var bar = Find("bar")!;
        var width = most > 0 ? totalW * Math.Min(end.wuzi, most) / most : 0;
        bar.Active = width > Unseen;
        bar.Rect!.Width = MathF.Max(width, Shortest);
    }
}
