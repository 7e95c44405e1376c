namespace Client.fleet.captains;

/// <summary>The scrolling list of the player's captains, over the content of a &lt;captainList&gt;.</summary>
/// <param name="selectHandler">A row was tapped.</param>
public sealed class CaptainContent(SceneObject root, Action<CaptainItem, bool> selectHandler) : UIItem(root)
{
    private const float spNum = 123.5f;

    private readonly RowList<CaptainItem> rows = new(root, spNum, row => new CaptainItem(row, selectHandler));

    /// <summary>The rows that show somebody, from the top.</summary>
    public IReadOnlyList<CaptainItem> itemList => rows.Shown;

    /// <summary>How many of them the player owns.</summary>
    public int captainNum { get; private set; }

    public void ShowCaptain() => rows.Show(Sorted(), static (row, captain) => row.Show(captain));

    /// <summary>For boarding one ship: first the missing members of its captains' combos, then the members ashore, the others ashore, and those aboard.</summary>
    public void ShowComboCaptain(int shipid)
    {
        var partners = GetComboCaptain(shipid);
        var missing = partners.Except(Proxies.captain.GetIntList()).Select(CaptainData.GetCommando).OfType<Param.Commando>();
        var owned = Sorted().OrderBy(captain => captain.shipid != 0 ? 2 : partners.Contains(captain.id) ? 0 : 1);
        rows.Show<object>([.. missing, .. owned], (row, it) =>
        {
            if (it is not down.CaptainInfo captain) row.ShowGhostCaptain((Param.Commando)it);
            else if (partners.Contains(captain.id)) row.ShowSign(captain);
            else row.ShowSignOff(captain);
        });
    }

    public void ToStart() => rows.ToStart();

    /// <summary>The templates of all members of the combos to which this ship's captains belong.</summary>
    public static List<int> GetComboCaptain(int shipid) =>
        Proxies.ship.GetShip(shipid) is { } ship ? GetCombo(ComboEffects.CrewOf(ship).ConvertAll(static captain => captain.id)) : [];

    public static List<int> GetCombo(List<int> list) =>
        [.. from id in list from combo in CaptainData.comboList where combo.captain.Contains(id) from member in combo.captain select member];

    /// <summary>The player first; then by rank, by stars and by template.</summary>
    public static int SortCaptain(down.CaptainInfo a, down.CaptainInfo b)
    {
        return Rank(b).CompareTo(Rank(a));

        static (bool, int, int, int) Rank(down.CaptainInfo it) => (it.capacity == CapacityType.MASTER, it.capacity, it.quality, it.id);
    }

    private List<down.CaptainInfo> Sorted()
    {
        var captains = Proxies.captain.captainlist;
        captains.Sort(SortCaptain);
        captainNum = captains.Count;
        return captains;
    }
}
