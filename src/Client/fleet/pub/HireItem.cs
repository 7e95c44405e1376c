using Engine.input;

namespace Client.fleet.pub;

/// <summary>One captain on offer, with the price.</summary>
public class HireItem : UIItem
{
    private readonly HeroCard icon;
    private readonly MoneyLabel money;
    private int pubid;

    public HireItem(SceneObject node, Action<int> hireFunc) : base(node)
    {
        icon = new HeroCard(node.At("icon"));
        money = new MoneyLabel(node.At("money"));
        node.OnTap("hireBtn", () => hireFunc(pubid));
    }

    /// <param name="hero">Null hides the card.</param>
    public virtual void Show(Param.Commando? hero)
    {
        SetActive(hero is not null);
        if (hero is null) return;
        pubid = hero.id;
        SecondClick.Spare(transform);
        icon.Show(hero);
        Write("qualityTxt", Wording.Stars(hero.quality));
        Write("skillTxt", Txt.Format(C.c("{0}个"), hero.quality));
        Write("upTxt", Txt.Format(C.c("{0}项属性"), hero.quality));
        money.SetActive(true);
        money.ShowVaule(hero.cost, hero.currency);
    }
}

/// <summary>A rare captain has the pub to themself.</summary>
public sealed class HireBigItem(SceneObject node, Action<int> hireFunc) : HireItem(node, hireFunc)
{
    private const int SharesCaptain = 1;

    private readonly ShareBtn sharebtn = new(node.At("sharebtn"));
    private readonly ScrollText introTxt = new(node.At("introTxt"));

    public override void Show(Param.Commando? hero)
    {
        base.Show(hero);
        if (hero is null) return;
        Write("nameTxt", hero.name);
        GetChild<Image>("caidai")!.Picture = Proxies.res.LoadSprite(ResidData.caidai, hero.quality == QualityType.QUALITY4 ? ResidData.caidai4 : ResidData.caidai5);
        introTxt.SetText(hero.intro);
        sharebtn.SetData(SharesCaptain, hero.id);
    }
}
