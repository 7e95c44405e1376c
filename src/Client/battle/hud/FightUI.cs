using System.Numerics;

namespace Client.battle.hud;

/// <summary>What lies over a ship battle: who fights, how many rounds are left, how fast it plays, and the call for help.</summary>
public sealed class FightUI : UIItem
{
    public const int TOTAL_ROUND = 15;
    public const int Normal = 2, Fast = 4;

    private const float startX = -104, endX = 39, Sliding = .3f;

    private readonly FightUIModel pm;
    private readonly FightHeadUI headUI1, headUI2;
    private readonly SceneObject panel, openBtn, closeBtn, soonBtn, slowBtn, helpBtn, calledBtn, helpTips;
    private readonly Text roundTxt;

    public FightUI() : base(MonoWapper.GetView("module/fightUI", Core.uiCanvas.gameObject))
    {
        pm = new FightUIModel(PkJoin);
        panel = Find("function/panel")!;
        openBtn = Key("btn", "open", () => Slide(open: true));
        closeBtn = Key("btn", "close", () => Slide(open: false));
        soonBtn = Key("quick", "btn0", ClickSoon);
        slowBtn = Key("quick", "btn1", ClickSlow);
        helpBtn = Key("help", "btn0", ClickHelp);
        calledBtn = panel.Find("help/btn1")!;
        headUI1 = FightHeadUI.Of(this, 1);
        headUI2 = FightHeadUI.Of(this, 2);
        roundTxt = GetChild<Text>("round/txt")!;
        // English has nothing to say behind the number, and the plate closes there.
        var behind = GetChild<Text>("round/t1")!;
        behind.Object.Active = !string.IsNullOrWhiteSpace(behind.Value);
        helpTips = Find("helpTips")!;
    }

    private SceneObject Key(string group, string name, Action click) => new XButton(panel.Find($"{group}/{name}")!, null, click).transform;

    private static bool IsLocked => Proxies.fight.pkData is not { isPvp: false, isSpeedUp: true };

    private static string quickAlertStr => Txt.Format(C.c("成为VIP1或贸易等级达到{0}才能使用"), VariableData.QuickFightLevel());

    public void Active()
    {
        SetActive(true);
        transform.ToBack();
        helpTips.Active = false;
        panel.Active = true;
        ShowHelpCalled(false);
        ShowRound(0);
        if (IsLocked) Clock.Scale = Normal;
        else SetSpeed(Proxies.save.useFastFight);
    }

    public void Show(down.Fighter fighter1, down.Fighter fighter2)
    {
        headUI1.Show(fighter1);
        headUI2.Show(fighter2);
    }

    public void ShowRound(int round) => roundTxt.Value = Txt.Format("{0}", TOTAL_ROUND - round);

    /// <summary>The playback is over: a speed chosen now would hasten the rest of the game.</summary>
    public void ShowEnd() => panel.Active = false;

    public void Disable()
    {
        Clock.Scale = 1;
        SetActive(false);
    }

    public void Dispose()
    {
        pm.Dispose();
        transform.Destroy();
    }

    private void PkJoin(down.PkJoin joined)
    {
        static string Name(down.UserBrief? who) => DisStyle.GetRoleName(who?.name ?? "", who?.server ?? "", color: false);
        helpTips.Write("txt", joined.sos?.name == Proxies.player.vo.name
            ? Txt.Format(C.c("{0}来救你了"), Name(joined.help))
            : Txt.Format(C.c("{0}来救{1}了"), Name(joined.help), Name(joined.sos)));
        helpTips.Active = true;
    }

    private void ClickSoon()
    {
        var player = Proxies.player.vo;
        if (IsLocked) Alert.ShowNotice(C.c("本次战斗不能改变速度"));
        else if (VipData.GetDataByVipLevel(player.vipLevel) is not { quickfight: true } && player.roleLevel < VariableData.QuickFightLevel())
            Alert.ShowNotice(quickAlertStr);
        else SetSpeed(fast: true);
    }

    private void ClickSlow() => SetSpeed(fast: false);

    private void SetSpeed(bool fast)
    {
        var speed = fast ? Fast : Normal;
        if ((int)Clock.Scale == speed) return;
        Proxies.save.useFastFight = fast;
        soonBtn.Active = !fast;
        slowBtn.Active = fast;
        Clock.Scale = speed;
    }

    private void ClickHelp() => Proxies.fight.Sos(() => ShowHelpCalled(true));

    private void ShowHelpCalled(bool called)
    {
        helpBtn.Active = !called;
        calledBtn.Active = called;
    }

    private void Slide(bool open)
    {
        panel.StopMotions();
        panel.AnchorTo(new Vector2(open ? startX : endX, 0), Sliding).Then(() =>
        {
            openBtn.Active = !open;
            closeBtn.Active = open;
        });
    }
}
