using Client.battle.shots;

namespace Client.battle.hud;

/// <summary>A ship's life. It is seen while it changes.</summary>
public sealed class FightLifeUI : UIItem
{
    private const float Moving = 1.2f;
    private const float PerUnit = 60;   // its length for each unit of the ship's

    private readonly Bar bar;

    public FightLifeUI(SceneObject slot, bool isNear) : base(FightPool.Load("fightLife", slot))
    {
        transform.Name = "UI";
        bar = GetChild<Bar>("canvas/bg")!;
        GetChild<Image>("canvas/bg/fill")!.Picture = Pictures.Get(isNear ? "kit/bar-green" : "kit/bar-red");
    }

    public void SetLife(float width, int life, int lifemax)
    {
        bar.Object.Rect!.Width = width * PerUnit;
        bar.Value = Share(life, lifemax);
    }

    public void SetProgress(int life, int lifemax)
    {
        var (from, to) = (bar.Value, Share(life, lifemax));
        transform.StopMotions();
        SetActive(true);
        Tween.Start(transform, Moving, t => bar.Value = float.Lerp(from, to, t)).Ease(Easing.OutCubic).Then(Clear);
    }

    public void Clear()
    {
        transform.StopMotions();
        SetActive(false);
    }

    private static float Share(int life, int lifemax) => lifemax > 0 ? Math.Clamp((float)life / lifemax, 0, 1) : 0;
}
