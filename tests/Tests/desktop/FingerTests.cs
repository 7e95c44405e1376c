using System.Numerics;
using Client.boot;
using Client.boot.plat;
using Client.framework.text;
using Dravenholt.developing;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.framework;
using Tests.engine;

namespace Tests.desktop;

/// <summary>Taps the cases of the gallery where a player would: on the words as well as on the sign, and not quite on the line.</summary>
public sealed class FingerTests : EngineTest
{
    [Theory]
    [InlineData("Task: Daily", "day/0/s/label")]                // Track
    [InlineData("Task: Daily", "toggle/Label")]                 // Show on the main screen
    [InlineData("Task: Wanted", "wanted/toggle/label")]
    [InlineData("Agreement: User agreement", "toggle/Label")]   // I have read and accept
    [InlineData("Bind: Kinds and reward", "kindTxt")]
    [InlineData("Legends: Not built yet", "rightBtnTxt")]
    [InlineData("Legends: Dragon and its builder", "leftBtnTxt")]
    [InlineData("Legends: Build panel", "iconG/1/numTxt")]      // Choose
    [InlineData("MainScreen: A trader in Lisbon", "face/timeTxt")]
    [InlineData("ShipLvUp: Cards for ships", "helpBtn/txt")]
    [InlineData("Strength: With oils", "rateToggle/txt")]
    [InlineData("Strength: Nothing chosen", "selectTxt")]
    [InlineData("Fishing: Swinging", "readmeBtn/txt")]
    [InlineData("Fishing: Swinging", "doubleBtn/txt")]
    [InlineData("Tournament: Groups", "page/prevBtn/txt")]
    [InlineData("Tournament: Groups", "page/nextBtn/txt")]
    public void Words_are_part_of_what_they_name(string page, string words)
    {
        foreach (var language in (string[])[LangType.cht, LangType.en])
        {
            Open(page, language);
            var text = Seen(words).Get<Text>()!;
            Assert.Equal((text.Value, 2), (text.Value, TapsHeard(text)));
        }
    }

    [Theory]
    [InlineData("MiniMap: In the north", 22)]
    [InlineData("MiniMap: In the west with demand and treasure", 22)]
    [InlineData("CaribMiniMap: Three ports", 12)]
    [InlineData("CaribMiniMap: All founded and the boss", 12)]
    public void A_place_on_a_chart_answers_at_its_sign_and_at_both_ends_of_its_name(string page, int places)
    {
        foreach (var language in (string[])[LangType.cht, LangType.en])
        {
            Open(page, language);
            Text[] names = [.. Seen("txts").GetBelow<Text>().Where(static text => text.Object.ActiveInTree)];
            Assert.Equal(places, names.Length);
            Assert.All(names, text => Assert.Equal((text.Value, 2), (text.Value, TapsHeard(text))));
            Assert.All(Seen("items").Children.Where(static sign => sign.Active), sign => Assert.Equal((sign.Name, 1), (sign.Name, TapsHeard(sign.Get<Button>()!, [sign.Rect!.Area.Center], sign))));
        }
    }

    [Theory]
    [InlineData("Setup: As a new captain finds them", "slider1")]
    [InlineData("Setup: As a new captain finds them", "slider2")]
    [InlineData("Setup: As a new captain finds them", "slider3")]
    [InlineData("Questions: How many", "slider")]
    [InlineData("Army: The own offer", "slider")]
    [InlineData("Depot: Dismantling", "slider")]
    [InlineData("Pay: Two ways and a quantity", "slider")]
    public void A_slider_is_touched_wherever_its_knob_may_be(string page, string name)
    {
        Open(page, LangType.cht);
        var slider = Seen(name).Get<Slider>()!;
        slider.Changed = null;
        (slider.HasWholeSteps, slider.Min, slider.Max) = (false, 0, 1);
        var (line, knob) = (slider.Object.Rect!.Area, slider.Object.Find("knob")!.Rect!.Area);
        foreach (var (part, side) in ((float, float)[])[(.8f, 1), (.1f, -1), (1, 1), (0, -1)])
        {
            Tap(slider.Object, new Vector2(line.X + line.Width * part, line.Center.Y + side * (knob.Height / 2 - 2)));
            Assert.Equal(part, slider.Part, tolerance: .01f);
        }
    }

    public override void Dispose()
    {
        base.Dispose();
        Settings.Current = new Settings();
    }

    private void Open(string page, string language)
    {
        Settings.Current = new Settings { Language = language };
        ClientPage.Begin(Time);
        C.Init();
        Gallery.GalleryCase.All.Single(it => it.ToString() == page).Open(Time);
        Play(2);
    }

    private static SceneObject Seen(string path) => Sight.Seen().Select(static seen => seen.Object).Last(it => it.Path.EndsWith("/" + path, StringComparison.Ordinal));

    /// <summary>How many taps, on the first letter and on the last, reach the control to which the words belong.</summary>
    private int TapsHeard(Text words)
    {
        var (area, width) = (words.Area, words.Extent.X);
        var left = area.X + (area.Width - width) * words.Align.X;
        return TapsHeard(words.Object.GetAbove<Control>()!, [new(left + 4, area.Center.Y), new(left + width - 4, area.Center.Y)], words.Object);
    }

    private int TapsHeard(Control control, Vector2[] points, SceneObject on)
    {
        var heard = 0;
        if (control is Toggle toggle) toggle.Changed = _ => heard++;
        if (control is Button button) button.Clicked = () => heard++;
        foreach (var point in points) Tap(on, point);
        return heard;
    }

    private void Tap(SceneObject on, Vector2 point)
    {
        var at = on.GetAbove<Canvas>()!.Camera!.WorldToScreen(on.ToWorld(point));
        Touches.Down(Touches.Mouse, at);
        Touches.Up(Touches.Mouse, at);
        Play(.2);
    }
}
