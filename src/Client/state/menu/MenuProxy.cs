using System.Globalization;

namespace Client.state;

/// <summary>
/// The way to every module's window, by a button's number or by name. It checks no level and no right: the main screen decides
/// which buttons there are, and each window knows its own conditions.
/// </summary>
[Patchable]
public sealed partial class MenuProxy : EventDispatcher
{
    /// <summary>No tab or sub id was named.</summary>
    public const int None = -1;

    private const int VipTab = 3;

    /// <summary>A guide string: the button, and perhaps the tab and the sub id, as in "2-0-99".</summary>
    public void GuidMenu(string str)
    {
        Log.C(str);
        var parts = str.Split('-');
        int[] numbers = [None, None, None];
        for (var i = 0; i < Math.Min(parts.Length, numbers.Length); i++)
        {
            if (int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out numbers[i])) continue;
            Log.C($"The guide string \"{str}\" can't be read.");
            return;
        }
        GuildBtn(numbers[0], numbers[1], numbers[2]);
    }

    public void GuildBtn(int btnid, int tab = None, int sid = None)
    {
        switch (btnid)
        {
            case 1: ShowTask(tab); break;
            case 2: ShowMall(tab, sid); break;
            case 3: ShowSysSetup(); break;
            case 4: ShowMap(); break;
            case 5: ShowFactory(); break;
            case 6: ShowFleet(); break;
            case 7: ShowCaptain(); break;
            case 8: ShowHire(); break;
            case 9: ShowFuben(tab); break;
            case 10: ShowStrengthen(); break;
            case 11: ShowBusiness(); break;
            case 12: ShowDepot(); break;
            case 13: ShowMail(); break;
            case 14: ShowRank(tab); break;
            case 15: ShowFristRecharge(); break;
            case 16: ShowGuild(); break;
            case 17: ShowCampFight(tab); break;
            case 18: ShowActMenu(tab, sid); break;
            case 19: ShowVip(); break;
            case 20: ShowFormula(tab, sid); break;
            case 21: ShowSysNotice(LayerDistance.Lv1); break;
            case 22: ShowLimitAct(sid); break;
            case 23: ShowAccount(); break;
            case 24: ShowHelp(); break;
            case 25: ShowFuli(); break;
            case 26: ShowService(); break;
            case 27: ShowArmy(); break;
            case 28: ShowDiaobao(); break;
            case 29: ShowCaribQueue(); break;
            case 30: ShowInvite(); break;
            case 31: ShowCaribRank(); break;
            case 32: ShowPalace(); break;
            case 33: ShowUpCapacity(); break;
            case 34: ShowTianti(); break;
            case 35: ShowTitle(); break;
            case 36: ShowCaribMall(); break;
            case 37: ShowCaribTask(1); break;
            case 38: ShowCaribDaily(0); break;
            case 40: ShowZhengba(); break;
            case 41: ShowNewbieAct(None); break;
            case 42: ShowCaribBoss(0); break;
        }
    }

    public void ShowMap()
    {
        if (Proxies.player.InCarib()) ShowCaribMiniMap();
        else ShowMiniMap();
    }

    public void ShowFormula(int tab, int sid)
    {
        if (Proxies.player.InCarib()) ShowComboMenu();
        else ShowCardFormula(tab, sid);
    }

    public void ShowCampFight(int tab)
    {
        if (tab == None) ShowCampfightMenu();
        else if (tab == 0) ShowDare();
    }

    public void ShowActMenu(int tab, int sid)
    {
        switch (tab)
        {
            case None: ShowActMenu(); break;
            case 0: ShowWeekAct(); break;
            case 1: ShowLimitAct(sid); break;
            case 2: ShowSignAward(); break;
        }
    }

    public void ShowVip() => ShowMall(VipTab, 0);

    /// <summary>The task window itself knows where the player is.</summary>
    public void ShowCaribTask(int tab) => ShowTask(tab);

    public void ShowGuild() => Alert.ShowNotice(C.c("该功能暂未开放"));
}
