using System.Globalization;
using Client.quests.activities.views;
using Engine.device;

namespace Client.quests.activities;

// The chosen activity: its description, its countdown, and the view that its type asks for.
public sealed partial class Act
{
    private UIRect bodyContent;
    private Text nameTxt, introTxt, timeTxt, lefttimeTxt, stateTxt;
    private SceneObject actIcon;
    private Image img;
    private XTimer timer;
    private DateTime endTime;   // on the server's clock

    private ActBossUI bossUI;
    private ActBusinessUI businessUI;
    private ActFubenUI fubenUI;
    private ActAwardUI awardUI;
    private ActSalesUI saleUI;
    private ActMallUI mallUI;
    private ActWantedBossUI wantedUI;
    private ActWelfareUI welfareUI;
    private ActLuckCollectUI collectUI;
    private ActMagicFindUI mfUI;
    private ActRebateUI rebateUI;
    private ActView[] views;

    // Nothing is asked before one of them has been chosen.
    private Param.Activity currAct = new();
    private down.IActEntry currEntry = new down.TimedActUI.TimedActInfo();

    private void InitDetails()
    {
        var body = Find("body/view/content");
        SceneObject Part(string name) => body.Find(name)!;
        Text Line(string name) => Part(name).Get<Text>()!;

        bodyContent = body.Rect!;
        actIcon = Part("actIcon");
        img = Part("img").Get<Image>()!;
        nameTxt = Line("nameTxt");
        introTxt = Line("introTxt");
        timeTxt = Line("timeTxt");
        lefttimeTxt = Line("lefttimeTxt");
        stateTxt = Line("stateTxt");
        timer = new XTimer(Object.GetOrAdd<MonoFrameObject>(), 1000, OnTimer);

        bossUI = new(Part("boss"));
        businessUI = new(Part("business"));
        fubenUI = new(Part("fuben"));
        awardUI = new(Part("award"), pm);
        saleUI = new(Part("sales"), pm);
        mallUI = new(Part("mall"));
        wantedUI = new(Part("wantedboss"));
        welfareUI = new(Part("welfare"));
        collectUI = new(Part("luckCollect"), pm);
        mfUI = new(Part("mf"));
        rebateUI = new(Part("rebate"), pm);
        views = [bossUI, businessUI, fubenUI, awardUI, saleUI, mallUI, wantedUI, welfareUI, collectUI, mfUI, rebateUI];

        pm.bossDone = Fitted<down.ActBossWatch>(bossUI, BossDone);
        pm.fubenDone = Fitted<down.FubenWatch>(fubenUI, FubenDone);
        pm.awardDone = Fitted<down.TimedLoginWatch>(awardUI, AwardDone);
        pm.tongBaoDone = Fitted<down.TimedTongbaoWatch>(saleUI, TongbaoDone);
        pm.rankDone = Fitted<down.TimedRankWatch>(saleUI, RankDone);
        pm.mallDone = Fitted<down.TimedStarfishWatch>(mallUI, MallDone);
        pm.limiteBossDone = Fitted<down.TimedBossWatch>(wantedUI, LimiteBossDone);
        pm.collectionDone = Fitted<down.TimedCollectionWatch>(collectUI, CollectionDone);
        pm.welfareDone = Fitted<down.TimedWelfareWatch>(welfareUI, WelfareDone);
        pm.loseWatchDone = Fitted<down.TimedYuanyangLostWatch>(mfUI, LostWatchDone);
        pm.rebateWatchDone = Fitted<down.TimedRebateWatch>(rebateUI, RebateWatchDone);
        pm.nbawardDone = Fitted<down.NewbieLoginWatch>(awardUI, NewbieAwardDone);
        pm.nbtongBaoDone = Fitted<down.NewbieTongbaoWatch>(saleUI, NewbieTongbaoDone);
        pm.nbrankDone = Fitted<down.NewbieRankWatch>(saleUI, NewbieRankDone);
        pm.nbrebateWatchDone = Fitted<down.NewbieRebateWatch>(rebateUI, NewbieRebateWatchDone);
    }

    /// <summary>Has a view draw its answer, and makes room for its rows.</summary>
    private Action<T> Fitted<T>(ActView view, Action<T> show) => answer =>
    {
        show(answer);
        bodyContent.Height = height + (view.transform.Active ? view.offsetH : 0);
        if (awardUI.transform.Active) awardUI.RevealDue();
    };

    private void BossDone(down.ActBossWatch answer) => bossUI.ShowAct(answer);
    private void AwardDone(down.TimedLoginWatch answer) => awardUI.ShowAct(currEntry, answer.awardlist);
    private void TongbaoDone(down.TimedTongbaoWatch answer) => saleUI.ShowAct(currEntry, answer.awardlist);
    private void RankDone(down.TimedRankWatch answer) => saleUI.ShowRankAct(currEntry, answer.ranklist);
    private void MallDone(down.TimedStarfishWatch answer) => mallUI.ShowAct(answer);
    private void LimiteBossDone(down.TimedBossWatch answer) => wantedUI.ShowAct(answer);
    private void CollectionDone(down.TimedCollectionWatch answer) => collectUI.ShowAct(answer);
    private void WelfareDone(down.TimedWelfareWatch answer) => welfareUI.ShowAct(answer);
    private void LostWatchDone(down.TimedYuanyangLostWatch answer) => mfUI.ShowAct(answer);
    private void RebateWatchDone(down.TimedRebateWatch answer) => rebateUI.ShowAct(currEntry, answer.awardlist);
    private void NewbieAwardDone(down.NewbieLoginWatch answer) => awardUI.ShowAct(currEntry, answer.awardlist);
    private void NewbieTongbaoDone(down.NewbieTongbaoWatch answer) => saleUI.ShowAct(currEntry, answer.awardlist);
    private void NewbieRankDone(down.NewbieRankWatch answer) => saleUI.ShowRankAct(currEntry, answer.ranklist);
    private void NewbieRebateWatchDone(down.NewbieRebateWatch answer) => rebateUI.ShowAct(currEntry, answer.awardlist);

    private void FubenDone(down.FubenWatch answer)
    {
        if (showType == ActViewType.week) fubenUI.ShowAct(currAct.num, Proxies.act.GetInfo(currAct.id)?.status ?? ActStatus.Coming, answer);
        else fubenUI.ShowAct(currEntry.value, currEntry.status, answer);
    }

    private void SelectActTab(int idx)
    {
        bodyContent.Height = height;
        GetChild<ScrollView>("body").ToStart();
        foreach (var view in views) view.SetActive(false);
        if (showType == ActViewType.week) ShowIntro(actList[idx]);
        else if (IsNewbie) ShowNewbieIntro(entries[idx]);
        else ShowLimitIntro(entries[idx]);
        SetVisible(true);
    }

    private void ShowIntro(Param.Activity act)
    {
        currAct = act;
        Describe(act.name, act.intro, act.resid);
        var today = Proxies.date.GetServerNow().Date;
        DateTime? At(List<int> time) => time is [var hour, var minute, var second] ? today + new TimeSpan(hour, minute, second) : null;
        ShowState(Proxies.act.IsOpen(act), showsComing: false);
        ShowTimes(act.id, At(act.starttime), At(act.endtime), "HH:mm:ss");

        switch (act.type)
        {
            case ActType.Boss: pm.ActBossWatch(act.id); break;
            case ActType.Trade when Proxies.act.GetInfo(act.id) is { } info: businessUI.Show(info); break;
            case ActType.Voyage: pm.FubenWatch(act.num); break;
            default: LogNoView(act.id, act.type); break;
        }
    }

    private void ShowNewbieIntro(down.IActEntry entry) => ShowLimitIntro(entry);

    /// <summary>A new server's activities are timed ones too, with requests of their own.</summary>
    private void ShowLimitIntro(down.IActEntry entry)
    {
        currEntry = entry;
        // The wanted ship itself follows below, large.
        Describe(entry.name, entry.intro, entry.type == ActType.WantedBoss ? "item_wanted" : entry.resid);
        static DateTime? Read(string time) => DateTime.TryParse(time, CultureInfo.InvariantCulture, out var read) && read.Year is > 1 and < 9999 ? read : null;
        ShowState(entry.status == ActStatus.Open, showsComing: true);
        ShowTimes(entry.id, Read(entry.starttime), Read(entry.endtime), " MM-dd HH:mm:ss");

        if (!IsNewbie && entry.type == ActType.Voyage) pm.FubenWatch(entry.value);
        else if ((IsNewbie ? NewbieWatch(entry.type) : TimedWatch(entry.type)) is { } watch) watch(entry.id);
        else LogNoView(entry.id, entry.type);
    }

    private Action<int>? TimedWatch(int type) => type switch
    {
        ActType.Login => pm.TimedLoginWatch,
        >= ActType.TopupDay and <= ActType.CostMulti => pm.TimedTongbaoWatch,
        >= ActType.RankByMatch and <= ActType.RankByProfit => pm.TimedRankWatch,
        ActType.Starfish => pm.TimedStarfishWatch,
        ActType.WantedBoss => pm.TimedBossWatch,
        ActType.Welfare => pm.TimedWelfareWatch,
        ActType.Collection => pm.TimedCollectionWatch,
        ActType.LostTreasure => pm.TimedYuanyangLostWatch,
        ActType.CostRebate or ActType.TopupRebate => pm.TimedRebateWatch,
        _ => null,
    };

    private Action<int>? NewbieWatch(int type) => type switch
    {
        ActType.FirstLogin or ActType.Login => pm.NewbieLoginWatch,
        >= ActType.TopupDay and <= ActType.CostMulti => pm.NewbieTongbaoWatch,
        >= ActType.RankByMatch and <= ActType.RankByProfit => pm.NewbieRankWatch,
        ActType.CostRebate or ActType.TopupRebate => pm.NewbieRebateWatch,
        _ => null,
    };

    private static void LogNoView(int id, int type) => EngineLog.Warning($"The activity {id} is of type {type}, for which there is no view.");

    private void Describe(string name, string intro, string resid)
    {
        nameTxt.Value = name;
        introTxt.Value = intro;
        img.Picture = Proxies.res.GetRes(resid);
        img.Object.Active = img.Picture is not null;
    }

    private void ShowState(bool isOpen, bool showsComing)
    {
        stateTxt.Value = isOpen ? C.c("正在进行") : C.c("即将开始");
        actIcon.Active = stateTxt.Object.Active = isOpen || showsComing;
        lefttimeTxt.Object.Active = isOpen;
    }

    /// <summary>Takes the server's times, and writes the player's.</summary>
    private void ShowTimes(int id, DateTime? start, DateTime? end, string form)
    {
        if (start is null || end is null)
        {
            timeTxt.Value = "";
            lefttimeTxt.Object.Active = false;
            EngineLog.Warning($"The times of the activity {id} can't be read.");
            return;
        }
        string Local(DateTime time) => Proxies.date.ConvertToLocalTime(time).ToString(form, CultureInfo.InvariantCulture);
        timeTxt.Value = C.c("开始时间") + Local(start.Value) + "\n" + C.c("结束时间") + Local(end.Value);
        endTime = end.Value;
        OnTimer();
    }

    private void OnTimer()
    {
        if (!lefttimeTxt.Object.Active) return;
        var seconds = int.CreateSaturating(Math.Max(0, (endTime - Proxies.date.GetServerNow()).TotalSeconds));
        lefttimeTxt.Value = Txt.Format(C.c("{0}后结束"), TimeFormatter.hhmmss(seconds));
    }
}
