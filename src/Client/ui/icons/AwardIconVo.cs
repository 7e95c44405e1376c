namespace Client.ui.icons;

/// <summary>A bundle of currencies and items, and the row of icons that shall show it.</summary>
public sealed class AwardIconVo
{
    public long honor, money, feiqian, tongbao, shelly, pearl;
    public int vipExp, fbnum, snum, starfish, glory;
    public List<down.UpdateItem> items = [];

    public List<Icon> iconList = [];

    /// <summary>A name for each icon. Null: only icons.</summary>
    public IReadOnlyList<Text>? txtList;

    /// <summary>Both kinds of gold are one to the player.</summary>
    public long fqAndTb => feiqian + tongbao;
}
