namespace Engine.Desktop;

/// <summary>This machine can't open the game's window. The message is for the player.</summary>
public sealed class NoWindowException(string message, Exception? inner = null) : Exception(message, inner);
