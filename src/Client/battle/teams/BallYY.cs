using System.Numerics;
using Client.battle.ships;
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
        ball.Scale = new Vector3(danScale);
        ball.Active = false;
    }

    public bool isMiss { get; }

    /// <summary>From a muzzle of a ship, with the flash pointing the way that it sails.</summary>
    /// <param name="pos">On the ship's picture.</param>
    public void SetFireData(Vector3 pos, FightYYShipFace face, Vector3 end)
    {
        SetFireData(face.ToWorld(pos), end);
        beginParticle.Object.Scale *= new Vector3(face.ahead, 1, 1);
    }

    /// <summary>From anywhere in the world.</summary>
    public void SetFireData(Vector3 pos, Vector3 end)
    {
        ball.Position = beginParticle.Object.Position = pos;
        beginParticle.Object.Scale = new Vector3(FlashScale);
        endParticle.Object.Position = end;
        if (!isMiss) return;
        // It falls into the water among the ships: those before it hide it.
        foreach (var water in endParticle.Object.GetBelow<Sprite>()) (water.Layer, water.Order) = (FightShipFace.Layer, (int)(-end.Y * 100));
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
