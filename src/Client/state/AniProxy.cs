namespace Client.state;

/// <summary>Shows what the player has won or lost: lines that float up, things that fly to where they are kept, and the great effects.</summary>
public sealed partial class AniProxy : Model
{
    private PropAni? ani;   // null: no line has floated yet

    public void Init()
    {
        Proxies.player.AddEventListener(PlayerEvent.LEVEL_CHANGE, LevelChanged);
        Proxies.player.AddEventListener(PlayerEvent.VIP_CHANGE, VipChanged);
        conn.AddEventListener(CMD.CampProfitEnd, CampProfitEnd);
    }

    /// <summary>Gains float up, and new things fly to the depot. The chat hears of losses too.</summary>
    public void ShowAward(AwardVo award)
    {
        var lines = new AwardLines(award);
        ShowFeiItem(lines.Gained);
        if (lines.Floating.Count > 0) ShowPropAni(lines.Floating);
        Proxies.notice.NoticeToChat(lines.Chat);
    }

    /// <summary>Lines wait their turn behind those of earlier awards.</summary>
    public void ShowPropAni(List<PropItem> list) => (ani ??= new PropAni()).ShowAni(list);
    public void ShowPropAni(PropItem item) => ShowPropAni([item]);

    public void ShowFeiItem(List<Param.Item> items) => _ = new FeiAni(items);

    /// <summary>The silver of a sale flies into the purse.</summary>
    public void ShowMoneyAni(long profit) => _ = new MoneyAni(profit);
}
