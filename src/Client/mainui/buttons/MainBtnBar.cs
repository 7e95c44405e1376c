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

    /// <summary>The layout's buttons there, by their numbers. Those with a rule of their own are added before.</summary>
    protected void AddPlain(string row)
    {
        foreach (var button in Find(row)!.Children)
            if (button.Get<DialogBtn>() is { } mark && list.All(added => added.transform != button)) Add(new MainBtnItem(button, mark.btnId));
    }

    /// <summary>Lights the red dot of the button at that path, or puts it out.</summary>
    protected void Point(string button, bool lit) => Find(button + "/point")!.Active = lit;
}
