namespace Client.mainui.news;

/// <summary>A box that folds away, on the layout "mainGuide". Its buttons are named after the state in which they show.</summary>
public sealed class MainGuideUI : UIItem
{
    public MainGuideUI(SceneObject element) : base(element)
    {
        GetChild<Button>("open")!.Clicked = () => Expand(false);
        GetChild<Button>("close")!.Clicked = () => Expand(true);
        Expand(false);
    }

    public void Expand(bool bl)
    {
        Find("body")!.Active = bl;
        Find("open")!.Active = bl;
        Find("close")!.Active = !bl;
    }
}
