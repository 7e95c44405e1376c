namespace Harbour;

/// <summary>The harbour says no, with a status whose text the player reads.</summary>
/// <param name="body">The few refusals whose text has gaps bring the answer that fills them.</param>
public sealed class Refusal(ushort status, object? body = null) : Exception($"Refused with status {status}")
{
    public ushort Status => status;
    public object? Body => body;
}
