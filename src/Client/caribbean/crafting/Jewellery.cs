namespace Client.caribbean.crafting;

/// <summary>Jewels become caskets, and caskets unlock badges: one recipe on each page.</summary>
public sealed class Jewellery : Panel
{
    private const int JewelTab = 0, BadgeTab = 1;

    /// <param name="badge">Its position. Null: the jewels.</param>
    public static void Show(int? badge) => InitPanel<Jewellery>("carib/jewellery", LayerDistance.Lv1).initIdx = badge;

    private readonly JewelModel pm = new();
    private readonly Listening listening = new();
    private int? initIdx;

    private TabGroup tab;
    private PageUI page;
    private List<JewelPanel> jewelPanels;
    private BadgePanel badgePanel;
    private JewelDepot jewelDepot;
    private XButton btn;

    private bool ShowsBadges => tab.selectIdx != JewelTab;

    protected override void InitFace()
    {
        tab = new TabGroup(Find("tab"), SelectTab);
        tab.SetData([C.c("珠宝合成"), C.c("纹章解锁")]);
        page = new PageUI(Find("page"), () => ShowPage(page.pagenum - 1), () => ShowPage(page.pagenum + 1));
        jewelPanels =
        [
            .. from recipe in YuanyangData.GetCaribJewel()
               let suit = Object.Find("suit" + recipe.id)
               where suit is not null
               select new JewelPanel(suit, recipe),
        ];
        badgePanel = new BadgePanel(Find("badge"));
        jewelDepot = new JewelDepot(Find("items"));
        btn = new XButton(Find("btn"), null, ClickCombo);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        tab.Select(initIdx is null ? JewelTab : BadgeTab, must: true);
        initIdx = null;
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    private void ItemChanged(Event _) => ShowPage(page.pagenum);

    private void SelectTab(int idx)
    {
        btn.SetLabel(ShowsBadges ? C.c("解锁纹章") : C.c("合成"));
        ShowPage((initIdx ?? 0) + 1);
    }

    private void ShowPage(int number)
    {
        var count = ShowsBadges ? badgePanel.badgeList.Count : jewelPanels.Count;
        page.UpdatePage(Math.Min(number, count), count);
        var idx = page.pagenum - 1;
        foreach (var (i, panel) in jewelPanels.Index()) panel.SetActive(!ShowsBadges && i == idx);
        badgePanel.SetActive(ShowsBadges);
        if (ShowsBadges) badgePanel.Show(idx);
        else jewelPanels[idx].Show();

        var (id, product, materials) = Recipe;
        var isUnlocked = ShowsBadges && Proxies.carib.IsBadgeOpen(id);
        jewelDepot.Show(product, materials);
        jewelDepot.SetActive(!isUnlocked);
        btn.SetActive(!isUnlocked);
        Find("tipsTxt").Active = isUnlocked;
    }

    private (int Id, int Product, List<Param.ItemCount> Materials) Recipe
    {
        get
        {
            if (ShowsBadges) return (badgePanel.currBadge.id, badgePanel.currBadge.product, badgePanel.currBadge.material);
            var jewel = jewelPanels[page.pagenum - 1].data;
            return (jewel.id, jewel.product, jewel.material);
        }
    }

    private void ClickCombo()
    {
        var (id, _, materials) = Recipe;
        var stocklist = new List<up.IdNum>();
        foreach (var material in materials)
        {
            if (Proxies.item.GetItemBySn(material.itemsn) is not { } stack || stack.count < material.count)
            {
                Errors.ShowGameError(ShowsBadges ? Status.ThingsMissing : Status.JewelsMissing);
                return;
            }
            stocklist.Add(new() { id = stack.stockId, num = material.count });
        }
        if (ShowsBadges) pm.BadgeCombo(id, stocklist);
        else pm.JewelCombo(id, stocklist);
    }
}
