namespace Client.mainui.buttons;

/// <summary>A button that needs more than its level, and goes again when that is no longer so.</summary>
public abstract class MainBtnRule(SceneObject element, int btnId) : MainBtnItem(element, btnId)
{
    protected abstract bool IsDue { get; }

    public override void RefreshLv() => SetActive(HasLevel && IsDue);
}

/// <summary>The gift for a first purchase, until it has been taken.</summary>
public sealed class MainFirstBtn(SceneObject element, int btnId) : MainBtnRule(element, btnId)
{
    public const int Claimable = 2, Claimed = 3;

    protected override bool IsDue => Proxies.player.vo.firstRecharge != Claimed;

    public override void SetActive(bool show) => base.SetActive(show && IsDue);
}

public sealed class MainBtnAccount(SceneObject element, int btnId) : MainBtnRule(element, btnId)
{
    protected override bool IsDue => Proxies.conf.accountPlat == PlatPlugins.GUEST_SIGN;
}

public sealed class MainBtnHelp(SceneObject element, int btnId) : MainBtnRule(element, btnId)
{
    protected override bool IsDue => Proxies.save.useHelp;
}

public sealed class MainBtnInvite(SceneObject element, int btnId) : MainBtnRule(element, btnId)
{
    protected override bool IsDue => PlatPlugins.OfFriends.Any(Proxies.plat.HasSign);
}

/// <summary>There while activities of its kind go on.</summary>
public abstract class MainBtnAct : MainBtnRule
{
    protected MainBtnAct(SceneObject element, int btnId) : base(element, btnId) => Proxies.player.AddEventListener(PlayerEvent.HINT_UPDATE, HintUpdate);

    private void HintUpdate(Event _) => RefreshLv();
}

public sealed class MainBtnLimit(SceneObject element, int btnId) : MainBtnAct(element, btnId)
{
    protected override bool IsDue => Proxies.act.HasLimitOpenAct();
}

public sealed class MainBtnNewBie(SceneObject element, int btnId) : MainBtnAct(element, btnId)
{
    protected override bool IsDue => Proxies.act.HasNewbieOpenAct();
}
