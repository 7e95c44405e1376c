namespace Client.mainui.buttons;

/// <summary>
/// A button that opens a module. It is there from the start, or appears when the guide has spoken its line or the player has
/// reached its level, and then stays until the log-out.
/// </summary>
public class MainBtnItem : UIItem
{
    private const string Medal = "kit/button-medal";

    /// <summary>Null: the table has no such button, and it stays hidden.</summary>
    public Param.Btn? btnData { get; }

    public MainBtnItem(SceneObject element, int btnId) : base(element)
    {
        btnData = DialogData.GetBtn(btnId);
        var button = element.Get<Button>()!;
        // The caption can be tapped too, but only the medal lights up.
        button.Face = GetChild<Image>("Image");
        button.Look = new ControlLook(Pictures.Find(Medal + "-hover"), Pictures.Find(Medal + "-pressed"), null);
        button.Clicked = ClickHandler;
        Reset();
    }

    protected bool HasLevel => Proxies.player.vo.roleLevel >= btnData?.level;

    public void Reset() => SetActive(btnData?.dialog == 0);

    public void Show(List<int> usedDialogList)
    {
        if (!transform.Active && btnData is not null) SetActive(usedDialogList.Contains(btnData.dialog));
    }

    public virtual void RefreshLv()
    {
        if (!transform.Active) SetActive(HasLevel);
    }

    public virtual void ClickHandler()
    {
        if (btnData is null) return;
        Proxies.sound.ShowSound(SoundType.m12);
        Proxies.menu.GuildBtn(btnData.btn, -1, -1);
    }
}
