namespace Client.ui;

/// <summary>The portrait of a ship type.</summary>
public sealed class ShipFace(Image image)
{
    private int? shown;

    public void Show(int shipId)
    {
        if (shown == shipId) return;
        shown = shipId;
        image.Picture = Proxies.res.GetAb(ABNAME.SHIP_PIC)?.FindPicture($"{shipId:00}");
    }
}
