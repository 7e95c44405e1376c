using Client.battle.shots;

namespace Client.battle.hud;

/// <summary>The name of the captain whose ship fires.</summary>
public sealed class FightCaptainUI(SceneObject slot) : UIItem(FightPool.Load(FightEftName.CAPTAIN_UI, slot))
{
    private bool hasCaptain;

    public void SetCaptain(down.CaptainInfo? captain)
    {
        hasCaptain = captain is not null;
        if (captain is not null) Write("canvas/txt", DisStyle.GetQualityName(ProtobufUtils.GetName(captain, html: false), captain.quality));
    }

    public void Show() => SetActive(hasCaptain);
    public void Close() => SetActive(false);
}
