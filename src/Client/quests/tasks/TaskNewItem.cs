namespace Client.quests.tasks;

/// <summary>A bounty's poster: whom or what, and for how much.</summary>
public sealed class TaskNewItem(SceneObject card) : UIItem(card)
{
    /// <summary>On its own, the poster bears the bounty's name: some texts only make sense with it.</summary>
    public void Announce(Param.Task data, string text)
    {
        Show(data, text);
        Find("headTxt")!.Active = false;
        Find("nameTxt")!.Active = true;
        Write("nameTxt", data.name);
    }

    public void Show(Param.Task data, string text)
    {
        GetChild<Image>("face")!.Picture = Proxies.res.GetRes(data.resid);
        Write("introTxt", text);
        Write("bonusTxt", data.money > 0 ? Txt.Format("${0}", data.money) : Txt.Format("G{0}", data.feiqian));
    }
}
