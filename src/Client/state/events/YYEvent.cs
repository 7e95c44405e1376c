namespace Client.state.events;

/// <summary>Told by the Caribbean manager.</summary>
public static class YYEvent
{
    public const string YY_OPEN_UPDATE = "远洋开放关闭";
}
