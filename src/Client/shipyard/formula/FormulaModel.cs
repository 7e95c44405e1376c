using Protocol.rules;

namespace Client.shipyard.formula;

/// <summary>The cards of one window, and all that it asks about them. It lives as long as its window, which a log-out destroys.</summary>
public sealed class FormulaModel : Model
{
    /// <summary>One entry for each stack of the kind of cards that the window shows.</summary>
    public List<FormulaItem> items { get; } = [];

    /// <summary>Null: it has to be asked for.</summary>
    public List<down.FormulaWatch.RankInfo>? rankList { get; private set; }

    // Null: the window has no such part. The number is that of newly unlocked goods, or 0.
    public Action<AwardVo, int>? freeComboDone, formulaComboDone;
    public Action? rankWatchDone, showComboDepotChangedAni;
    public Action<int>? changeQualityTab;

    private readonly Stack<FormulaItem> pool = [];
    private readonly Dictionary<int, List<down.FormulaTryWatch.TryInfo>> tryDict = [];
    private int comboId;
    private List<up.IdNum> comboList = [];

    public void InitItems() => InitItemByType(ItemType.typeGoodsCard);

    /// <summary>Entries are used again for other stacks, so no slot may hold one now.</summary>
    public void InitItemByType(int type)
    {
        items.ForEach(ReturnItem);
        items.Clear();
        items.AddRange(Proxies.item.GetItemByType(type, hasShip: true).Select(GetItem));
    }

    public FormulaItem GetItem(down.UpdateItem item) => (pool.TryPop(out var spare) ? spare : new()).SetItem(item);
    public void ReturnItem(FormulaItem fItem) => pool.Push(fItem);

    public List<FormulaItem> GetAllItems() => [.. items];

    /// <param name="level">At least.</param>
    public List<FormulaItem> GetItems(int quality, int level) =>
        [.. items.Where(card => card.data.quality == quality && card.data.level >= level).Order(Comparer<FormulaItem>.Create(SortCards))];

    public static int SortCards(FormulaItem x, FormulaItem y) => (y.data.value, y.data.level).CompareTo((x.data.value, x.data.level));

    public void Clear() => rankList = null;

    public void OpenCardBag(int id) => conn.Ask<down.OpenCardBag>(new up.OpenCardBag { id = id }, Dealt);

    public void OneKeyCombo() => conn.Ask<down.OneKeyCombo>(new up.OneKeyCombo(), answer =>
    {
        Dealt(answer);
        changeQualityTab?.Invoke(QualityType.QUALITY4);
    });

    /// <summary>The silver that <see cref="OneKeyCombo"/> would cost.</summary>
    public int OneKeyComboWatch()
    {
        var cost = new FormulaAutoCost(Proxies.item.itemList, ItemData.itemList, FormulaData.cardCost).GetCost();
        Log.C($"client:{cost},{new FormulaOnekey(Proxies.item.itemList, ItemData.itemList, FormulaData.cardCost, GoodsData.goodsList).GetCost()}");
        return cost;
    }

    public void FreeCombo(List<up.IdNum> list) => conn.Ask<down.FreeCombo>(new up.FreeCombo { stocklist = list },
        answer => Combined(freeComboDone, answer, Unlock(answer.openGoods, answer.openFormula)));

    public void MaterialCombo(List<up.IdNum> list) =>
        conn.Ask<down.MaterialCombo>(new up.MaterialCombo { stocklist = list }, answer => Combined(freeComboDone, answer));

    public void UpCapacityCombo(List<up.IdNum> list) =>
        conn.Ask<down.UpCapacityCombo>(new up.UpCapacityCombo { stocklist = list }, answer => Combined(freeComboDone, answer));

    /// <summary>Tries a formula, after a warning if these cards have been wrong before.</summary>
    public void FormulaCombo(int id, List<up.IdNum> list)
    {
        comboId = id;
        comboList = list;
        FormulaTryWatch(id);
    }

    public void FormulaTryWatch(int id)
    {
        if (tryDict.ContainsKey(id)) FormulaCombo1();
        else conn.Ask<down.FormulaTryWatch>(new up.FormulaTryWatch { id = id }, answer =>
        {
            tryDict[answer.id] = answer.trylist;
            FormulaCombo1();
        });
    }

    private void FormulaCombo1()
    {
        var chosen = Chosen();
        if (IsRight(chosen) || tryDict.GetValueOrDefault(comboId)?.Exists(tried => IsSame(AsToday(tried.material), chosen)) != true) FormulaComboTrue();
        else Alert.Show(C.c("你已经尝试过这个错误的组合了,确定要继续合成吗?"), FormulaComboTrue);
    }

    public void FormulaComboTrue() => conn.Ask<down.FormulaCombo>(new up.FormulaCombo { id = comboId, stocklist = comboList }, answer =>
    {
        tryDict.GetValueOrDefault(comboId)?.Add(new() { material = Chosen() });   // while the stacks are still there
        Combined(formulaComboDone, answer, Unlock(answer.openGoods, answer.openFormula));
    });

    private bool IsRight(List<int> chosen) => IsSame(FormulaData.GetFormulaById(comboId)?.material.ConvertAll(static row => row.itemsn) ?? [], chosen);

    /// <summary>As many cards, and none that the other set lacks.</summary>
    public static bool IsSame(List<int> material, List<int> comboList) => material.Count == comboList.Count && comboList.TrueForAll(material.Contains);

    public void FormulaWatch()
    {
        if (rankList is not null) rankWatchDone?.Invoke();
        else conn.Ask<down.FormulaWatch>(new up.FormulaWatch(), answer =>
        {
            rankList = answer.ranklist;
            rankWatchDone?.Invoke();
        });
    }

    private List<int> Chosen() => AsToday(comboList.ConvertAll(static slot => Proxies.item.GetItemByStock(slot.id)?.itemsn ?? 0));

    private List<int> AsToday(List<int> cards) => cards.ConvertAll(card => FormerCards.Today(FormulaData.GetFormulaById(comboId), card));

    private void Dealt(object answer)
    {
        Proxies.player.TakeAssets(answer);
        showComboDepotChangedAni?.Invoke();
    }

    private static void Combined(Action<AwardVo, int>? done, object answer, int newGoods = 0)
    {
        var award = Proxies.player.UpdateAssets(answer);
        done?.Invoke(award, newGoods);
    }

    private static int Unlock(List<int> openGoods, List<int> openFormula)
    {
        Proxies.goods.UpdateFormula(openFormula);
        return Proxies.goods.UpdateOpen(openGoods);
    }
}
