using Client.battle.hud;

namespace Client.battle.teams;

/// <summary>What lies over a team battle: who fights, how each team fares, the round and its skills, and the way to its end.</summary>
[Patchable]
public sealed class FightYYUI : UIItem
{
    private readonly FightHeadUI headUI1, headUI2;
    private readonly FightYYHeadUI yyUI1, yyUI2;
    private readonly FightYYKungfuUI kungfuUI1, kungfuUI2;
    private readonly Text roundTxt;
    private readonly XButton endBtn;
    private readonly Action endCall;
    private int leftId;

    public FightYYUI(Action endCall) : base(MonoWapper.GetView("Prefabs/module/fightYYUI", Core.uiCanvas.gameObject))
    {
        this.endCall = endCall;
        headUI1 = FightHeadUI.Of(this, 1);
        headUI2 = FightHeadUI.Of(this, 2);
        yyUI1 = List("left", "loseTxt1", "kit/bar-green");
        yyUI2 = List("right", "loseTxt2", "kit/bar-red");
        kungfuUI1 = new(Find("kungfu1")!);
        kungfuUI2 = new(Find("kungfu2")!);
        roundTxt = GetChild<Text>("round/txt")!;
        // It counts up, while a ship battle counts down.
        Write("round/t0", C.c("第"));
        Write("round/t1", C.c("回合", "count up"));
        endBtn = new XButton(Find("endBtn")!, null, ClickEnd);
    }

    private FightYYHeadUI List(string side, string loss, string bar) =>
        new([.. Enumerable.Range(0, Formation.Slots).Select(i => new FightYYUIItem(Find(side + i)!, bar))], Find(loss)!);

    public void Active()
    {
        SetActive(true);
        transform.ToBack();
        roundTxt.Value = "";
    }

    public void Show(bool isQuick, down.Fighter fighter1, down.Fighter fighter2)
    {
        leftId = fighter1.id;
        endBtn.SetActive(isQuick);
        headUI1.Show(fighter1);
        headUI2.Show(fighter2);
        yyUI1.Show(fighter1);
        yyUI2.Show(fighter2);
    }

    public void ShowRound(int round) => roundTxt.Value = Txt.Format("{0}", round);

    public void ShowKungfu(List<down.Battle> battles)
    {
        var acts = battles.SelectMany(static battle => battle.actionlist).ToLookup(act => act.id == leftId);
        kungfuUI1.Show([.. acts[true].SelectMany(static act => act.kungfu)]);
        kungfuUI2.Show([.. acts[false].SelectMany(static act => act.kungfu)]);
    }

    public void ShowCurrLife(List<down.Battle> battles)
    {
        foreach (var pker in Pkers(battles)) ListOf(pker).UpdateLife(pker);
        yyUI1.ShowCurrLife();
        yyUI2.ShowCurrLife();
    }

    /// <summary>The bars follow.</summary>
    public void Update(List<down.Battle> battles)
    {
        foreach (var pker in Pkers(battles)) ListOf(pker).Update(pker);
    }

    public void Disable()
    {
        yyUI1.Disable();
        yyUI2.Disable();
        kungfuUI1.Close();
        kungfuUI2.Close();
        SetActive(false);
    }

    public void Dispose() => transform.Destroy();

    private void ClickEnd() => endCall();

    private FightYYHeadUI ListOf(down.Battle.Pker pker) => pker.id == leftId ? yyUI1 : yyUI2;

    private static IEnumerable<down.Battle.Pker> Pkers(List<down.Battle> battles) =>
        battles.SelectMany(static battle => new[] { battle.fighter1, battle.fighter2 }).OfType<down.Battle.Pker>();
}
