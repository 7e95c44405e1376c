using Client.battle.ships;
using Client.battle.shots;

namespace Client.battle.playback;

/// <summary>Stages one act: the target gets ready, then the attacker, and then the volley flies.</summary>
public sealed class FightEffect(List<FightShip> ship1List, List<FightShip> ship2List, Action roundDoneFunc, Delay delay)
{
    private down.Act act = null!;
    private FightShip? atkShip, defShip;   // null: no act has been staged in this battle
    private List<(FightShip Ship, int Damage)> scatterShipList = [];
    private FightAtk? atk;

    /// <summary>What acts call the near side. Every other id means the far one.</summary>
    public int nearId;

    /// <returns>False: it names a ship that isn't there, and nothing happens.</returns>
    public bool ShowAct(down.Act act)
    {
        var (attackers, targets) = act.id == nearId ? (ship1List, ship2List) : (ship2List, ship1List);
        if (Find(attackers, act.shipid) is not { } attacker || Find(targets, act.objShipid) is not { } target) return false;
        this.act = act;
        (atkShip, defShip) = (attacker, target);
        scatterShipList = [];
        attacker.data!.life = act.life;
        target.data!.life = act.objLife;
        foreach (var splash in act.scatter)
        {
            if (Find(targets, splash.shipid) is not { } beside) continue;
            beside.data!.life = splash.life;
            scatterShipList.Add((beside, splash.damage));
        }
        target.AddEventListener(FighEffectEvent.Suffer_Ready, AtkReady);
        target.ReadySuffer(act.objKungfu);
        return true;
    }

    private static FightShip? Find(List<FightShip> row, int shipid)
    {
        var found = row.Find(slot => slot.data?.shipid == shipid);
        if (found is null) Log.C($"The account names the ship {shipid}, which isn't in the battle.");
        return found;
    }

    private void AtkReady(Event _)
    {
        defShip!.RemoveEventListener(FighEffectEvent.Suffer_Ready, AtkReady);
        atkShip!.AddEventListener(FighEffectEvent.Fire_Ready, Atk);
        atkShip.ReadyFire(act.kungfu, defShip);
    }

    private void Atk(Event _)
    {
        atkShip!.RemoveEventListener(FighEffectEvent.Fire_Ready, Atk);
        atk = new FightAtk(atkShip, defShip!, scatterShipList, delay, act);
        atk.Begin(roundDoneFunc);
    }

    public void Clear()
    {
        defShip?.RemoveEventListener(FighEffectEvent.Suffer_Ready, AtkReady);
        atkShip?.RemoveEventListener(FighEffectEvent.Fire_Ready, Atk);
        atk?.Clear();
        atk = null;
        atkShip = defShip = null;
    }
}
