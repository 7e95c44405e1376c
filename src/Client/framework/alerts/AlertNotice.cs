namespace Client.framework.alerts;

/// <summary>A line that floats up over everything and is gone by itself. Its layout says how.</summary>
public static class AlertNotice
{
    public static void Show(string msg) =>
        MonoWapper.GetView("ani/warning", Core.aniCanvas.gameObject).GetBelow<Text>().First().Value = msg;
}
