namespace Harbour.battle.rules;

/// <summary>What a skill does in battle: the column type of the table kungfu. Its n is the chance, its n2 the strength, both in percent.</summary>
public enum SkillType
{
    Broadside = 1, Burn = 2, Heal = 3, Magazine = 4, SecondGun = 5, Shield = 6, Splash = 9, Taunt = 10, Riposte = 11, SecondTurn = 12,
    Snipe = 23, Trump = 24, Rage = 25, Unsinkable = 26, Guard = 27,
}

public sealed record Skill(int Id, SkillType Type, double Chance, double Strength);
