namespace Client.contests.governor;

/// <summary>A tax, and where it comes from.</summary>
public sealed class GovernorAlert : Panel
{
    public static void Show(string content, int money, Action clickBack)
    {
        var window = InitPanel<GovernorAlert>("carib/governorAlert", LayerDistance.Lv2);
        window.content = content;
        window.money = money;
        window.clickBack = clickBack;
    }

    private string content = "";
    private int money;
    private Action clickBack;
    private Icon icon;

    protected override void InitFace()
    {
        icon = new Icon(Find("icon"), 130, 130);
        icon.ShowRes(ResidData.MONEY);
        _ = new XButton(Find("btn"), null, () => clickBack());
    }

    protected override void OnLive()
    {
        icon.ShowIntro(DisStyle.GetSimpleNum(money));
        Write("contentTxt", content);
        SetVisible(true);
    }
}
