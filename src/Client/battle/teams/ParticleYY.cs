using System.Numerics;
using Client.battle.shots;
using Engine.effects;

namespace Client.battle.teams;

/// <summary>An effect that is played again and again, and hides in between.</summary>
public sealed class ParticleYY : Behaviour
{
    public static ParticleYY Load(string name, SceneObject parent, float scale)
    {
        var effect = FightPool.Load(name, parent);
        effect.Active = false;
        effect.Scale = new Vector3(scale);
        var player = effect.Add<ParticleYY>();
        effect.Get<Effect>()!.Ended += player.Reset;
        return player;
    }

    /// <summary>From its beginning.</summary>
    public void Play()
    {
        Reset();
        Object.Active = true;
    }

    public void Reset() => Object.Active = false;
}
