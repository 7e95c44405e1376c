using Client.boot;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.world.sea;
using Engine.input;
using Engine.view;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests.career;

// Tapping, and sitting out whatever the game does by itself.
public sealed partial class Player
{
    // Seconds that one frame takes.
    private const double AGlance = .25, UnderSail = 2;

    private const double LongestWait = 1800;

    private static string? Window => Panel.Front?.uiName;
    private static bool IsInPort => Me.zone!.type == ZoneType.ZONE_TYPE_CITY;
    private static bool IsOnRoute => Me.zone!.type is ZoneType.ZONE_TYPE_ROAD or ZoneType.ZONE_TYPE_FUBTN;

    private static bool IsUnderWay =>
        IsOnRoute || Proxies.map.GetTargetCity() is not null || Proxies.map.targetPoint is not null || Map._instance?.player?.leader.isMove == true;

    /// <summary>One after the other, each as soon as a finger reaches it.</summary>
    private void Taps(params string[] names)
    {
        foreach (var name in names)
            for (var waited = 0.0; Listens() || !game.TriesToTap(name); waited += AGlance)
            {
                if (waited > 20) game.Taps(name, within: 0);    // which says what is in the way
                game.Leaps(AGlance);
            }
    }

    private void Fills(string field, string text)
    {
        Taps(field);
        Keys.Type(text);
        game.Leaps(AGlance);
    }

    /// <summary>From the main screen, whatever is open now.</summary>
    private void Opens(params string[] names)
    {
        Settles();
        Taps(names);
    }

    /// <summary>Hears out who speaks, and takes note of new bounties.</summary>
    /// <returns>False: nobody had anything to say.</returns>
    private bool Listens()
    {
        if (Core.dialog?.Object.Active == true) game.FollowsTheGuide();
        else return Core.uiCanvas.gameObject.Children.Any(static view => view.Name.EndsWith("tasknew")) && game.TriesToTap("tasknew");
        return true;
    }

    /// <summary>Until the fleet has arrived, all battles are fought, all windows closed, and the main screen takes taps.</summary>
    private void Settles()
    {
        for (var giveUp = game.Time.GetUtcNow().AddSeconds(LongestWait); Attends();)
            if (game.Time.GetUtcNow() > giveUp) game.Until($"things settle (in {Window}). {this}", static () => false, within: 0);
    }

    /// <returns>False: nothing needs the player.</returns>
    private bool Attends()
    {
        news.Looks((playedBefore + PlayedToday).TotalMinutes);
        if (Listens()) return true;
        if (Proxies.fight.IsInFight) WatchesTheBattle();
        else if (Screen.IsCovered || TouchBlocks.Any) game.Leaps(2 * AGlance);
        else if (Window == "fubenBooty") PicksBooty();
        else if (Panel.Front is not null) Closes();
        else if (FullScreenView.Shown.Any()) LeavesTheView();
        else if (IsUnderWay) SailsOn();
        else if (MainUI.instance?.isActive != true || Client.net.Model.conn.GetSocket()!.IsWaiting) game.Leaps(AGlance);
        else return false;
        return true;
    }

    private void Closes()
    {
        if (!game.TriesToTap("closeBtn")) game.Presses(Key.Back);
    }

    private void LeavesTheView()
    {
        if (!((string[])["exitBtn", "closeBtn", "确定"]).Any(game.TriesToTap)) game.Leaps(AGlance);
    }

    /// <summary>A battle of teams can be skipped, one of ships can't.</summary>
    private void WatchesTheBattle()
    {
        if (Proxies.fight is { pkYYData: not null, pkEndData: null } && game.TriesToTap("endBtn")) return;
        game.Leaps(Proxies.fight.pkEndData is null ? AGlance : UnderSail);
        // The window that it was begun in comes back.
        if (!Proxies.fight.IsInFight) game.Plays(Voyage.Moment);
    }

    /// <summary>Turns the wheel over a list, from its start on, until an entry is in view, and taps that.</summary>
    private void ScrollsTo(string list, string path)
    {
        game.Hastens($"{list} is there", () => !Listens() && game.CanTap(list));
        var view = game.Element(list);
        var entry = view.Find(path)!;
        bool IsInView() => view.Rect!.Area.Contains(view.ToLocal(entry.ToWorld(entry.Rect!.Area.Center)));
        for (var turns = 0; !IsInView() || !game.TriesToTap(entry.Path.Split('/', 2)[1]); turns++)
        {
            Assert.True(turns < 30, $"{entry.Path} doesn't come into view.");
            Listens();
            Touches.Move(Touches.Mouse, Voyage.PixelOf(view));
            Pointer.Scroll(new(0, turns == 0 ? 99 : -3));
            game.Leaps(AGlance);
        }
    }

    /// <summary>To the page of a list on which an entry stands.</summary>
    /// <returns>Its place there.</returns>
    private int TurnsTo(string pager, int entry, int onEachPage)
    {
        int Ahead() => entry / onEachPage + 1 - int.Parse(game.Reads(pager + "/txt").Split('/')[0]);
        for (var pages = Ahead(); pages != 0; pages -= Math.Sign(pages)) Taps(pager + (pages > 0 ? "/nextBtn" : "/prevBtn"));
        return entry % onEachPage;
    }

    /// <summary>Of a group in the open window.</summary>
    private static int PlacesIn(string group) => Panel.Front!.Find(group).Children.Count;
}
