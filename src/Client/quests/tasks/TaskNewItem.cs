namespace Client.quests.tasks;

/// <summary>A bounty's poster: whom or what, and for how much.</summary>
public sealed class TaskNewItem(SceneObject card) : UIItem(card)
{
    public void Show(Param.Task data, string text)
    {
        GetChild<Image>("face")!.Picture = Proxies.res.GetRes(data.resid);
        Write("introTxt", text);
        Write("bonusTxt", data.money > 0 ? Txt.Format("${0}", data.money) : Txt.Format("G{0}", data.feiqian));
    }
}
