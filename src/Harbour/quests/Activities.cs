namespace Harbour.quests;

/// <summary>Activities for a limited time. None is on yet; clients wait for both lists before they let a player in.</summary>
public sealed class Activities : IRoom
{
    public down.TimedActUI TimedActUI(Captain captain, up.TimedActUI ask) => new();

    public down.NewbieActUI NewbieActUI(Captain captain, up.NewbieActUI ask) => new();
}
