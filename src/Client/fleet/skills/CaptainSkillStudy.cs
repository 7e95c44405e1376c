using Client.fleet.captains;
using Protocol.rules;

namespace Client.fleet.skills;

/// <summary>The books in the depot from which a captain can learn for the chosen set of skills.</summary>
public sealed class CaptainSkillStudy : Panel
{
    private const float spNum = 135.5f;

    public static void Show(CaptainModel pm) => InitPanel<CaptainSkillStudy>("captainskillstudy", LayerDistance.Lv2).pm = pm;

    private CaptainModel pm = new();
    private RowList<SkillItemUI> itemList;
    private XButton btnLearn;
    private SkillItemUI? currItem;   // null: there is no book

    protected override void InitFace()
    {
        SetTitle(C.c("学习技能"));
        itemList = new(Find("items/view/content"), spNum, row => new SkillItemUI(row, SelectItem));
        btnLearn = Object.OnTap("btn", ClickLearn);
        Object.OnTap("btn2", ClickView);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        itemList.Show(GetList(), (row, book) => row.Show(book, pm.currCaptain ?? new()));
        itemList.ToStart();
        SelectItem(itemList.Shown is [var first, ..] ? first : null);
    }

    private List<down.UpdateItem> GetList() =>
    [
        .. from stack in Proxies.item.GetItemByType(ItemType.typeKFBook, hasShip: false)
           where SkillData.GetGuide(stack.data!.kungfuid) is { } guide && SkillSlots.Fits(guide, pm.skillTab)
           orderby stack.data!.require_level descending, stack.itemsn descending
           select stack,
    ];

    private void SelectItem(SkillItemUI? item)
    {
        currItem = item;
        foreach (var row in itemList.Shown) row.transform.At("shineIcon").Active = row == item;
        Find("tips").Active = item is null;
        btnLearn.SetActive(item is not null);
        Write("introTxt", SkillData.GetSkill(item?.updateItem.data?.kungfuid ?? 0)?.intro ?? "");
    }

    private void ClickView() => Proxies.menu.ShowSkillLook(pm.skillTab);

    private void ClickLearn()
    {
        if (currItem?.updateItem is not { data: { } book } stack || pm.currCaptain is not { } captain) return;
        if (stack.count < book.require_kungfu) Alert.ShowNotice(C.c("技能书数量不足"));
        else if (captain.level < book.require_level) Alert.ShowNotice(C.c("船长等级不足"));
        else pm.Study(captain.captainid, stack.stockId, book.require_kungfu);
    }
}
