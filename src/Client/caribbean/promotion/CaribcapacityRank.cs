namespace Client.caribbean.promotion;

/// <summary>The race for a true legend: who has most of its cards.</summary>
public sealed class CaribcapacityRank : Panel
{
    public static void Show(int upid) => InitPanel<CaribcapacityRank>("carib/caribcapacityRank", LayerDistance.Lv2).upid = upid;

    private CaribcapacityRankModel pm;
    private int upid;
    private CaribcapacityRankItem[] itemList;

    protected override void InitFace()
    {
        pm = new CaribcapacityRankModel(this, ProgressDone);
        itemList = [.. Find("items").Children.Select(static row => new CaribcapacityRankItem(row))];
    }

    protected override void OnLive() => pm.UpCapacityProgress(upid);

    private void ProgressDone(down.UpCapacityProgress data)
    {
        foreach (var (i, row) in itemList.Index()) row.Show(data.ranklist.ElementAtOrDefault(i));
        SetVisible(true);
    }
}

public sealed class CaribcapacityRankItem(SceneObject node) : UIItem(node)
{
    /// <param name="racer">Null: the row is hidden.</param>
    public void Show(down.UpCapacityProgress.RankInfo? racer)
    {
        SetActive(racer is not null);
        if (racer is null) return;
        RankMark.In(transform).Show(racer.rank);
        PlayerFace.ShowFlag(transform, racer.rolename);
        Write("nameTxt", DisStyle.GetRoleName(racer.rolename));
        Write("progressTxt", Txt.Format("{0}%", racer.progress));
        GetChild<Bar>("bar")!.Value = racer.progress / 100f;
    }
}

public sealed class CaribcapacityRankModel(Panel window, Action<down.UpCapacityProgress> done) : WindowModel(window)
{
    public void UpCapacityProgress(int upid) => Ask(new up.UpCapacityProgress { upId = upid }, done);
}
