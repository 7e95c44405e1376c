namespace Client.ui;

/// <summary>The portrait of a ship type.</summary>
public sealed class ShipFace(Image image)
{
    private int currId = -1;

    public void Show(int shipId)
    {
        if (currId == shipId) return;
        currId = shipId;
        image.Picture = Proxies.res.GetAb(ABNAME.SHIP_PIC)?.FindPicture($"{shipId:00}");
    }
}
