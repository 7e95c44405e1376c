using Engine.input;
using Protocol.rules;

namespace Client.shipyard.strength;

/// <summary>Strengthens one piece of equipment. Oils raise the chance, and gold makes it certain.</summary>
[Patchable]
public sealed class StrengthEquip : UIItem
{
    private const int HelpTopic = 7, Certain = 100;

    /// <summary>What each type is made for, and where that stands among a piece's values.</summary>
    private static readonly Dictionary<int, (string Name, int Prop)> MadeFor = new()
    {
        [ItemType.typeEquip1] = ("耐久", 0), [ItemType.typeEquip2] = ("攻击", 2), [ItemType.typeEquip5] = ("防御", 3), [ItemType.typeEquip8] = ("射速", 4),
    };

    private readonly StrengthModel pm = new();
    private readonly Action showChoose;
    private readonly LessIcon[] iconList;
    private readonly Icon itemIcon;
    private readonly MoneyLabel money, tongbao;
    private readonly Toggle rateToggle;
    private readonly XButton btn2;

    private List<StrengthMaterial> materialList = [];
    private down.UpdateItem? currItem;       // null: none is chosen
    private Param.Strengthen? strengthen;    // null: nothing that could get stronger is chosen

    public StrengthEquip(SceneObject node, Action showChoose) : base(node)
    {
        this.showChoose = showChoose;
        pm.strengthDone = StrengthDone;
        itemIcon = new Icon(Find("icon")!, 184, 184) { OnClick = ClickIcon };
        iconList = [.. Find("terms/iconGroup")!.Children.Zip(Find("terms/lessG")!.Children,
            (slot, less) => new LessIcon(slot, 104, 104, null, null, less) { OnClick = ClickUndo })];
        money = new MoneyLabel(Find("terms/money")!);
        tongbao = new MoneyLabel(Find("terms/tongbao")!);
        rateToggle = GetChild<Toggle>("terms/rateToggle")!;
        rateToggle.Changed = SelectChange;

        btn2 = new XButton(Find("btn2")!, null, ClickChooseEquip);
        _ = new XButton(Find("select/selectBtn")!, null, ClickChooseEquip);
        _ = new XButton(Find("terms/btn0")!, null, ClickFillMaterial);
        _ = new XButton(Find("terms/btn1")!, null, ClickStrength);
        _ = new XButton(Find("helpBtn")!, null, ClickHelp);
    }

    // The other tab may have used up oils.
    public void Show()
    {
        SetActive(true);
        RefreshMaterial();
        SelectItem(null);
    }

    public void Close() => SetActive(false);

    public void ChooseItem(down.UpdateItem item) => SelectItem(item);

    public void RefreshMaterial() => materialList =
        [.. Proxies.item.GetItemByType(ItemType.typeSMaterial, hasShip: true)
            .Select(static stack => new StrengthMaterial(stack)).OrderByDescending(static it => it.value)];

    public void SelectItem(down.UpdateItem? item)
    {
        var level = item?.strength?.slevel ?? 0;
        currItem = item;
        strengthen = item is null || ItemData.IsTopStrength(item) ? null : ItemData.GetStrengthen(level);
        btn2.SetActive(item is not null);
        Find("select")!.Active = item is null;
        Find("terms")!.Active = strengthen is not null;
        Find("hint")!.Active = strengthen is null;

        itemIcon.ShowNone();
        if (item is not null) itemIcon.ShowData(item);
        Write("nameTxt", item is null ? "" : ProtobufUtils.GetName(item, true));
        Write("propTips", item is null ? "" : Errors.ReadError(Status.StrengthAtItsTop));
        if (item is null || strengthen is null) return;

        var next = ItemData.GetSupgrade(level + 1)!;
        ShowGain(item, next);
        ShowPrice(strengthen, next);
        ClearMaterial();
        SelectChange(rateToggle.IsChosen);
    }

    private void ShowGain(down.UpdateItem item, Param.Supgrade next)
    {
        var type = ItemData.Shown(item.itemsn).type;
        var (name, value) = MadeFor.TryGetValue(type, out var stat) ? (C.c(stat.Name), ProtobufUtils.Get4Prop(item)[stat.Prop]) : ("", 0);
        Write("propTips", Txt.Format("{0}  {1}  →  {2}", name, value, value + Strengthening.Gain(next, type)));
    }

    private void ShowPrice(Param.Strengthen terms, Param.Supgrade next)
    {
        var vo = Proxies.player.vo;
        money.SetActive(vo.roleLevel >= next.require_level);
        money.ShowMoney(terms.cost);
        Write("terms/levelTxt", vo.roleLevel >= next.require_level ? "" : Txt.Format(C.c("需要贸易等级:{0}"), next.require_level));

        var saving = Strengthening.Saving(terms, VipData.GetDataByVipLevel(vo.vipLevel));
        Write("terms/tips", Txt.Format(C.c("*您是VIP{0},可减少{1}银币花费"), Style.Green(vo.vipLevel), Style.Green(saving)));
    }

    public void ClearMaterial()
    {
        materialList.ForEach(static material => material.count = 0);
        ShowMaterials();
    }

    public void RefreshMaterialInfo()
    {
        if (strengthen is not { } terms) return;
        var isCertain = rateToggle.IsChosen;
        var points = materialList.Sum(static material => (long)material.count * material.value);
        var rate = isCertain ? Certain : Strengthening.Rate(terms, points);

        Write("terms/rateTxt", Txt.Format("{0}%", rate));
        Write("terms/rateTxt1", isCertain || points <= 0 ? "" : Txt.Format(C.c(" (提升{0}%)"), rate - terms.y));
        Write("terms/rateTxt2", isCertain || terms.max_succ == Certain ? "" : Txt.Format(C.c("最高:{0}%"), terms.max_succ));
        Write("terms/failTxt", terms.snum_fail is [var least, not 0 and var most, ..] ? Txt.Format(C.c("失败时降低{0}-{1}层强化"), least, most) : "");
        Write("terms/rateToggle/txt", Txt.Format(C.c("100%成功（提升{0}%）"), Certain - terms.y));
        GetChild<Bar>("terms/rateBar")!.Value = rate / 100f;
        tongbao.ShowTongbao(terms.absolutely_succ);
        tongbao.SetActive(isCertain);
        ShowMaterials();
    }

    private void ShowMaterials()
    {
        var putIn = materialList.FindAll(static material => material.count > 0);
        foreach (var (i, slot) in iconList.Index())
        {
            slot.ShowNone();
            slot.ShowLess(i < putIn.Count);
            if (i >= putIn.Count) continue;
            slot.ShowData(putIn[i].item);
            slot.ShowIntro(putIn[i].count);
        }
    }

    /// <summary>The weakest oils first, until the rate can rise no further.</summary>
    public void ClickFillMaterial()
    {
        if (rateToggle.IsChosen || strengthen is not { } terms) return;
        if (materialList.Count == 0) Alert.ShowNotice(C.c("没有强化材料"));

        var rate = terms.y;
        foreach (var material in Enumerable.Reverse(materialList).TakeWhile(_ => rate < terms.max_succ))
        {
            material.count = Math.Min(material.item.count, (int)MathF.Ceiling((float)(terms.max_succ - rate) / material.value));
            rate += material.count * material.value;
        }
        RefreshMaterialInfo();
    }

    public void ClickUndo(Icon slot)
    {
        if (materialList.Find(material => material.item == slot.data) is not { count: > 0 } putIn) return;
        putIn.count--;
        RefreshMaterialInfo();
    }

    public void SelectChange(bool on)
    {
        if (on && Proxies.player.vo.vipLevel < strengthen?.require_vip)
        {
            rateToggle.Set(false);
            Alert.ShowNotice(Txt.Format(C.c("VIP{0}才能使用此功能"), strengthen.require_vip));
        }
        else if (on) ClearMaterial();
        RefreshMaterialInfo();
    }

    public void ClickStrength()
    {
        if (strengthen is not { absolutely_succ: var tongbaoCost }) Alert.ShowNotice(C.c("请选择强化装备"));
        else if (!rateToggle.IsChosen) Strengthen();
        else MoneyAlert.Show(Txt.Format(C.c("需要花费{0}金币,确定吗?"), tongbaoCost), Strengthen, null, C.c("确定"),
            tongbaoCost, CurrencyType.TYPE_TONGBAO);
    }

    public void Strengthen() => pm.Strengthen(currItem!.stockId, materialList, rateToggle.IsChosen);

    public void StrengthDone()
    {
        RefreshMaterial();
        SelectItem(currItem is null ? null : Proxies.item.GetItemByStock(currItem.stockId));
        if (strengthen is { snum_fail: [_, not 0, ..] }) SecondClick.Spare(Find("terms/btn1")!);   // the next try has another chance, and may cost levels
    }

    public void ClickIcon(Icon _) => showChoose();
    public void ClickChooseEquip() => showChoose();
    public void ClickHelp() => Proxies.menu.ShowHelpIntro(HelpTopic);
}
