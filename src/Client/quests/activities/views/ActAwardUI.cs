namespace Client.quests.activities.views;

/// <summary>The awards for logging in, a row for each day.</summary>
[Patchable]
public sealed class ActAwardUI(SceneObject node, ActModel pm) : ActView(node)
{
    private const int spY = 124;

    private readonly RowList<ActAwardItem> itemList = new(node.Find("list")!, spY, static row => new(row));

    private IReadOnlyList<down.IActDay> shown = [];

    public void ShowAct(down.IActEntry act, IReadOnlyList<down.IActDay> days)
    {
        if (!Knows(days)) return;
        shown = days;
        itemList.Show([.. days.Index()], (ActAwardItem row, (int Index, down.IActDay Item) day) => row.Show(day.Index, day.Item, done => Claim(act, () =>
        {
            done();
            OfferNext(act, days, day.Index + 1);
        })));
        ShowList();
    }

    /// <summary>The last days lie below the window's edge.</summary>
    public void RevealDue()
    {
        var due = itemList.Shown.Zip(shown).FirstOrDefault(static row => row.Second.status == AwardStage.Due).First;
        if (due is not null) transform.GetAbove<ScrollView>()!.Reveal(due.transform);
    }

    /// <summary>Awards of missed days wait one behind the other.</summary>
    private void OfferNext(down.IActEntry act, IReadOnlyList<down.IActDay> days, int next)
    {
        var me = Proxies.player.vo;
        if (shown != days || next == days.Count || (IsNewbie(act) ? me.newbieLoginStatus : me.timedLoginStatus) != AwardStage.Due) return;
        days[next].status = AwardStage.Due;
        itemList.Shown[next].ShowStatus(AwardStage.Due);
        RevealDue();
    }

    // Which day it is for is the server's to say.
    private void Claim(down.IActEntry act, Action done)
    {
        if (IsNewbie(act)) pm.NewbieLoginAward(act.id, done);
        else pm.TimedLoginAward(act.id, done);
    }
}

public sealed class ActAwardItem(SceneObject row) : UIItem(row)
{
    private readonly ActIcons icons = new(row.Find("iconGroup")!, 80);
    private readonly XButton btn = new(row.Find("btn")!);

    /// <param name="claim">Calls back when the award has been given.</param>
    public void Show(int idx, down.IActDay info, Action<Action> claim)
    {
        Write("titleTxt", Txt.Format(C.c("第{0}天"), idx + 1));
        icons.Show(info);
        btn.SetAction(() => claim(GetDone));
        ShowStatus(info.status);

        void GetDone() => ShowStatus(info.status = AwardStage.Claimed);
    }

    public void ShowStatus(int status)
    {
        btn.SetActive(status == AwardStage.Due);
        Find("glow")!.Active = status == AwardStage.Due;
        Find("awardTxt")!.Active = status == AwardStage.Claimed;
        Find("lock")!.Active = status is not (AwardStage.Due or AwardStage.Claimed);
    }
}
