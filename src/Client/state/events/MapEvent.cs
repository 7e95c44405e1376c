namespace Client.state.events;

/// <summary>The sea map.</summary>
public sealed class MapEvent(string type) : Event(type)
{
    public const string GO_CITY = "go_city";
    public const string POS_CHANGE = "pos_change";
    public const string GO_POINT = "开始寻点";
    public const string STOP_MOVE = "停止移动";
    public const string UPDATE_HORIZON = "更新视野";

    /// <summary>How far the player sees, with UPDATE_HORIZON.</summary>
    public float f;
}
