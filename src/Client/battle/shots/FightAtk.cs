using Client.battle.playback;
using Client.battle.ships;

namespace Client.battle.shots;

/// <summary>The volley of one act: a shot from each muzzle, and after the last one what it has done.</summary>
public sealed class FightAtk(FightShip atkShip, FightShip defShip, List<(FightShip Ship, int Damage)> scatterShipList, Delay delay, down.Act act)
{
    private const float Settle = .5f, LongSettle = 1;

    private readonly List<Ball> ballList = [];
    private Action doneFunc = null!;

    public void Begin(Action done)
    {
        doneFunc = done;
        atkShip.face.FireAct();
        defShip.ShowDefSkill();
        var firePos = atkShip.face.firePos;
        if (firePos.Count == 0)
        {
            Log.C($"Ships of the type {atkShip.face.id} have no muzzle.");
            FireDone(null);
        }
        foreach (var (i, muzzle) in firePos.Index())
        {
            var ball = new Ball(muzzle, i, firePos.Count, act.effect, atkShip, defShip);
            ball.AddEventListener(FighEffectEvent.Fire_Begin, FireBegin);
            ball.AddEventListener(FighEffectEvent.Fire_Hit, FireBit);
            ball.AddEventListener(FighEffectEvent.Fire_Done, FireDone);
            ballList.Add(ball);
            delay.SetTimeOut(ball.Begin, Ball.fireDelay * i);
        }
    }

    private void FireBegin(Event _) => defShip.FirstSuffer();

    private void FireBit(Event _)
    {
        if (act.effect != ShotEffect.Miss) defShip.face.HitAct();
    }

    private void FireDone(Event? _)
    {
        var heals = act.restoreLife > 0;
        var sinks = false;
        if (heals) atkShip.ShowRemedy(act.restoreLife);
        atkShip.FireDone();
        defShip.EndSuffer();
        foreach (var (ship, damage) in scatterShipList.Prepend((defShip, act.damage)))
        {
            ship.ShowDamage(damage, act.effect);
            if (ship.data!.life > 0) continue;
            ship.DieAct();
            sinks = true;
        }
        delay.SetTimeOut(doneFunc, heals || sinks ? LongSettle : Settle);
    }

    public void Clear()
    {
        foreach (var ball in ballList) ball.Clear();
        ballList.Clear();
    }
}
