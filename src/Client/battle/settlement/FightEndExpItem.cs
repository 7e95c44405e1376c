namespace Client.battle.settlement;

/// <summary>One captain, and what the battle has taught them.</summary>
public sealed class FightEndExpItem(SceneObject texts, SceneObject bg, SceneObject frame, SceneObject faceGroup) : UIItem(texts)
{
    private readonly Icon icon = new(frame, 112, 112, faceGroup: faceGroup);

    public void Show(down.CaptainInfo old, int addExp, bool upgradeLimited)
    {
        icon.ShowData(old);
        Write("name", ProtobufUtils.GetName(old, html: true));
        Write("exp", upgradeLimited ? C.c("等级达到上限") : Txt.Format(C.c("经验+{0}"), addExp));
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        bg.Active = show;
        icon.SetActive(show);
    }
}
