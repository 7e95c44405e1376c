using System.Numerics;
using Client.boot;
using Client.data;
using Client.net;
using Dravenholt.developing;
using Engine.device;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Protocol.codes;
using Protocol.data;

namespace Tests.voyage.wild;

/// <summary>A curious child at the keyboard: it likes best what it hasn't touched yet. One seed plays the same game each time.</summary>
internal sealed class WildHand
{
    private const double Frame = 1 / 30.0;

    private static readonly string[] Scribbles =
        ["", " ", "0", "-1", "7", "250", "99999999999", "<color=red>字", "{0}{", "安妮", "AHOY", "' or 1=1 --", "😀", new('长', 300)];

    private readonly Voyage game;
    private readonly Start start;
    private readonly Random chance;
    private readonly Weather weather;
    private readonly Curiosity curiosity;
    private readonly Rival rival;
    private readonly (int Share, Action Act)[] habits;
    private Sky sky;

    public WildHand(Voyage game, Start start, int seed)
    {
        (this.game, this.start, chance, Diary) = (game, start, new Random(seed), new Diary(game));
        (weather, curiosity, rival) = (new Weather(game, chance, Diary), new Curiosity(chance), new Rival(game, chance, Diary));
        habits =
        [
            (760, Tap), (20, TapTwice), (35, TapAnywhere), (25, Drag), (20, Hold), (25, Scroll), (20, Type), (20, GoBack),
            (35, Watch), (40, SetCourse), (6, WalkAway), (15, LoseTheLink), (15, rival.Meet), (1, Kill),
        ];
    }

    public Diary Diary { get; }

    public void Plays(int actions, Sky under)
    {
        weather.Begin(sky = under);
        game.BeforeEachFrame = weather.Pass;
        Diary.Write($"the sky is {sky}");
        for (var last = Diary.Actions + actions; Diary.Actions < last;)
        {
            if (Device.Current.HasQuit) InCalm(() => game.LogsInAgain(closesWindows: false));
            else if (Proxies.scene.currScene == SceneName.Signin) InCalm(() => game.LogsIn(closesWindows: false));
            else if (Model.conn.GetSocket() is { IsWaiting: true } && chance.Next(3) == 0) AwaitAnswers();

            var lot = chance.Next(habits.Sum(static habit => habit.Share));
            habits.First(habit => (lot -= habit.Share) < 0).Act();
            game.Plays(chance.Next(1, 8) * Frame);
        }
        weather.End();
        Diary.Write("the sky clears");
    }

    private Vector2 Anywhere => new(chance.Next(Screen.Width), chance.Next(Screen.Height));

    private Vector2 Aim(string action)
    {
        if (Sight.Reach("dialog/ring", out _) is (_, var ring) && chance.Next(2) == 0)
        {
            Diary.Action(action, "what the guide points at");
            return ring;
        }
        var (name, at) = curiosity.Pick(Sight.Touchable()) ?? ("nothing", Anywhere);
        Diary.Action(action, name);
        return at;
    }

    private static void Touch(Vector2 at)
    {
        Touches.Down(Touches.Mouse, at);
        Touches.Up(Touches.Mouse, at);
    }

    private void Tap()
    {
        Touch(Aim("tap"));
        game.Plays(2 * Frame);
        if (TextField.Focused is not null) Type();
    }

    private void TapTwice()
    {
        var at = Aim("tap twice");
        Touch(at);
        Touch(at);
    }

    private void TapAnywhere() => Touch(Wander("tap anywhere"));

    private void Drag()
    {
        var (from, to) = (chance.Next(2) == 0 ? Aim("drag") : Wander("drag"), Anywhere);
        Touches.Down(Touches.Mouse, from);
        for (var step = 0; step <= 4; step++)
        {
            game.Plays(Frame);
            Touches.Move(Touches.Mouse, Vector2.Lerp(from, to, step / 4f));
        }
        Touches.Up(Touches.Mouse, to);
    }

    private Vector2 Wander(string action)
    {
        var at = Anywhere;
        Diary.Action(action, $"{at}");
        return at;
    }

    /// <summary>Sometimes what it holds is closed under the finger.</summary>
    private void Hold()
    {
        var at = Aim("hold");
        Touches.Down(Touches.Mouse, at);
        game.Plays(.3 + chance.NextDouble());
        if (chance.Next(4) == 0) game.Presses(Key.Back);
        Touches.Up(Touches.Mouse, at);
    }

    private void Scroll()
    {
        Touches.Move(Touches.Mouse, chance.Next(2) == 0 ? Aim("scroll") : Wander("scroll"));
        Pointer.Scroll(new Vector2(0, chance.Next(-30, 12)));
    }

    private void Type()
    {
        var text = chance.GetItems(Scribbles, 1)[0];
        Diary.Action("type", text[..Math.Min(20, text.Length)]);
        Keys.Type(text);
        game.Plays(Frame).Presses(chance.GetItems([Key.Enter, Key.Enter, Key.Tab, Key.Backspace], 1)[0]);
    }

    private void GoBack()
    {
        Diary.Action("back");
        Keys.Down(Key.Back);
        Keys.Up(Key.Back);
    }

    private void Watch()
    {
        var seconds = chance.Next(1, Scenes.ActiveName == SceneName.City ? 4 : 25);
        Diary.Action("watch", $"{seconds} s");
        game.Hurries(seconds);
    }

    /// <summary>As the chart does. Taps alone seldom leave a fleet in peace until it is through the passage or across the ocean.</summary>
    private void SetCourse()
    {
        if (Voyage.InTheWay() is not null || Scenes.ActiveName == SceneName.Road || Scenes.ActiveName == SceneName.City && chance.Next(4) > 0) return;
        var isFar = chance.Next(4) == 0;
        var ports = game.Get<GameData>().city.Where(city => city.is_entry == CityEntry.CITY && isFar != (city.campid == Proxies.player.vo.zone!.sceneid));
        if (!ports.Any()) return;    // a mad operator may have put the fleet nowhere
        var port = CityData.GetCityById(chance.GetItems(ports.ToArray(), 1)[0].id)!;
        Diary.Action("set course", port.name);
        Proxies.map.GoTargetCity(port);
        for (var left = chance.Next(20, 240); left > 0 && Proxies.map.GetTargetCity() is not null && !Proxies.fight.IsInFight; left--)
        {
            game.Hurries(1);
            if (chance.Next(30) == 0) LoseTheLink();
        }
    }

    /// <summary>Now and then for longer than anybody waits for an answer.</summary>
    private void LoseTheLink() => weather.CutALink(seconds: chance.Next(5) == 0 ? 600 : 8);

    /// <summary>With whatever is open, often until after midnight, and sometimes with the links down all the time.</summary>
    private void WalkAway()
    {
        var minutes = chance.Next(4) switch
        {
            0 => chance.Next(60, 400),
            1 => (int)(TimeSpan.FromDays(1) - game.Time.GetUtcNow().TimeOfDay).TotalMinutes + chance.Next(1, 4),
            _ => chance.Next(2, 40),
        };
        Diary.Action("walk away", $"{minutes} min");
        if (chance.Next(3) == 0) weather.CutALink(seconds: minutes * 60);
        game.Waits(TimeSpan.FromMinutes(minutes));
    }

    private void Kill()
    {
        Diary.Action("kill");
        InCalm(() => game.LogsInAgain(TimeSpan.FromMinutes(chance.Next(2) * chance.Next(3000)), closesWindows: false));
    }

    /// <summary>One that is lost keeps the cover up for three minutes, which no child would spend tapping.</summary>
    private void AwaitAnswers()
    {
        for (var waited = 0; waited < 200 && Model.conn.GetSocket() is { IsWaiting: true }; waited++) game.Hurries(1, frame: waited < 4 ? .1 : 1);
    }

    /// <summary>The sign-in has tests of its own for all that can go wrong there.</summary>
    private void InCalm(Action logIn)
    {
        weather.End();
        Diary.Write("logs in");
        logIn();
        if (chance.Next(3) > 0) start.ComeBack(game);
        weather.Begin(sky);
    }
}
