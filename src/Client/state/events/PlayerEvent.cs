namespace Client.state.events;

/// <summary>The player's state changed. At log-out CLEAR_DATA comes first, LOGOUT after it.</summary>
public sealed class PlayerEvent(string type) : Event(type)
{
    public const string MONEY_CHANGE = "MONEY_CHANGE";
    public const string SHELL_CHANGE = "SHELL_CHANGE";
    public const string STARFISH_CHANGE = "STARFISH_CHANGE";
    public const string PEARL_CHANGE = "PEARL_CHANGE";
    public const string HONOR_CHANGE = "HONOR_CHANGE";
    public const string TONGBAO_CHANGE = "TONGBAO_CHANGE";
    public const string FEIQIAN_CHANGE = "FEIQIAN_CHANGE";
    public const string GLORY_CHANGE = "GLORY_CHANGE";
    public const string LEVEL_CHANGE = "LEVEL_CHANGE";
    public const string ZONE_CHANGE = "ZONE_CHANGE";
    public const string CLEAR_DATA = "清除所有数据";
    public const string SNUM_CHANGE = "SNUM_CHANGE";
    public const string UPDATE_ASSETS = "UPDATE_ASSETS";
    public const string VIP_CHANGE = "VIP_CHANGE";
    public const string VIPTB_CHANGE = "VIPTB_CHANGE";
    public const string FIRST_RECHARGE_CHANGE = "首充状态改变";
    public const string CAMP_PROFIT_UPDATE = "贸易战更新";
    public const string DARE_AWARD_CHANGE = "排名战奖励领取";
    public const string UPDATE_SIGNAWARD = "签到更新";
    public const string HINT_UPDATE = "红点通知";
    public const string GIFT_UPDATE = "礼包更新";
    public const string ACCOUNT_UPDATE = "帐号绑定通知";
    public const string FULI_CHANGED = "福利里面的东西变了";
    public const string CLICK_ROOT = "全局点击事件";
    public const string LOGOUT = "帐号登录";

    // Before and after, with LEVEL_CHANGE and VIP_CHANGE.
    public int lastLv, currLv;

    /// <summary>The player came to the Caribbean or left it, with ZONE_CHANGE.</summary>
    public bool isEnterLeaveCarib;
}
