using messages.down;

namespace Harbour.battle.rules;

/// <summary>One round between two squadrons, shot by shot. The damage stays with their ships.</summary>
public sealed class Gunnery(Squadron one, Squadron other, int round, Random dice)
{
    private const int Misses = 8, MostMisses = 40, Criticals = 10;   // in a hundred
    private const double CriticalDamage = 2;
    private const double GuardsShare = .5;    // of what it keeps from a friend: it meets the shot bow on

    private static readonly SkillType[] Attacks =
    [
        SkillType.Broadside, SkillType.Burn, SkillType.Heal, SkillType.Magazine, SkillType.SecondGun, SkillType.Splash, SkillType.SecondTurn,
        SkillType.Snipe, SkillType.Trump,
    ];

    private readonly List<Act> acts = [];

    /// <summary>Large fleets hit harder, or their battles would take too long to watch.</summary>
    private readonly double pace = (Math.Max(one.Ships.Count, other.Ships.Count) + 3) / 5.0;

    /// <summary>Each ship afloat fires once, the quickest first.</summary>
    public List<Act> Play()
    {
        foreach (var ship in ByLot(one.Afloat.Concat(other.Afloat)).OrderByDescending(static ship => ship.Quickness))
            if (CanFire(ship)) TakeTurn(ship);
        return acts;
    }

    private void TakeTurn(Warship ship)
    {
        var foes = FoesOf(ship);
        var skill = Roll(ship, type => Attacks.Contains(type) && (type != SkillType.Heal || ship.Life < ship.FullLife));
        var extraShot = skill?.Type is SkillType.SecondGun or SkillType.SecondTurn ? skill : null;
        var (target, taunt) = skill?.Type switch
        {
            SkillType.Snipe => (foes.Afloat.MinBy(static foe => foe.Life)!, null),
            SkillType.Trump => (foes.Afloat.MaxBy(static foe => foe.Power)!, null),
            _ => FirstToRoll(foes.Afloat, SkillType.Taunt) ?? (Nearest(ship), (Skill?)null),
        };

        var riposte = Fire(ship, target, extraShot is null ? skill : null, taunt);
        if (riposte is not null) FireExtra(target, ship, riposte);
        if (extraShot is null || !CanFire(ship)) return;
        FireExtra(ship, extraShot.Type == SkillType.SecondGun && target.IsAfloat ? target : Nearest(ship), extraShot);
    }

    /// <returns>The skill with which the target fires back. Null: it doesn't.</returns>
    private Skill? Fire(Warship ship, Warship target, Skill? attack, Skill? taunt)
    {
        var strike = Aim(ship, target);
        if (strike == ShotEffect.Miss)
        {
            // What only strengthens a hit isn't named for a shot into the water.
            Tell(ship, target, strike, 0, attack?.Type is SkillType.Snipe or SkillType.Trump ? attack : null, taunt);
            return null;
        }

        var times = strike == ShotEffect.Critical ? CriticalDamage : 1;
        if (attack?.Type is SkillType.Magazine)
        {
            strike = ShotEffect.Critical;
            times = Math.Max(times, attack.Strength);
        }
        if (attack?.Type is SkillType.Broadside or SkillType.Snipe or SkillType.Trump) times *= 1 + attack.Strength;
        var blow = Blow(ship, target, times) + (attack?.Type == SkillType.Burn ? target.Life * attack.Strength : 0);

        List<(Warship Ship, double Blow)> splashed = attack?.Type == SkillType.Splash
            ? [.. FoesOf(ship).Beside(target).Select(beside => (beside, Blow(ship, beside, times * attack.Strength)))]
            : [];
        if (attack?.Type == SkillType.Splash && splashed.Count == 0) attack = null;

        var defence = taunt;
        if (taunt is null) defence = Defend(target, ref blow, splashed);
        else blow *= 1 - taunt.Strength;

        var damage = Whole(blow);
        target.Suffer(damage);
        var healed = attack?.Type == SkillType.Heal ? ship.Mend(Whole(damage * attack.Strength)) : 0;
        var riposte = defence?.Type == SkillType.Riposte ? defence : null;

        var act = Tell(ship, target, strike, damage, attack, riposte is null ? defence : null);
        act.restoreLife = healed;
        foreach (var (beside, share) in splashed)
        {
            beside.Suffer(Whole(share));
            act.scatter.Add(new Act.ScatterInfo { shipid = beside.Id, life = beside.Life, damage = Whole(share) });
        }
        return riposte;
    }

    /// <summary>The one skill of the target's side that answers a hit, and what it leaves of the blow. Null: none.</summary>
    private Skill? Defend(Warship target, ref double blow, List<(Warship Ship, double Blow)> splashed)
    {
        var isDeadly = Whole(blow) >= target.Life;
        var skill = (isDeadly ? Roll(target, static type => type == SkillType.Unsinkable) : null)
            ?? Roll(target, type => type == SkillType.Shield || !isDeadly && type is SkillType.Riposte or SkillType.Rage);

        // Only who can bear it better steps in.
        var sturdier = SideOf(target).Afloat.Where(friend => friend.Life > target.Life);
        if (skill is null && splashed.Count == 0 && FirstToRoll(sturdier, SkillType.Guard) is var (guard, guarding))
        {
            splashed.Add((guard, blow * guarding!.Strength * GuardsShare));
            skill = guarding;
        }

        if (skill?.Type is SkillType.Shield or SkillType.Guard) blow *= 1 - skill.Strength;
        if (skill?.Type is SkillType.Unsinkable) blow = Math.Max(0, target.Life - Whole(target.FullLife * skill.Strength));
        if (skill?.Type is SkillType.Rage) target.Enrage(skill.Strength);
        if (skill?.Type is SkillType.Rage or SkillType.Unsinkable) target.Skills.RemoveAll(spent => spent.Type == skill.Type);
        return skill;
    }

    /// <summary>A shot beside the ship's turn. No further skill meets it.</summary>
    private void FireExtra(Warship ship, Warship target, Skill skill)
    {
        var strike = Aim(ship, target);
        var damage = strike == ShotEffect.Miss ? 0 : Whole(Blow(ship, target, skill.Strength * (strike == ShotEffect.Critical ? CriticalDamage : 1)));
        target.Suffer(damage);
        Tell(ship, target, strike, damage, skill, null);
    }

    private int Aim(Warship ship, Warship target) =>
        dice.Next(100) < Math.Clamp(Misses + target.Dodge - ship.Accuracy, 0, MostMisses) ? ShotEffect.Miss
        : dice.Next(100) < Criticals + ship.Keenness ? ShotEffect.Critical
        : ShotEffect.Hit;

    private double Blow(Warship ship, Warship target, double times) => target.FullLife * ship.Fire(dice) / target.Hull * pace * SideOf(ship).Luck * times;

    private Act Tell(Warship ship, Warship target, int strike, int damage, Skill? attack, Skill? defence)
    {
        var act = new Act
        {
            round = round, id = SideOf(ship).Id, shipid = ship.Id, life = ship.Life, kungfu = attack is null ? [] : [attack.Id],
            objId = SideOf(target).Id, objShipid = target.Id, objLife = target.Life, objKungfu = defence is null ? [] : [defence.Id],
            effect = strike, damage = damage,
        };
        acts.Add(act);
        return act;
    }

    private Skill? Roll(Warship ship, Func<SkillType, bool> fits) => ship.Skills.Find(skill => fits(skill.Type) && dice.Next(100) < skill.Chance);

    private (Warship, Skill?)? FirstToRoll(IEnumerable<Warship> ships, SkillType wanted)
    {
        foreach (var ship in ships)
            if (Roll(ship, type => type == wanted) is { } skill) return (ship, skill);
        return null;
    }

    private Warship Nearest(Warship ship) => ByLot(FoesOf(ship).Afloat).MinBy(foe => Math.Abs(foe.Slot - ship.Slot))!;

    private Warship[] ByLot(IEnumerable<Warship> ships)
    {
        var drawn = ships.ToArray();
        dice.Shuffle(drawn);
        return drawn;
    }

    private bool CanFire(Warship ship) => ship.IsAfloat && !FoesOf(ship).IsBeaten;
    private Squadron SideOf(Warship ship) => one.Ships.Contains(ship) ? one : other;
    private Squadron FoesOf(Warship ship) => SideOf(ship) == one ? other : one;

    /// <summary>What hits at all takes at least 1.</summary>
    private static int Whole(double life) => life <= 0 ? 0 : (int)Math.Clamp(Math.Round(life), 1, int.MaxValue);
}
