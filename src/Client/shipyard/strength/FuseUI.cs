using Client.fleet;
using Client.shipyard.formula;
using Engine.input;

namespace Client.shipyard.strength;

/// <summary>The recipes by which things are fused into better ones.</summary>
[Patchable]
public sealed class FuseUI : UIItem
{
    private const int Equipment = 2;         // the category in which strength is kept

    private readonly StrengthModel pm = new();
    private readonly PageUI page;
    private readonly FormulaCardItem[] itemList;
    private readonly Icon icon;
    private readonly Icon[] materials;
    private readonly MoneyLabel money;

    private List<FormulaItem> fItems = [];
    private FormulaItem? selectedfItem;   // null: no product is chosen

    public FuseUI(SceneObject node) : base(node)
    {
        page = new PageUI(Find("page")!, () => Turn(-1), () => Turn(1)) { useloop = true };
        itemList = FormulaCardItem.Grid(Find("items")!, ChooseProduct);
        icon = new Icon(Find("icon")!, 150, 150);
        money = new MoneyLabel(Find("recipe/money")!);
        materials = [.. Find("recipe/iconGroup")!.Children.Select(static slot => new Icon(slot, 96, 96))];
        _ = new XButton(Find("recipe/btn1")!, null, ClickFuse);

        var tab = new TabGroup(Find("tabGroup")!, SelectTab);
        tab.SetData([.. ItemData.fuseTab.Select(static it => it.name)]);
        if (ItemData.fuseTab.Count > 0) tab.Select(0);
    }

    // The depot may have changed since the product was chosen.
    public void Show()
    {
        SetActive(true);
        if (selectedfItem is not null) ChooseProduct(selectedfItem);
    }

    public void Close() => SetActive(false);

    private void SelectTab(int index)
    {
        var currTab = ItemData.fuseTab[index];
        fItems = [.. ItemData.fuse.Where(recipe => recipe.tab == currTab.id).Select(static recipe => new FormulaItem().SetItem(ItemData.Shown(recipe.product)))];
        ShowPage(1);

        selectedfItem = null;
        icon.ShowNone();
        ShowProductCard(false);
        Find("warnTxt")!.Active = false;
        foreach (var label in (string[])["nameTxt", "numTxt"]) Write(label, "");
        Find("introTxt")!.Active = currTab.id == Equipment;
        Find("recipe")!.Active = false;
        Find("hint")!.Active = true;
    }

    private void ShowProductCard(bool show) => Find("card")!.Active = Find("icon")!.Active = Find("numTitle")!.Active = show;

    /// <summary>Round and round.</summary>
    private void Turn(int by) => ShowPage((page.pagenum - 1 + by + page.pagecount) % page.pagecount + 1);

    private void ShowPage(int pagenum) => FormulaCardItem.Deal(itemList, page.Turn(fItems, pagenum, itemList.Length));

    private void ChooseProduct(FormulaItem entry)
    {
        var product = entry.data;
        var recipe = ItemData.IsCouldFuse(product.id)!;
        var isAllowed = Proxies.player.vo.roleLevel >= recipe.require_level;
        Write("warnTxt", Txt.Format(C.c("{0}级可融合"), recipe.require_level));
        Find("recipe")!.Active = isAllowed;
        Find("warnTxt")!.Active = !isAllowed;
        Find("hint")!.Active = false;
        if (!isAllowed) return;

        selectedfItem = entry;
        ShowProductCard(true);
        icon.ShowData(new down.UpdateItem { itemsn = product.id });
        Write("nameTxt", ProtobufUtils.GetName(product));
        Write("numTxt", Proxies.item.GetItemCount(product.id));
        money.ShowCost(recipe.price);
        for (var i = 0; i < materials.Length; i++) ShowMaterial(i, recipe.material.ElementAtOrDefault(i));
    }

    /// <param name="material">Null: the recipe has fewer.</param>
    private void ShowMaterial(int slot, Param.ItemCount? material)
    {
        materials[slot].SetActive(material is not null);
        Write($"recipe/iconTxt/{slot}", "");
        if (material is null) return;

        materials[slot].ShowData(new down.UpdateItem { itemsn = material.itemsn });
        Write($"recipe/iconTxt/{slot}", Wording.OfNeeded(Proxies.item.GetItemCount(material.itemsn), material.count));
    }

    /// <summary>Names each material by its first stack, with all that there is of it: the server picks the pieces.</summary>
    private void ClickFuse()
    {
        var recipe = ItemData.IsCouldFuse(selectedfItem!.data.id)!;
        List<up.IdNum> stocklist =
        [
            .. from material in recipe.material
               let stack = Proxies.item.GetItemBySn(material.itemsn)
               where stack is not null
               select new up.IdNum { id = stack.stockId, num = Proxies.item.GetItemCount(material.itemsn) },
        ];
        if (stocklist.Count < recipe.material.Count) Errors.ShowGameError(Status.MaterialsShort);
        else pm.Fuse(recipe.id, stocklist, FuseDone);
    }

    private void FuseDone()
    {
        if (selectedfItem is null) return;
        ChooseProduct(selectedfItem);
        if (ItemType.IsEquip(selectedfItem.data.type)) SecondClick.Spare(Find("recipe/btn1")!);   // the next one takes other pieces, perhaps a ship's guns
    }
}
