namespace Client.fleet.cards;

/// <summary>Where experience cards come from, and the way there.</summary>
public sealed class ExpCardHelp : Panel
{
    private static readonly (string Text, string Guide)[] Sources =
    [
        ("可在【商城】直接购买", "2-0-99"), ("可在副本【天关】掉落", "9-0"), ("完成【日常任务】获得", "1-1"),
    ];

    public static ExpCardHelp Show() => InitPanel<ExpCardHelp>("expCardHelp", LayerDistance.Lv3);

    protected override void InitFace()
    {
        SetTitle(C.c("获得经验卡"));
        foreach (var (i, source) in Sources.Index())
        {
            Write("txt" + i, C.c(source.Text));
            Object.OnTap("btn" + i, () => Proxies.menu.GuidMenu(source.Guide));
        }
        SetVisible(true);
    }
}
