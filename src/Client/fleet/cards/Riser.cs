namespace Client.fleet.cards;

/// <summary>A ship or a captain who would gain from the cards, with the level that they would bring.</summary>
public sealed class Riser(SceneObject node) : UIItem(node)
{
    private readonly Image ship = node.At("sails/ship").Get<Image>()!;
    private readonly HeroCard card = new(node.At("portrait"));
    private readonly SceneObject name = node.At("portrait/nameTxt");

    public void Show(down.ShipDetail sails, long exp)
    {
        Reveal(isShip: true);
        new ShipFace(ship).Show(sails.id);
        ShowLevel(sails.level, ShipLvUpCalc.CalcShip(sails, exp));
    }

    public void Show(down.CaptainInfo captain, long exp)
    {
        Reveal(isShip: false);
        card.Show(captain);
        name.Active = false;   // the card is small, and its plate is for the level
        ShowLevel(captain.level, ShipLvUpCalc.CalcCaptain(captain, exp));
    }

    private void Reveal(bool isShip)
    {
        SetActive(true);
        transform.At("sails").Active = isShip;
        card.SetActive(!isShip);
    }

    private void ShowLevel(int now, int then) =>
        Write("lvTxt", then > now ? Txt.Format("{0} → {1}", now, Wording.Judged(then, isMet: true)) : Txt.Format(C.c("{0}级"), now));
}
