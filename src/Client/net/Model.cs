namespace Client.net;

/// <summary>What state managers and features' models are made of: they tell their views, and ask the server.</summary>
public class Model : EventDispatcher
{
    /// <summary>The one connection manager, set when the core starts.</summary>
    public static Connection conn = null!;
}
