using Engine.effects;

namespace Client.mainui.news;

/// <summary>A trader's name and gain, rising beside the ticker. When it has faded it is handed back for the next one.</summary>
public sealed class PlayerAni(Action<PlayerAni> returnAct) : Behaviour
{
    private bool isShow;

    public void Show(down.CampProfitToast data)
    {
        Object.Write("roleTxt", Markup.Plain(data.rolename));
        Object.Write("introTxt", Txt.Format(C.c("{0}+{1}"), CampType.GetCampName(data.campid), data.profit));
        Object.ToFront();
        Object.Active = isShow = true;
    }

    protected override void OnAwake() => Object.Get<Effect>()!.Ended += () => Object.Active = false;

    // Also when the whole screen gives way: the news would be old when it comes back.
    protected override void OnDisabled()
    {
        if (!isShow) return;
        Object.Active = isShow = false;
        returnAct(this);
    }
}
