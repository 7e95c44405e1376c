using Protocol.rules;

namespace Client.quests.activities.views;

/// <summary>The tiers of gold bought or spent, or the places of a ranking: a row for each, with its award.</summary>
[Patchable]
public sealed class ActSalesUI : ActView
{
    private const int spY = 132, HeadingHeight = 64;

    private readonly ActModel pm;
    private readonly RowList<ActSalesUIItem> itemList;
    private readonly XButton btn;

    public ActSalesUI(SceneObject node, ActModel pm) : base(node)
    {
        this.pm = pm;
        itemList = new(Find("list")!, spY, static row => new(row));
        btn = new XButton(Find("btn")!, null, ClickGuide);
    }

    private static void ClickGuide() => Proxies.menu.ShowDare();

    public void ShowAct(down.IActEntry act, IReadOnlyList<down.IActTier> tiers)
    {
        if (!Knows(tiers)) return;
        btn.SetActive(false);
        Write("t0", C.c("活动奖励"));
        itemList.Show(tiers, (row, tier) => row.Show(act, tier, () => ClickGet(row, tier)));
        ShowList(HeadingHeight);
        // Midnight empties the day's tiers, and no push puts a dot out.
        if (act.status == ActStatus.Open && ActDots.IsLit(Proxies.player.hint, act.type, IsNewbie(act))) getAwardCall(act, tiers);

        void ClickGet(ActSalesUIItem row, down.IActTier tier)
        {
            if (IsNewbie(act)) pm.NewbieTongbaoAward(act.id, tier.id, AwardDone);
            else pm.TimedTongbaoAward(act.id, tier.id, AwardDone);

            void AwardDone(int status)
            {
                tier.status = status;
                if (status is AwardStage.Due or AwardStage.Claimed) row.ShowStatus(act, tier);
                getAwardCall(act, tiers);
            }
        }
    }

    private static void getAwardCall(down.IActEntry act, IReadOnlyList<down.IActTier> tiers)
    {
        ActDots.Light(Proxies.player.hint, act.type, IsNewbie(act), tiers.Any(static tier => tier.status == AwardStage.Due));
        Proxies.player.UpdateHint();
    }

    public void ShowRankAct(down.IActEntry act, IReadOnlyList<down.IActPlace> places)
    {
        if (!Knows(places)) return;
        btn.SetActive(act.type == ActType.RankByMatch);
        Write("t0", C.c("当前排名"));
        itemList.Show(places, (row, place) => row.ShowRank(act.type, place));
        ShowList(HeadingHeight);
    }
}
