namespace Client.boot;

/// <summary>Holds what the operator has mended since this client was built. Patches come in a later round.</summary>
public sealed class HotFixProxy;
