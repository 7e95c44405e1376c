using System.Numerics;
using Client.battle.ships;

namespace Client.battle.teams;

/// <summary>A ship's picture among fifty: it goes down as in any battle, with an effect that it keeps for the next time.</summary>
public sealed class FightYYShipFace(FightShipFace picture)
{
    private const float particleSacle = .8f;

    private ParticleYY? dieParticle;   // null: it has never sunk

    public bool Is(int type, bool isLeft) => picture.id == type && picture.isNear == isLeft;

    public void Show(SceneObject slot, int order)
    {
        picture.Show(slot, order, static _ => { });
        picture.ShowLife(1, 1);
    }

    /// <summary>In the world. A type without muzzles fires from its middle.</summary>
    public Vector3 Muzzle(int shell)
    {
        var point = picture.firePos is { Count: > 0 } muzzles ? muzzles[shell % muzzles.Count] : picture.eftPos;
        return new(picture.transform.ToWorld(point.AsVector2()), 0);
    }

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
