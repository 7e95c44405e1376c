namespace Harbour.state;

/// <summary>The two camps of Europe, numbered as on the wire.</summary>
public static class Camps
{
    public const int North = 1;
    public const int West = 2;

    /// <summary>Where a camp's captains begin, and where they find themselves when they can't stay where they were.</summary>
    public static int HomePort(int camp) => camp == North ? 2 : 13;    // Bremen, London
}
