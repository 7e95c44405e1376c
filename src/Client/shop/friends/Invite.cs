namespace Client.shop.friends;

/// <summary>The awards for friends who have come and risen, and the ways to invite them or to name who has invited oneself.</summary>
public sealed class Invite : Panel
{
    private const float RowStep = 130;

    public static void Show() => InitPanel<Invite>("invite", LayerDistance.Lv1);

    private InviteModel pm = null!;
    private RowList<InviteItem> itemList = null!;
    private XButton codeBtn = null!;

    protected override void InitFace()
    {
        SetTitle(C.c("邀请"));
        pm = new InviteModel(InviteUIDone, GetFriendAwardDone, ShowCodeBtn);
        _ = new XButton(Find("inviteBtn"), C.c("邀请好友"), static () => Proxies.menu.ShowShare(0, 0));
        codeBtn = new XButton(Find("codeBtn"), C.c("填邀请码"), () => InviteCode.Show(pm));
        itemList = new(Find("items/view/content"), RowStep, row => new InviteItem(row, pm.GetFriendGift));
        itemList.Show(PlatData.friendAward, static (row, award) => row.Show(award));
    }

    protected override void OnLive()
    {
        ShowCodeBtn();
        pm.InviteUI();
    }

    private void ShowCodeBtn() => codeBtn.SetDisabel(Proxies.player.vo.inviteCodeFilled);

    private void InviteUIDone(down.InviteUI answer)
    {
        if (!isLiving) return;
        foreach (var info in answer.awardlist2) Row(info.id)?.ShowStatus(info.status, info.num);
        SetVisible(true);
    }

    private void GetFriendAwardDone(down.GetFriendGift answer) => Row(answer.id)?.ShowStatus(answer.status);

    private InviteItem? Row(int id) => itemList.Shown.FirstOrDefault(row => row.data.id == id);
}

/// <summary>One award, for so many friends of such a level.</summary>
public sealed class InviteItem : UIItem
{
    private readonly XButton btn;

    public Param.FriendAward data { get; private set; } = new();

    public InviteItem(SceneObject row, Action<int> claim) : base(row) => btn = new XButton(Find("btn")!, C.c("领取奖励"), () => claim(data.id));

    public void Show(Param.FriendAward award)
    {
        data = award;
        Write("txt", Txt.Format(C.c("{0}位好友达到{1}级"), award.num, award.level));
        new IconShelf(Find("icons")!).Show(new AwardIconVo { money = award.money, feiqian = award.feiqian, items = ProtobufUtils.GetItems(award.item) });
    }

    /// <param name="friends">Who have reached the level.</param>
    public void ShowStatus(int status, int friends = 0)
    {
        if (status is < AwardStage.NotYet or > AwardStage.Claimed) return;
        btn.SetLabel(C.c("领取"));
        btn.SetActive(status == AwardStage.Due);
        Write("stateTxt", status switch
        {
            AwardStage.Claimed => Style.SetColor(C.c("已领取"), "#00FF00"),
            AwardStage.NotYet => Txt.Format(C.c("{0}/{1}"), friends, data.num),
            _ => "",
        });
    }
}
