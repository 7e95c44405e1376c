using System.Numerics;
using Client.battle.playback;
using Client.battle.ships;

namespace Client.battle.shots;

/// <summary>One shot of a volley, from the flash of its muzzle to its impact.</summary>
public sealed class Ball(Vector3 muzzle, int i, int len, int effect, FightShip atkShip, FightShip defShip) : EventDispatcher
{
    public const float duration = 1.3f, fireDelay = .1f;

    private const float danScale = .3f, FlashScale = .62f;
    private const float Uphill = 1.2f, Downhill = 3;   // how high it arcs

    private readonly HitParticle endObj = new(effect, i, len, defShip);
    private readonly Trails trails = FightPool.Trails;
    private SceneObject? ball;   // null: it isn't in the air
    private Vector3 pos, endPos;

    /// <summary>From 0 at the muzzle to 1.</summary>
    public float flown { get; private set; }

    public Vector3 PlaceAt(float t) => Vector3.Lerp(pos, endPos, t) + new Vector3(0, (endPos.Y > pos.Y ? Uphill : Downhill) * 4 * t * (1 - t), 0);

    public void Begin()
    {
        var flash = FightPool.Play(FightEftName.FIRE, atkShip.face.transform, muzzle, FlashScale);
        flash.Scale *= new Vector3(atkShip.face.ahead, 1, 1);
        (pos, endPos) = (flash.WorldPosition, endObj.WorldPosition);

        var shot = ball = FightPool.Play(FightEftName.BALL, null, pos, atkShip.Object.Scale.X * danScale);
        shot.ScaleTo(defShip.Object.Scale.X * danScale, duration);
        Tween.Start(shot, duration, t =>
        {
            flown = t;
            shot.Position = PlaceAt(t);
        }).Ease(Easing.Linear).Then(End);
        trails.Follow(this);
        Proxies.sound.ShowSound(SoundType.m5);
    }

    private void End()
    {
        Clear();
        endObj.Show();
        if (i == 0) DispatchEvent(FighEffectEvent.Fire_Begin);
        DispatchEvent(FighEffectEvent.Fire_Hit);
        if (i == len - 1) DispatchEvent(FighEffectEvent.Fire_Done);
    }

    public void Clear()
    {
        if (ball is null) return;
        trails.Forget(this);
        ball.Active = false;
        ball = null;
    }
}
