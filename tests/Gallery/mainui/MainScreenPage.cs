using Client.boot;
using Client.boot.plat;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.mainui.buttons;
using Client.state.events;
using Engine.input;
using Gallery.harbour;
using Harbour;
using Harbour.ready;
using Harbour.state;
using Protocol.codes;

namespace Gallery.mainui;

/// <summary>What lies at the edges of port and sea.</summary>
public sealed class MainScreenPage : HarbourPage
{
    [Case] public void A_trader_in_Lisbon() => LogIn(Ready.Trader, at: "里斯本");
    [Case] public void At_level_1() => LogIn(Ready.Newcomer);
    [Case] public void With_all_buttons_and_dots() => Show(Everything);
    [Case] public void Folded() => Show(static _ => { }, static () => Pointer.Click(MainUI.instance!.bottom.Find("expandBtn")!));

    [Case]
    public void With_a_guide_box() => Show(static _ => { }, static () =>
        new Client.mainui.news.MainGuideUI(MonoWapper.GetView("mainGuide", MainUI.instance!.Object)).Expand(true));

    /// <summary>The bench measures this one.</summary>
    [Case]
    public void Under_sail() => Show(static captain =>
    {
        Everything(captain);
        captain.State.zone = new() { type = ZoneType.ZONE_TYPE_SEA, sceneid = CampType.CAMP_W, pos = [30, 80] };
    }, static () => Proxies.map.GoTargetPoint(231, 179, CampType.CAMP_W));

    [Case]
    public void Longest_texts() => Show(static captain =>
    {
        Everything(captain);
        var state = captain.State;
        (state.money, state.tongbao, state.snum, state.roleLevel) = (999_999_999_999, 999_999, 9999, 120);
        (state.mainTask, state.zone) = (new() { id = 246, status = TaskStage.Running }, Berth.In(Client.data.CityData.GetCityById(21)!));
    }, static () =>
    {
        Proxies.act.welfareData = new() { status = 1, num = 100, item = [new() { id = 4901, num = 9999 }] };
        Proxies.act.lefttime = Client.framework.time.XTimer.GetTimer() + 5_999_000;
        Proxies.act.DispatchEvent(Client.quests.ActProxy.WELFARE_UPDATE);
        Proxies.notice.DispatchEvent(new NoticeEvent(NoticeEvent.NOTICE) { notice = "菲歐娜·斯威夫特在君士坦丁堡賣出了滿滿五船琥珀，全城的鐘都響了。" });
        Proxies.scene.SceneChanged();
        var toast = new down.CampProfitToast { rolename = "菲歐娜·斯威夫特", campid = 1, profit = 99_999_999 };
        (toast.profit1, toast.profit2) = (88_888_888, 99_999_999);
        Client.net.Model.conn.DispatchEvent(new Client.net.RecvEvent(Protocol.CMD.CampProfitToast, toast, 0, 0));
    });

    /// <summary>Every button that Europe has, and a reason for each dot.</summary>
    public static void Everything(Captain captain)
    {
        var state = captain.State;
        (state.sysUnread, state.dareAwardStatus, state.timedLoginStatus, state.newbieLoginStatus, state.fuliVip) = (1, 1, 1, 1, 2);
        state.hintRandShop = state.hintAwardCode = state.showNewbieAct = true;
        state.mainTask = new() { id = 9, status = TaskStage.Done };   // in English its text is two lines, beside the present
        state.timeTask = new() { id = 2 };
    }

    /// <summary>What no harbour can give: the operator's offers, and a guest on a network of friends.</summary>
    public static void LightTheRest()
    {
        Proxies.act.timedActData = new() { actlist = [new() { status = 1 }] };
        Proxies.conf.accountPlat = PlatPlugins.GUEST_SIGN;
        Proxies.player.hint.invite = true;
        Proxies.player.UpdateHint();
        Proxies.player.UpdateAccount();
        Proxies.player.UpdateFirstRecharge(MainFirstBtn.Claimable);
        MainUI.instance!.top.Find("offers/inviteBtn")!.Active = true;
    }

    private void Show(Action<Captain> prepare, Action? then = null)
    {
        var roleid = Home.NewCaptain(Ready.Veteran, at: "伦敦");
        Home.With(roleid, prepare);
        LogIn(roleid, () => Core.CallLater(() =>
        {
            LightTheRest();
            then?.Invoke();
        }));
    }
}
