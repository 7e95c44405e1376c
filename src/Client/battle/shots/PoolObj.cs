using Engine.effects;

namespace Client.battle.shots;

/// <summary>Goes back to the pool when it is hidden: by whoever showed it, with the view, or at the end of its own effect.</summary>
public sealed class PoolObj(string key) : Behaviour
{
    private bool isLent;

    /// <summary>The layout that it was made from.</summary>
    public string key { get; } = key;

    internal PoolObj Lend()
    {
        isLent = true;
        return this;
    }

    protected override void OnAwake()
    {
        if (Object.Get<Effect>() is { } effect) effect.Ended += () => Object.Active = false;
    }

    protected override void OnDisabled()
    {
        if (!isLent) return;
        isLent = false;
        Object.StopMotions();
        Object.Active = false;
        FightPool.ReturnObj(this);
    }
}
