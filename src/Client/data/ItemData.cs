using Protocol.data;

namespace Client.data;

/// <summary>Everything that can lie in a warehouse, and what can be done with it.</summary>
public static class ItemData
{
    /// <summary>Items, then cards.</summary>
    public static Table<Param.Item> itemList { get; private set; } = Table<Param.Item>.Empty;

    /// <summary>A card wins over an item with its id.</summary>
    public static IReadOnlyDictionary<int, Param.Item> itemsnDict { get; private set; } = new Dictionary<int, Param.Item>();

    /// <summary>Names of the item types.</summary>
    public static IReadOnlyDictionary<int, string> itemType { get; private set; } = new Dictionary<int, string>();

    /// <summary>The tabs of the warehouse, in their order.</summary>
    public static Table<Param.StockClass> stockClass { get; private set; } = Table<Param.StockClass>.Empty;

    public static Table<Param.Strengthen> strengthen { get; private set; } = Table<Param.Strengthen>.Empty;
    public static Table<Param.Supgrade> supgrade { get; private set; } = Table<Param.Supgrade>.Empty;
    public static Table<Param.Resolve> resolve { get; private set; } = Table<Param.Resolve>.Empty;
    public static Table<Param.FuseTab> fuseTab { get; private set; } = Table<Param.FuseTab>.Empty;
    public static Table<Param.Fuse> fuse { get; private set; } = Table<Param.Fuse>.Empty;
    public static Table<Param.Taozhuang> taozhuang { get; private set; } = Table<Param.Taozhuang>.Empty;
    public static Table<Param.TaozhuangEffect> taozhuangEffect { get; private set; } = Table<Param.TaozhuangEffect>.Empty;

    private static Table<Param.Item> byValue = Table<Param.Item>.Empty;
    private static Table<Param.Fuse> byProduct = Table<Param.Fuse>.Empty;
    private static Dictionary<int, Param.Taozhuang> byPiece = [];

    public static void InitData(IReadOnlyList<Param.Item> items, IReadOnlyList<Param.Strengthen> strengthens, IReadOnlyList<Param.Supgrade> supgrades,
        IReadOnlyList<Param.Item> card, IReadOnlyList<Param.ItemType> types, IReadOnlyList<Param.StockClass> stockClass, IReadOnlyList<Param.Resolve> resolves,
        IReadOnlyList<Param.FuseTab> fuseTabs, IReadOnlyList<Param.Fuse> fuses, IReadOnlyList<Param.Taozhuang> taozhuangs, IReadOnlyList<Param.TaozhuangEffect> taozhuangEffects)
    {
        itemList = new([.. items, .. card]);
        byValue = new(itemList, item => item.value);
        var bySn = new Dictionary<int, Param.Item>(itemList.Count);
        foreach (var item in itemList) bySn[item.id] = item;
        itemsnDict = bySn;

        var names = new Dictionary<int, string>(types.Count);
        foreach (var type in types) names[type.id] = type.name;
        itemType = names;

        ItemData.stockClass = new(stockClass.OrderBy(tab => tab.order));
        strengthen = new(strengthens, row => row.slevel);
        supgrade = new(supgrades, row => row.slevel);
        resolve = new(resolves, row => row.id);
        fuseTab = new(fuseTabs, row => row.id);
        fuse = new(fuses, row => row.id);
        byProduct = new(fuses, row => row.product);
        taozhuang = new(taozhuangs, row => row.id);
        taozhuangEffect = new(taozhuangEffects, row => row.id);
        byPiece = [];
        foreach (var set in taozhuangs)
            foreach (var piece in set.equipment) byPiece.TryAdd(piece, set);
    }

    /// <returns>Null: neither an item nor a card has this id. Who only wants to show it asks for <see cref="Shown"/>.</returns>
    public static Param.Item? GetItem(int itemsn)
    {
        if (itemsnDict.TryGetValue(itemsn, out var item)) return item;
        Log.C(itemsn.ToString());
        return null;
    }

    /// <summary>The item, or what is shown in place of one that this client doesn't know yet.</summary>
    public static Param.Item Shown(int itemsn) => GetItem(itemsn) ?? new() { id = itemsn, resid = ResidData.UNKOWN };

    public static Param.Item? GetItemByValue(int value) => byValue.Find(value);

    /// <summary>The terms of strengthening an item that has this strength.</summary>
    public static Param.Strengthen? GetStrengthen(int level) => strengthen.Find(level);

    /// <summary>What reaching this strength gives.</summary>
    public static Param.Supgrade? GetSupgrade(int level) => supgrade.Find(level);

    /// <summary>It can't get any stronger.</summary>
    public static bool IsTopStrength(down.UpdateItem item) =>
        GetSupgrade((item.strength?.slevel ?? 0) + 1) is not { } next || !next.quality.Contains(Shown(item.itemsn).quality);

    /// <returns>Null: it can't be dismantled.</returns>
    public static Param.Resolve? IsCouldResolve(int id) => resolve.Find(id);

    /// <returns>Null: no recipe makes it.</returns>
    public static Param.Fuse? IsCouldFuse(int id) => byProduct.Find(id);

    /// <returns>Null: it belongs to no set.</returns>
    public static Param.Taozhuang? IsTaozhuang(int id) => byPiece.GetValueOrDefault(id);

    public static Param.TaozhuangEffect? GetTzEffect(int id) => taozhuangEffect.Find(id);
}
