using Client.boot;
using Client.fleet.captains;
using Client.fleet.pub;
using Client.fleet.skills;
using Client.framework;
using Engine.layouts;
using Harbour.ready;

namespace Gallery.fleet;

public sealed class CaptainPage : FleetStage
{
    private const string Second = "captain/view/content/row1";

    [Case] public void A_veteran() => Open(Ready.Veteran, Show, null, Second);
    [Case] public void A_newcomer() => Open(Ready.Newcomer, Show);

    [Case]
    public void Everybody() => Open(Ready.Newcomer, Show, captain =>
    {
        captain.State.captainMax = Tables.commando.Count + 1;
        foreach (var template in Tables.commando) captain.Crew.Hire(template.id);
    });

    [Case] public void Levels() => Open(Ready.Veteran, Show, null, Second, "upBtn", "s2");
    [Case] public void Star() => Open(Ready.Trader, Show, Owning(2401, 2401, 2402), "starBtn");
    [Case] public void Books() => Open(Ready.Trader, Show, Owning(3101, 3104, 3105, 3108, 3110), "icons/0");
    [Case] public void No_books() => Open(Ready.Newcomer, Show, null, "icons/0");
    [Case] public void Next_grade() => Open(Ready.Trader, Show, static captain => captain.State.captainlist[0].kungfulist.Add(502), "icons/0");
    [Case] public void Highest_grade() => Open(Ready.Trader, Show, static captain => captain.State.captainlist[0].kungfulist.Add(507), "icons/0");

    /// <summary>The summary that any window can hold. Its face is a place to tap, too.</summary>
    [Case]
    public void In_brief() => Open(Ready.Trader, static () =>
    {
        var card = Layouts.Build("captainIntro", Core.uiCanvas.gameObject);
        new CaptainIntroUI(card, Show).Show(Proxies.captain.captainlist[^1]);
        _ = new CaptainSkillUIIconParent(card.Find("icon")!, Show);
    });

    private static void Show() => Captain.Show(0);
}

public sealed class HirePage : FleetStage
{
    [Case] public void Three_on_offer() => Open(Ready.Newcomer, static () => Hire.Show(0));
    [Case] public void Rare_guest() => Open(Ready.Trader, static () => Hire.Show(0), static captain => captain.State.pubid = [101, 132, 104]);
    [Case] public void Auto_refresh() => Open(Ready.Newcomer, static () => Hire.Show(0), null, "hireUI/btnAuto");
    [Case] public void Captains() => Open(Ready.Veteran, static () => Hire.Show(1));
    [Case] public void Combos() => Open(Ready.Veteran, static () => Hire.Show(2));
    [Case] public void Skills() => Open(Ready.Trader, static () => Hire.Show(3));
}
