using Dravenholt.developing;
using Engine.Desktop;
using Engine.device;
using Engine.input;

namespace Gallery;

/// <summary>A window in which one walks from case to case.</summary>
internal static class Hall
{
    public static int Open(Wish wish)
    {
        var (cases, now) = (wish.Cases, 0);
        Device.Current = new DesktopDevice();
        DesktopWindow window = null!;   // it calls Show once it runs
        Lookout? lookout = null;     // each case begins with a clean slate, so nobody is let in before the first one
        window = new DesktopWindow(() => new WindowPlan("Gallery", wish.Width * 5 / 6, wish.Height * 5 / 6), () => Show());
        window.Shown += () =>
        {
            if (Keys.IsPressed(Key.PageDown)) Go(1);
            else if (Keys.IsPressed(Key.PageUp)) Go(cases.Length - 1);
            else if (Keys.IsPressed(Key.F5)) Go(0);
        };
        using (window) window.Run();
        lookout?.Dispose();
        return 0;

        void Go(int steps)
        {
            now = (now + steps) % cases.Length;
            Show();
        }

        void Show()
        {
            cases[now].Open();
            lookout ??= Lookout.CallIfAsked(wish.Port, window);
            window.Window.Title = $"{cases[now]} ({now + 1} of {cases.Length}) · Page down, Page up: other cases · F5: again";
        }
    }
}
