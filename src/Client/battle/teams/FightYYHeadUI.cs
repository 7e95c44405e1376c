namespace Client.battle.teams;

/// <summary>The teams of one side, and how much life it has lost in a round.</summary>
[Patchable]
public sealed class FightYYHeadUI(List<FightYYUIItem> list, SceneObject loss)
{
    private long life;

    public void Show(down.Fighter fighter)
    {
        foreach (var (i, row) in list.Index()) row.ShowData(TeamLook.In(fighter.masterList2, fighter.helperlist, i));
        life = GetLife();
        Log.C(fighter.name + "ALL life:" + life);
    }

    public long GetLife() => list.Sum(static row => row.life);

    public void UpdateLife(down.Battle.Pker pker) => RowOf(pker)?.life = pker.life;

    public void Update(down.Battle.Pker pker) => RowOf(pker)?.UpdateLife();

    public void ShowCurrLife()
    {
        var left = GetLife();
        loss.Active = false;   // it springs up anew
        loss.Write("ani", life - left);
        loss.Find("ani")!.Active = life > left;
        loss.Find("unharmed")!.Active = life <= left;
        life = left;
        loss.Active = true;
    }

    public void Disable() => loss.Active = false;

    private FightYYUIItem? RowOf(down.Battle.Pker pker) => list.Find(row => row.data?.id == pker.helperid);
}

/// <summary>A team's plate: face, name and life.</summary>
public sealed class FightYYUIItem : UIItem
{
    private const float Falling = .5f;

    private readonly Icon face;
    private readonly Bar hp;

    public FightYYUIItem(SceneObject node, string bar) : base(node)
    {
        face = TeamLook.Framed(Find("face")!);
        hp = GetChild<Bar>("hp")!;
        GetChild<Image>("hp/fill")!.Picture = Pictures.Get(bar);
    }

    /// <summary>Null: the plate is hidden.</summary>
    public down.YuanyangTeam? data { get; private set; }

    public long life { get; set; }

    public void ShowData(down.YuanyangTeam? team)
    {
        transform.StopMotions();
        data = team;
        life = team?.shiplist.Sum(static ship => (long)ship.life) ?? 0;
        SetActive(team is not null);
        if (team is null) return;
        GetChild<Text>("nameTxt")!.ShowName(TeamLook.LinesOf(team));
        face.ShowTeam(team);
        face.SetGray(team.life == 0);
        hp.Value = Share(team.life);
    }

    public void UpdateLife()
    {
        var (from, to) = (hp.Value, Share(life));
        Tween.Start(transform, Falling, t => hp.Value = float.Lerp(from, to, t));
        face.SetGray(life == 0);
    }

    private float Share(long left) => data is { lifemax: > 0 } ? Math.Clamp((float)left / data.lifemax, 0, 1) : 0;
}
