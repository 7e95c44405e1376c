namespace Client.mainui.chat;

/// <summary>The chooser of the channel to speak on. A tap beside it closes it and reaches nothing else.</summary>
public sealed class ChatBodyComboUI : UIItem
{
    private readonly SceneObject blocker;
    private readonly XButton[] btnList;
    private readonly Action<Channel> chooseAction;

    public ChatBodyComboUI(SceneObject view, SceneObject blocker, Action<Channel> choose) : base(view)
    {
        (this.blocker, chooseAction) = (blocker, choose);
        blocker.Get<Button>()!.Clicked = Close;
        btnList = [.. view.Children.Select(static child => new XButton(child))];
        Close();
    }

    public void UpdateChannels(Channel[] channels)
    {
        foreach (var (i, btn) in btnList.Index()) btn.SetActive(i < channels.Length);
        foreach (var (btn, channel) in btnList.Zip(channels))
        {
            btn.SetLabel(channel.Colored(channel.label));
            btn.SetAction(() => ClickBtn(channel));
        }
    }

    public void Show() => transform.Active = blocker.Active = true;
    public void Close() => transform.Active = blocker.Active = false;

    private void ClickBtn(Channel channel)
    {
        chooseAction(channel);
        Close();
    }
}
