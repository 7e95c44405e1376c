namespace Protocol;

/// <summary>Whoever logs in last plays a captain. What client and server say about that beside the messages.</summary>
public static class Takeover
{
    /// <summary>In this header of the handshake a program tells its name, the same on all its links.</summary>
    public const string Header = "Program";

    /// <summary>With this one it says that it has lost an earlier link, and goes on with what it knew.</summary>
    public const string BackHeader = "Is-Back";

    /// <summary>With it the server closes the links of a program whose captain another one has taken over.</summary>
    public const int CloseStatus = 4001;
}
