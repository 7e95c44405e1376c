namespace Client.contests.tournament;

// The ladders, and the challenges on them.
public sealed partial class Zhengba
{
    private const int space = 120;

    private RowList<ZhengbaRoleItem> rowsA, rowsB;

    private RowList<ZhengbaRoleItem> RowsOf(string group) => new(Find(group + "/list/view/content"), space, row => new(row, FightAct));

    private void ShowPlayers(List<down.ZhengbaEnter.RankInfo> list, bool isA)
    {
        var rows = isA ? rowsA : rowsB;
        rows.Show(list, (row, info) => row.Show(info, data.status, isOwnGroup: isA == isAmyRole, myRole));
        // Of forty rows six are in view, and what the player can do lies around the own.
        if (rows.Shown.ElementAtOrDefault((myRole?.rank ?? 0) - 1) is { } own) own.transform.GetAbove<ScrollView>()!.Reveal(own.transform);
    }

    private void RankUpdate()
    {
        if ((pm.isAmyRole ? rowsA : rowsB).Shown.ElementAtOrDefault(pm.myRole!.rank - 1) is { } row)
            Proxies.ani.GetAni(pm.isAmyRole != isAmyRole ? "Prefabs/ani/换位成功" : "Prefabs/ani/排名上升", row.Find("power")!);
    }

    private void FightAct(down.ZhengbaEnter.RankInfo rival)
    {
        var name = ZhengbaRoleItem.NameOf(rival);
        var token = ProtobufUtils.GetName(ItemData.Shown(ItemId.ChallengeToken));
        var held = Proxies.item.GetItemCount(ItemId.ChallengeToken);
        var across = (int)VariableData.Zhengba_x();

        if (myRole is null)
            Ask(1, Txt.Format(held >= 1
                ? C.c("挑战{0},胜利后和该玩家交换位置,需要{1}*1,当前数量:{2}")
                : C.c("挑战{0},胜利后和该玩家交换位置,需要{1}*1,当前数量不足"), name, token, held));
        else if (page.pagenum == PageA != isAmyRole)
            Ask(across, Txt.Format(held >= across
                ? C.c("挑战不同小组的{0},胜利后和该玩家交换位置,需要{1}*{2},当前数量:{3}")
                : C.c("挑战不同小组的{0},胜利后和该玩家交换位置,需要{1}*{2},当前数量不足"), name, token, across, held));
        else if (rival.rank < myRole.rank)
            Ask(1, Txt.Format(held >= 1
                ? C.c("挑战同一小组的{0},胜利后和该玩家交换位置,需要{1}*1,当前数量:{2}")
                : C.c("挑战同一小组的{0},胜利后和该玩家交换位置,需要{1}*1,当前数量不足"), name, token, held));
        else if (rival.rank > myRole.rank) Ask(0, Txt.Format(C.c("挑战同一小组的{0}"), name));

        void Ask(int tokens, string question)
        {
            if (held >= tokens) Alert.Show(question, ClickOk);
            else MoneyAlert.Show(question, ClickOk, null, C.c("确定"), (int)(tokens * VariableData.Zhengba_cost()), CurrencyType.TYPE_TONGBAO);
        }

        void ClickOk()
        {
            pm.ZhengbaDare(rival.roleid);
            Close();
        }
    }
}
