using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>A search has ended.</summary>
public sealed class PathEvent(List<NodeO>? rPath) : Event(RESULT_PATH)
{
    public const string RESULT_PATH = "寻路完成";

    /// <summary>Every cell of the way. Null: there was no search.</summary>
    public readonly List<NodeO>? rPath = rPath;

    /// <summary>What is to be sailed. Empty: there is no way.</summary>
    public List<NodeO> path = [];
}
