using System.Numerics;
using Client.battle.ships;

namespace Client.battle.teams;

/// <summary>A ship's picture among fifty: it goes down as in any battle, with an effect that it keeps for the next time.</summary>
public sealed class FightYYShipFace(FightShipFace picture)
{
    private const float particleSacle = .8f;

    private ParticleYY? dieParticle;   // null: it has never sunk

    /// <summary>1: its bow points to the right; -1: to the left.</summary>
    public int ahead => picture.ahead;

    public bool Is(int type, bool isLeft) => picture.id == type && picture.isNear == isLeft;

    public void Show(SceneObject slot, int order)
    {
        picture.Show(slot, order, static _ => { });
        picture.ShowLife(1, 1);
    }

    /// <summary>On the picture. A type without muzzles fires from its middle.</summary>
    public Vector3 Muzzle(int shell) => picture.firePos is { Count: > 0 } muzzles ? muzzles[shell % muzzles.Count] : picture.eftPos;

    public Vector3 ToWorld(Vector3 point) => new(picture.transform.ToWorld(point.AsVector2()), 0);

    /// <summary>The jolt of a hit.</summary>
    public void HitAct() => picture.HitAct();

    public void DieAct()
    {
        dieParticle ??= ParticleYY.Load("被打挂了远洋", picture.transform, particleSacle);
        dieParticle.Object.Position = picture.eftPos;
        dieParticle.Play();
        picture.DieAct();
    }

    public void Reset()
    {
        dieParticle?.Reset();
        picture.Reset();
    }
}
