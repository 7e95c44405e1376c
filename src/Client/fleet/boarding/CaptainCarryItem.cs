namespace Client.fleet.boarding;

/// <summary>One place aboard.</summary>
public sealed class CaptainCarryItem : UIItem
{
    private readonly HeroCard card;
    private readonly XButton btn;
    private down.CaptainInfo? captain;   // null: the place is empty or locked

    public CaptainCarryItem(SceneObject node, Action<down.CaptainInfo?> clickAction, bool isMainCaptain) : base(node)
    {
        card = new HeroCard(node.At("card"));
        btn = node.OnTap("icon", () => clickAction(captain));
        node.Write("txt", isMainCaptain ? C.c("主船长") : C.c("副船长"));
    }

    public void Show(down.CaptainInfo aboard)
    {
        Take(aboard, isLocked: false);
        card.Show(aboard);
    }

    public void ShowNull()
    {
        Take(null, isLocked: false);
        card.ShowBack(C.c("可搭载船长"));
    }

    /// <param name="grade">Of the ships that have this place.</param>
    public void ShowLock(int grade)
    {
        Take(null, isLocked: true);
        card.ShowBack(Txt.Format(C.c("第{0}阶船开放"), grade));
    }

    private void Take(down.CaptainInfo? aboard, bool isLocked)
    {
        captain = aboard;
        btn.SetActive(!isLocked);
        transform.At("imageLock").Active = isLocked;
        Style.SetGray(card.GetChild<Image>("ground")!, isLocked);
        Write("zhanTxt", aboard is null ? "" : Txt.Format(C.c("战力:{0}"), aboard.power));
    }
}
