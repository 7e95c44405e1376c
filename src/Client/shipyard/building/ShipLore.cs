namespace Client.shipyard.building;

/// <summary>What both build panels say of a type, on two tabs: its ribbons and its story.</summary>
public sealed class ShipLore : UIItem
{
    private readonly FactoryStarGroup starGroup;
    private readonly ScrollText introTxt;

    public ShipLore(SceneObject window) : base(window)
    {
        starGroup = new FactoryStarGroup(Find("starGroup")!);
        introTxt = new ScrollText(Find("introTxt")!);
        var tabs = new TabGroup(Find("tabG1")!, tab =>
        {
            starGroup.transform.Active = tab == 0;
            introTxt.transform.Active = tab == 1;
        });
        tabs.SetData([C.c("舰队参数"), C.c("舰船历史")]);
        tabs.Select(0);
    }

    public void Show(Param.Ship ship)
    {
        starGroup.Show(ship);
        introTxt.SetText(ship.intro);
    }
}
