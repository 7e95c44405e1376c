namespace Client.state.events;

/// <summary>The guide dialogs, told by their manager.</summary>
public static class DialogEvent
{
    public const string SHOW_DIALOG_SET = "显示台词组";
    public const string SHOW_DIALOG = "显示台词";
}
