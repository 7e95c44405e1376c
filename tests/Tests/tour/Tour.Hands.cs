using System.Diagnostics;
using Gallery;

namespace Tests.tour;

// What the player sees and does.
public sealed partial class Tour
{
    /// <summary>Waits until it is written somewhere in the window, or was for a moment since the last tap or key.</summary>
    public Tour Sees(string text)
    {
        Until($"the player sees \"{text}\"", () => Holds(Ask("news"), text) || Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown"));
        return Done("sees " + text);
    }

    /// <summary>For a tour that tries again: whether the text comes within a few seconds.</summary>
    public bool Comes(string text, double seconds)
    {
        for (var began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began).TotalSeconds < seconds; Thread.Sleep(100))
            if (Holds(Ask("shown"), text)) return true;
        return false;
    }

    /// <summary>As <see cref="Sees"/>, for what lies at the end of a long way.</summary>
    public Tour SailsUntil(string text)
    {
        Until($"the fleet has come to \"{text}\"", () => Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown"), 4 * Patience);
        return Done("comes to " + text);
    }

    /// <summary>By the news of what is in demand there: who has quit in the Caribbean logs in before Europe's gate.</summary>
    public Tour SailsToHavana() => Taps("日报").Taps("实时需求").Taps("citys/port").SailsUntil("哈瓦那城主");

    /// <summary>Waits until something can be made of all that is written in the window, from the back to the front.</summary>
    public T Finds<T>(string what, Func<string[], T?> read) where T : class
    {
        T? found = null;
        Until(what, () => (found = read(Ask("shown").Split(" | "))) is null ? "written there: " + Ask("shown") : null, 4 * Patience);
        return found!;
    }

    public Tour SeesNoMore(string text)
    {
        Until($"\"{text}\" is gone", () => Holds(Ask("shown"), text) ? "it is still there" : null);
        return Done("sees no more " + text);
    }

    /// <summary>Waits for a text that the tour can't know beforehand, such as a name, and gives its letters.</summary>
    public string Reads(string what, Func<string, bool> isIt)
    {
        string? found = null;
        Until($"the player sees {what}", () =>
        {
            var shown = Ask("shown");
            found = shown.Split(" | ").Select(Engine.ui.Markup.Strip).FirstOrDefault(isIt);
            return found is null ? "written there: " + shown : null;
        });
        return found!;
    }

    /// <summary>Clicks what has this text or name, once nothing covers it.</summary>
    public Tour Taps(string name)
    {
        PointAt(name);
        Xdotool("click", "1");
        return Done("taps " + name);
    }

    /// <summary>Turns the wheel over something, towards the top of what scrolls there.</summary>
    public Tour ScrollsUp(string name, int steps)
    {
        PointAt(name);
        Xdotool("click", "--repeat", $"{steps}", "--delay", "20", "4");
        return Done("scrolls up");
    }

    /// <summary>Clicks where nothing has a name, as on the water: so many pixels to the right of and below something that has.</summary>
    public Tour TapsBeside(string name, int right, int down)
    {
        PointAt(name);
        Xdotool("mousemove_relative", "--", $"{right}", $"{down}", "click", "1");
        return Done("taps beside " + name);
    }

    /// <summary>Where the pointer is; above 0 away from the player.</summary>
    public Tour TurnsWheel(int steps)
    {
        Xdotool("click", "--repeat", $"{Math.Abs(steps)}", "--delay", "30", steps > 0 ? "4" : "5");
        return Done("turns the wheel");
    }

    public Tour TurnsWheel(string over, int steps)
    {
        PointAt(over);
        return TurnsWheel(steps);
    }

    /// <summary>As people do who double-click everything.</summary>
    public Tour TapsTwice(string name)
    {
        PointAt(name);
        Xdotool("click", "--repeat", "2", "--delay", "90", "1");
        return Done("taps twice " + name);
    }

    /// <summary>Keeps the finger there until a text shows.</summary>
    public Tour HoldsUntil(string name, string text)
    {
        PointAt(name);
        Xdotool("mousedown", "1");
        Sees(text);
        Xdotool("mouseup", "1");
        return this;
    }

    /// <summary>"Escape", "Return", "ctrl+a": as xdotool calls them.</summary>
    public Tour Presses(string key)
    {
        Ask("watch");
        Xdotool("key", key);
        return Done("presses " + key);
    }

    public Tour Types(string text)
    {
        Xdotool("type", "--delay", "40", text);
        return Done("types " + text);
    }

    /// <summary>Into an empty field, as an input method does. The keyboard is remapped for each character, and a busy machine may lose one.</summary>
    public Tour Spells(string text)
    {
        for (var length = 1; length <= text.Length; length++)
        {
            var begun = text[..length];
            bool Stands() => Ask("typed") == begun;
            Until($"\"{begun}\" is typed", () =>
            {
                Xdotool("type", "--delay", "400", begun[^1..]);
                return SpinWait.SpinUntil(Stands, TimeSpan.FromSeconds(2)) ? null : "written there: " + Ask("shown");
            });
        }
        return Done("spells " + text);
    }

    /// <summary>Minimises the window until something is written there: the game goes on.</summary>
    public Tour PutsAwayUntil(string text)
    {
        string[] window = ["search", "--name", "^Dravenholt$"];
        Xdotool([.. window, "windowunmap"]);
        Until($"the fleet has come to \"{text}\" unseen", () =>
        {
            Thread.Sleep(1000);
            return Holds(Ask("shown"), text) ? null : "written there: " + Ask("shown");
        }, 4 * Patience);
        Xdotool([.. window, "windowmap", "--sync", "windowfocus"]);   // no desktop here does that
        Until("the window listens", () => Ask("listens") == "yes" ? null : "it has no focus");
        return Done("comes back");
    }

    /// <summary>Shows what the window looks like now, under a name of one's own.</summary>
    public Tour Looks(string what) => Done(what);
}
