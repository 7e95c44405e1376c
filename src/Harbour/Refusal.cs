namespace Harbour;

/// <summary>The harbour says no, with a status whose text the player reads.</summary>
public sealed class Refusal(ushort status) : Exception($"Refused with status {status}")
{
    public ushort Status => status;
}
