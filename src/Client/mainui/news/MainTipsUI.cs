namespace Client.mainui.news;

/// <summary>A hint, and the face of one of the player's captains beside it.</summary>
public sealed class MainTipsUI : UIItem
{
    public MainTipsUI(SceneObject element, Action close) : base(element) => _ = new XButton(Find("closeBtn")!, null, close);

    public void Show(string tips)
    {
        var vo = Proxies.player.vo;
        var speaker = vo.captainlist is { Count: > 0 } crew ? crew[Chance.Source.Next(crew.Count)].resid : vo.resid;
        Write("txt", tips);
        PlayerFace.Show(GetChild<Image>("face")!, speaker, vo.name);
    }

    public void Dispose() => transform.Destroy();
}
