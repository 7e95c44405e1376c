namespace Client.contests.governor;

/// <summary>One port's contest, for as long as it is looked at.</summary>
public sealed class CompeteModel : Model
{
    public down.CompeteUI data { get; private set; } = new();

    /// <summary>Null: nobody has asked for it yet.</summary>
    public down.CompeteWatchLast? lastData { get; private set; }

    public Action refreshCompetitor = static () => { }, showLast = static () => { };

    public void CompeteUI(int cityid, Action<CompeteModel> callback) =>
        conn.Ask<down.CompeteUI>(new up.CompeteUI { cityid = cityid }, answer => ResultCompeteUI(answer, callback));

    /// <param name="pos">0: the governor.</param>
    public void CompeteWatch(int pos, Action<down.CompeteWatch> done) => conn.Ask(new up.CompeteWatch { cityid = data.cityid, pos = pos }, done);

    public void CompeteWatchLast()
    {
        if (lastData is not null) showLast();
        else conn.Ask<down.CompeteWatchLast>(new up.CompeteWatchLast { cityid = data.cityid }, ResultCompeteWatchLast);
    }

    public void CompeteJoin(int pos, int num) =>
        conn.Ask<down.CompeteJoin>(new up.CompeteJoin { cityid = data.cityid, pos = pos, price = num }, ResultCompeteJoin);

    public void CompeteExit() => conn.Ask<down.CompeteExit>(new up.CompeteExit { cityid = data.cityid }, ResultCompeteExit);

    /// <summary>Null: the place is empty; so for the last contest.</summary>
    public down.Competitor? GetCompetitor(int idx) => data.competitorlist.Find(holder => holder.pos == idx);

    public down.Competitor? GetLastCompetitor(int idx) => lastData?.competitorlist.Find(holder => holder.pos == idx);

    private void ResultCompeteUI(down.CompeteUI answer, Action<CompeteModel> uiDone)
    {
        data = answer;
        uiDone(this);
    }

    private void ResultCompeteWatchLast(down.CompeteWatchLast answer)
    {
        lastData = answer;
        showLast();
    }

    private void ResultCompeteJoin(down.CompeteJoin answer)
    {
        SlotChanged(answer, answer.isJoined, answer.UpdateCompetitor, isHeld: true);
        // Somebody has bid more since the place was drawn, and holds it.
        if (!answer.isJoined) Alert.ShowNotice(C.c("出价必须高于当前报名者"));
    }

    private void ResultCompeteExit(down.CompeteExit answer) => SlotChanged(answer, answer.isJoined, answer.UpdateCompetitor, isHeld: false);

    private void SlotChanged(object answer, bool isJoined, down.Competitor? slot, bool isHeld)
    {
        Proxies.player.TakeAssets(answer);
        data.isJoined = isJoined;
        data.competitorlist.RemoveAll(holder => holder.pos == slot?.pos);
        if (isHeld && slot is not null) data.competitorlist.Add(slot);
        refreshCompetitor();
        Panel.CloseLv(LayerDistance.Lv2);
    }
}
