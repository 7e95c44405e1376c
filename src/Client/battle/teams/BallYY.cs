using System.Numerics;
using Client.battle.shots;

namespace Client.battle.teams;

/// <summary>One shell: its flash, its flight, and its burst or splash.</summary>
public sealed class BallYY
{
    public const float duration = 1.3f;

    private const float Height = 1.1f, FlashScale = .24f, ImpactScale = .32f, danScale = .15f;

    private readonly ParticleYY beginParticle, endParticle;
    private readonly SceneObject ball;

    public BallYY(bool isMiss, SceneObject view)
    {
        this.isMiss = isMiss;
        beginParticle = ParticleYY.Load("开火远洋", view, FlashScale);
        endParticle = ParticleYY.Load(isMiss ? FightEftName.MISS_BEAT : FightEftName.NORMAL_BEATEN_YY, view, ImpactScale);
        ball = FightPool.Load("炮弹远洋", view);
        (ball.Scale, ball.Active) = (new Vector3(danScale), false);
    }

    public bool isMiss { get; }

    /// <param name="facing">Mirrors the flash for the right side.</param>
    public void SetFireData(Vector3 muzzle, Vector3 facing, Vector3 end)
    {
        ball.Position = beginParticle.Object.Position = muzzle;
        (beginParticle.Object.Scale, endParticle.Object.Position) = (facing * FlashScale, end);
    }

    public void Fire()
    {
        beginParticle.Play();
        ball.Active = true;
        ball.ThrowTo(endParticle.Object.Position, Height, duration).Ease(Easing.Linear).Then(End);
    }

    private void End()
    {
        ball.Active = false;
        endParticle.Play();
    }

    public void Reset()
    {
        ball.StopMotions();
        ball.Active = false;
        beginParticle.Reset();
        endParticle.Reset();
    }
}
