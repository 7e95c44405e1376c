namespace Client.boot.guide;

/// <summary>The layer of the guide's dialogs.</summary>
public sealed class DialogCore : MonoWapper
{
    public bool IsDialogCanTouch() => !Object.Active;
}
