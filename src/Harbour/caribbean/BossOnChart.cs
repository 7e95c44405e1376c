namespace Harbour.caribbean;

/// <summary>What the Caribbean's chart asks when it is opened.</summary>
public sealed class BossOnChart : IRoom
{
    /// <summary>Cell 0, 0: no boss is at sea.</summary>
    public down.MiniMapUI MiniMapUI(Captain captain, up.MiniMapUI ask) => new() { act4Boss = new() };
}
