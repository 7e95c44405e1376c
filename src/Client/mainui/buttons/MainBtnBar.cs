namespace Client.mainui.buttons;

/// <summary>A bar of main buttons. It listens only while the main screen is seen, and catches up when that comes back.</summary>
public abstract class MainBtnBar(SceneObject element) : UIItem(element)
{
    public List<MainBtnItem> list { get; } = [];

    protected readonly Listening listening = new();

    public void RefreshBtns(List<int> usedDialogList) => list.ForEach(button => button.Show(usedDialogList));

    public virtual void Disabled() => listening.Stop();

    /// <summary>At the log-out: the next captain earns the buttons anew.</summary>
    public virtual void ClearData() => list.ForEach(static button => button.Reset());

    protected void RefreshLv() => list.ForEach(static button => button.RefreshLv());

    protected T Add<T>(T button) where T : MainBtnItem
    {
        list.Add(button);
        return button;
    }

    protected void AddPlain(string row, params ReadOnlySpan<(string Name, int Id)> buttons)
    {
        foreach (var (name, id) in buttons) Add(new MainBtnItem(Find($"{row}/{name}")!, id));
    }

    /// <summary>Lights the red dot of the button at that path, or puts it out.</summary>
    protected void Point(string button, bool lit) => Find(button + "/point")!.Active = lit;
}
