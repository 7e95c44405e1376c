namespace Client.ui.icons;

/// <summary>An amount with the sign of its currency.</summary>
public sealed class MoneyLabel : UIItem
{
    public const string icon_path = "UI/通用图标",
        money_icon = "通用图标_8",
        tongbao_icon = "通用图标_7",
        vip_icon = "通用图标_19",
        shell_icon = "通用图标_13",
        pearl_icon = "通用图标_14",
        starfish_icon = "通用图标_18",
        glory_icon = "通用图标_20";

    /// <summary>Null: the layout has no place for the amount.</summary>
    public Text? txt { get; }
    public Image? img { get; }

    public MoneyLabel(SceneObject node, SceneObject? txtT = null) : base(node)
    {
        txt = (txtT ?? node.Find("txt"))?.Get<Text>();
        img = node.Get<Image>();
        ShowIntro("0");
    }

    /// <summary>Hides itself for a currency that has no sign. Who shows the next price shows the label again.</summary>
    public void ShowVaule(long amount, int currency)
    {
        switch (currency)
        {
            case CurrencyType.TYPE_MONEY: ShowMoney(amount); break;
            case CurrencyType.TYPE_FEIQIAN or CurrencyType.TYPE_TONGBAO: ShowTongbao(amount); break;
            case CurrencyType.TYPE_SHELL: ShowShell(amount); break;
            case CurrencyType.TYPE_PEARL: ShowPearl(amount); break;
            case CurrencyType.TYPE_STARFISH: ShowStarfish(amount); break;
            case CurrencyType.TYPE_VIPEXP: ShowVIPExp(amount); break;
            case CurrencyType.TYPE_GLORY: ShowGlory(amount); break;
            default: SetActive(false); break;
        }
    }

    public void ShowMoney(long amount) => Show(amount, money_icon, isShort: true);
    public void ShowTongbao(long amount) => Show(amount, tongbao_icon);
    public void ShowShell(long amount) => Show(amount, shell_icon);
    public void ShowPearl(long amount) => Show(amount, pearl_icon);
    public void ShowStarfish(long amount) => Show(amount, starfish_icon);
    public void ShowVIPExp(long amount) => Show(amount, vip_icon);
    public void ShowGlory(long amount) => Show(amount, glory_icon);

    private void Show(long amount, string icon, bool isShort = false)
    {
        ShowCost(amount, isShort);
        ShowIcon(icon);
    }

    /// <summary>What is lacking is red.</summary>
    public void ShowCost(long amount, bool isShort = false)
    {
        var text = isShort ? DisStyle.GetSimpleNum(amount) : Txt.Format("{0}", amount);
        ShowIntro(amount < 0 ? Style.SetColor(text, Style.less) : text);
    }

    public void ShowIcon(string name)
    {
        if (img is not null) img.Picture = Proxies.res.LoadSprite(icon_path, name);
    }

    public void ShowIntro(string text)
    {
        if (txt is not null) txt.Value = text;
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (txt is not null) txt.Object.Active = show;
    }
}
