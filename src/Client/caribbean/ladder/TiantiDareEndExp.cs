namespace Client.caribbean.ladder;

/// <summary>What a match has done to the player's points: the bar runs through the dans that they pass.</summary>
public sealed class TiantiDareEndExp : Panel
{
    public static void Show(down.TiantiDareEnd data) => InitPanel<TiantiDareEndExp>("carib/tiantiDareEnd", LayerDistance.Lv1).data = data;

    private const float totalW = 600;

    private down.TiantiDareEnd data = new();
    private TiantiRankFace lastFace = null!, currFace = null!;
    private TiantiDareEndExpLoop? loop;   // null: it has never been shown

    protected override void InitFace()
    {
        lastFace = new(Find("lastFace"), Find("prevRankTxt"));
        currFace = new(Find("currFace"), Find("nextRankTxt"));
        _ = new XButton(Find("btn"), null, Close);
    }

    protected override void OnLive()
    {
        var end = data;
        RateCall(0);
        Write("pointTxt", end.point);
        Write("addTxt", Style.SetColor(Txt.Format(end.addPoint > 0 ? "+{0}" : "{0}", end.addPoint), end.addPoint > 0 ? Style.extra : Style.less));
        loop?.Stop();
        loop = new TiantiDareEndExpLoop(end.point, end.addPoint, RateCall, () => Done(end));
        lastFace.ShowRank(end.dan, end.rank);
        currFace.ShowRank(YuanyangData.GetTT(end.dan + 1)?.id ?? end.dan, end.rank == 1 ? 1 : end.rank - 1);
        SetVisible(true);
    }

    private void RateCall(float rate)
    {
        if (!Object.IsDestroyed) Find("bar").Rect!.Width = rate * totalW;
    }

    /// <summary>Another dan is celebrated, up or down, and in diamond another rank.</summary>
    private static void Done(down.TiantiDareEnd end)
    {
        if (YuanyangData.GetTT(end.dan) is null) return;
        var lastDan = YuanyangData.GetTTByPoint(end.point - end.addPoint)?.id ?? end.dan;
        var isDiamond = end.dan == TiantiRankFace.Diamond;
        if (lastDan != end.dan || isDiamond && end.oldRank != end.rank) Proxies.ani.ShowRankUP(end.dan, end.oldRank, isDiamond ? end.rank : 0);
    }
}

/// <summary>Counts from the old points to the new, and tells how far into its dan each step lies. It runs on when the window is closed.</summary>
public sealed class TiantiDareEndExpLoop(int currPoint, int addPoint, Action<float> rateCall, Action done)
{
    private const float Seconds = 1;

    private readonly Tween tween = Tween.Start(null, Seconds, t =>
    {
        var value = float.Lerp(currPoint - addPoint, currPoint, t);
        if (YuanyangData.ttPoint.FirstOrDefault(dan => dan.point[0] <= value && value <= dan.point[1])?.point is [var lowest, var highest])
            rateCall((value - lowest) / Math.Max(1, highest - lowest));
    }).Then(done);

    public void Stop() => tween.Stop();
}
