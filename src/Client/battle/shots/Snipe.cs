using System.Numerics;
using Client.battle.ships;

namespace Client.battle.shots;

/// <summary>The sign of a skill that picks its target: it flies there, and blinks.</summary>
public static class Snipe
{
    private const float Flight = 1.2f, Blink = .5f;
    private const int Blinks = 3;

    public static void ShowAni(string res, FightShip atkShip, FightShip defShip)
    {
        var sign = FightPool.Play(res, null, Middle(atkShip), 1);
        var mark = sign.Find("1")!.GetOrAdd<FadeGroup>();
        mark.Opacity = 1;
        sign.ScaleTo(.5f, Flight);
        sign.MoveTo(Middle(defShip), Flight).Then(() =>
            Tween.Start(sign, Blink, t => mark.Opacity = 1 - t).Ease(Easing.In).Repeat(Blinks).Then(() => sign.Active = false));
    }

    private static Vector3 Middle(FightShip ship) => new(ship.Object.ToWorld(new Vector2(ship.face.eftPos.X, ship.face.eftPos.Y)), 0);
}
