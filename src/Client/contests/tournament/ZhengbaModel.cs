namespace Client.contests.tournament;

/// <summary>The week's tournament, for its view and the windows over it.</summary>
public sealed class ZhengbaModel : Model
{
    public const string LISTS_CHANGED = "争霸赛列表更新";

    /// <summary>Null: no answer has come yet.</summary>
    public down.ZhengbaEnter? data { get; private set; }

    /// <summary>The player's place by the last push that named one. Null: there was none.</summary>
    public down.ZhengbaUIUpdate.RankInfo? myRole { get; private set; }

    public bool isAmyRole { get; private set; }
    public List<down.ZhengbaGroupWatch.MsgInfo> msglist { get; private set; } = [];
    public List<down.ZhengbaChampion.RankInfo> ranklist { get; private set; } = [];
    public Action done = static () => { }, rankUpdate = static () => { };

    public void Init()
    {
        conn.AddEventListener(CMD.ZhengbaUIUpdate, ResultZhengbaUIUpdate);
        ZhengbaEnter();
    }

    public void ZhengbaEnter() => conn.Ask<down.ZhengbaEnter>(new up.ZhengbaEnter(), ResultZhengbaEnter);

    /// <summary>It goes on listening: a rise is told when the battle ends, before the view is back.</summary>
    public void Clear() => conn.Send(CMD.ZhengbaLeave, new up.ZhengbaLeave());

    public void Dispose() => conn.RemoveEventListener(CMD.ZhengbaUIUpdate, ResultZhengbaUIUpdate);

    public void ZhengbaDare(string roleid) => conn.Ask<down.ZhengbaDare>(new up.ZhengbaDare { roleid = roleid }, FightComes);

    public void FightWatch(string sid) => conn.Ask<down.FightWatch>(new up.FightWatch { fightId = sid }, FightComes);

    public void ZhengbaGroupWatch() => conn.Ask<down.ZhengbaGroupWatch>(new up.ZhengbaGroupWatch(), ResultZhengbaGroupWatch);

    public void ZhengbaChampion() => conn.Ask<down.ZhengbaChampion>(new up.ZhengbaChampion(), ResultZhengbaChampion);

    private void ResultZhengbaEnter(down.ZhengbaEnter answer)
    {
        data = answer;
        done();
    }

    private void ResultZhengbaGroupWatch(down.ZhengbaGroupWatch answer)
    {
        msglist = answer.msglist;
        DispatchEvent(LISTS_CHANGED);
    }

    private void ResultZhengbaChampion(down.ZhengbaChampion answer)
    {
        ranklist = answer.ranklist;
        DispatchEvent(LISTS_CHANGED);
    }

    private static void FightComes(object answer)
    {
        Proxies.player.TakeAssets(answer);
        Proxies.fight.Save(Zhengba.Show);
    }

    private void ResultZhengbaUIUpdate(Event e)
    {
        if (data?.status != TournamentStage.Groups || ((RecvEvent)e).param is not down.ZhengbaUIUpdate news) return;
        var inA = news.A.Find(static row => row.roleid == Proxies.player.vo.roleid);
        isAmyRole = inA is not null;
        myRole = inA ?? news.B.Find(static row => row.roleid == Proxies.player.vo.roleid);
        if (myRole is not null) rankUpdate();
    }
}
