using System.Numerics;
using Client.battle.ships;

namespace Client.battle.shots;

/// <summary>Where a shot ends. The shots of a volley walk along the target from left to right; a miss falls into the water beside it.</summary>
public sealed class HitParticle
{
    private readonly FightShip defShip;
    private readonly string particle, soundType;
    private readonly Vector3 position;
    private readonly float scale;

    public HitParticle(int effect, int idx, int len, FightShip defShip)
    {
        this.defShip = defShip;
        (particle, soundType, scale) = effect switch
        {
            ShotEffect.Hit => (FightEftName.NORMAL_BEATEN, SoundType.m1, .72f),
            ShotEffect.Critical => (FightEftName.CRIT_BEATEN, SoundType.m2, .72f),
            _ => (FightEftName.MISS_BEAT, SoundType.m11, .7f),
        };
        var middle = defShip.face.sufferPos;
        var area = defShip.face.sufferSize;
        var x = middle.X + area.X * (XMath.GetRandom(idx, idx + 1f) / len - .5f);
        position = IsSplash
            ? new Vector3(x + defShip.face.ahead * area.X * .45f, area.Y * XMath.GetRandom(-.8f, .6f) * .8f, 0)
            : new Vector3(x, middle.Y + area.Y * XMath.GetRandom(-.5f, .5f), 0);
    }

    public Vector3 WorldPosition => new(defShip.Object.ToWorld(new Vector2(position.X, position.Y)), 0);

    private bool IsSplash => particle == FightEftName.MISS_BEAT;

    public void Show()
    {
        var shown = FightPool.Play(particle, defShip.Object, position, scale);
        Proxies.sound.ShowSound(soundType);
        if (!IsSplash) return;
        foreach (var water in shown.GetBelow<Sprite>())
        {
            water.Layer = FightShipFace.Layer;
            water.Order = defShip.order + (position.Y > 0 ? -1 : 1);
        }
    }
}
