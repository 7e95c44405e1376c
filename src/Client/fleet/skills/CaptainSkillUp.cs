using Client.fleet.captains;
using Protocol.rules;

namespace Client.fleet.skills;

/// <summary>One skill beside its next grade. It is raised grade by grade, or given up for some of its books.</summary>
public sealed class CaptainSkillUp : Panel
{
    public static void Show(CaptainModel pm, Param.Kungfu kungfu)
    {
        var panel = InitPanel<CaptainSkillUp>("captainskillup", LayerDistance.Lv2);
        panel.pm = pm;
        panel.kungfu = kungfu;
    }

    private CaptainModel pm = new();
    private Param.Kungfu kungfu = new();
    private SkillUp skill0, skill1;
    private Icon icon;
    private MoneyLabel money;

    private Param.ItemCount Book => kungfu.book.FirstOrDefault() ?? new();

    protected override void InitFace()
    {
        SetTitle(C.c("升级技能"));
        skill0 = new SkillUp(Find("skill0"));
        skill1 = new SkillUp(Find("skill1"));
        icon = Object.IconAt("needs/icon");
        money = new MoneyLabel(Find("needs/money"));
        Object.OnTap("btn", ClickUp);
        Object.OnTap("btn2", ClickView);
        Object.OnTap("rBtn", ClickAnnul);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        var next = SkillData.GetSkill(kungfu.next_id);
        skill0.Show(kungfu);
        skill1.Show(next);
        Find("needs").Active = Find("btn").Active = next is not null;
        Find("masteredTxt").Active = next is null;
        if (next is null) return;

        var owned = Proxies.item.GetItemCount(Book.itemsn);
        icon.Fill(new down.UpdateItem { itemsn = Book.itemsn });
        icon.ShowIntro(owned);
        Write("needs/nameTxt", ProtobufUtils.GetName(ItemData.Shown(Book.itemsn)));
        Write("needs/numTxt", Wording.OfNeeded(owned, Book.count));
        Write("needs/lvTxt", Txt.Format(C.c("需要船长等级:{0}"), next.level));
        money.ShowMoney(kungfu.fee);
    }

    private void ClickUp()
    {
        if (Proxies.item.GetItemBySn(Book.itemsn) is not { } stack) Alert.ShowNotice(C.c("技能书数量不足"));
        else if (pm.currCaptain is { } captain) pm.UpKungfu(captain.captainid, kungfu.id, new() { id = stack.stockId, num = Book.count }, upDone);
    }

    private void upDone()
    {
        if (!isLiving) return;
        kungfu = SkillData.GetSkill(kungfu.next_id) ?? kungfu;
        if (kungfu.next_id == 0) Close();
        else OnLive();
    }

    private void ClickView() => Proxies.menu.ShowSkillLook(pm.skillTab);

    private void ClickAnnul()
    {
        if (pm.currCaptain is not { } captain) return;
        var id = kungfu.id;
        var refund = SkillSlots.Refund(kungfu, SkillData.skillList, ItemData.GetItem, VariableData.Annul_a()) ?? new();
        Alert.Show(Txt.Format(C.c("废除后将获得{0}*{1},此操作不可恢复，确定吗？"), ProtobufUtils.GetName(ItemData.Shown(refund.itemsn)), refund.count),
            () => pm.Annul(captain.captainid, id));
    }
}
