namespace Client.fleet.captains;

/// <summary>One row of a list of captains.</summary>
public sealed class CaptainItem : UIItem
{
    private static readonly Color Missing = Color.Parse("#FF6A5C");

    private readonly Action<CaptainItem, bool> selectCaptain;
    private readonly Icon icon;

    /// <summary>Null: a member of a combo whom the player lacks.</summary>
    public down.CaptainInfo? captain { get; private set; }

    public CaptainItem(SceneObject node, Action<CaptainItem, bool> selectCaptain) : base(node)
    {
        this.selectCaptain = selectCaptain;
        icon = node.IconAt("icon");
        UseClick();
    }

    public override void OnClickHandler() => selectCaptain(this, false);

    public void Show(down.CaptainInfo shown) => Fill(shown, shown, Wording.NameOf(shown), Txt.Format(C.c("战力:{0}"), shown.power));

    /// <summary>For boarding: marked as a member of one of the ship's combos.</summary>
    public void ShowSign(down.CaptainInfo shown) => ShowMarked(shown, isPartner: true);

    public void ShowSignOff(down.CaptainInfo shown) => ShowMarked(shown, isPartner: false);

    public void ShowGhostCaptain(Param.Commando template)
    {
        Fill(null, template, Wording.NameOf(template), C.c("未招募"));
        transform.At("sign").Active = true;
    }

    /// <summary>Marks the row as the chosen one.</summary>
    public void Shine(bool isChosen) => transform.At("shineIcon").Active = isChosen;

    private void ShowMarked(down.CaptainInfo shown, bool isPartner)
    {
        Show(shown);
        transform.At("sign").Active = isPartner;
        GetWarImage(shown);
    }

    /// <summary>Marks those who are aboard.</summary>
    private void GetWarImage(down.CaptainInfo shown) => transform.At("war").Active = shown.shipid != 0;

    private void Fill(down.CaptainInfo? owned, object face, string name, string power)
    {
        captain = owned;
        icon.ShowData(face);
        Write("txt", name);
        Write("zhanTxt", power);
        transform.Get<Image>()!.Tint = owned is null ? Missing : Color.White;
        transform.At("war").Active = false;
    }
}
