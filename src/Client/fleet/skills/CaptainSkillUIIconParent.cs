namespace Client.fleet.skills;

/// <summary>Makes all that lies around a skill's icon one place to tap.</summary>
public sealed class CaptainSkillUIIconParent : UIItem
{
    private readonly Action clikHandler;

    public CaptainSkillUIIconParent(SceneObject node, Action clikHandler) : base(node)
    {
        this.clikHandler = clikHandler;
        UseClick();
    }

    public override void OnClickHandler() => clikHandler();
}
