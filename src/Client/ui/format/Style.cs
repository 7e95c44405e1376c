namespace Client.ui.format;

/// <summary>Markup for texts, the colours that the game gives to things, and looks of pictures that can't be used.</summary>
public static class Style
{
    public const string
        GM = "#FF155D",
        rolename = "#04d1ff",
        server = "#ffdb66",
        extraNum = "#00FF00",
        extra = "#00FF00",
        less = "#FF0000",
        normal = "#ffffff",
        prominent = "#DFAC59",
        money = "#DDDDDDFF",
        tongbao = "#FFEB64FF",
        honor = "#82E600FF",
        Private = "#FF00FFFF",
        strength = "#FFFF00";

    public static string SetColor(string str, string color) => $"<color={color}>{str}</color>";
    public static string SetSize(string str, int size) => $"<size={size}>{str}</size>";
    public static string SetBord(string str) => $"<b>{str}</b>";

    /// <summary>A number that stands out in a sentence.</summary>
    public static string Green(object? value) => SetColor(Txt.Format("{0}", value), extra);

    public static string GetQualityColor(int quality) => quality switch
    {
        -2 => "#00FFFF",
        -1 => "#C1C1C1",
        2 => "#00FF00",
        3 => "#00CCFF",
        4 => "#FF00FF",
        5 => "#FF6633",
        6 => "#FFFF00",
        7 => "#FF3366",
        _ => "#D9D9D9",
    };

    public static void SetGray(Image image, bool gray) => image.Look = gray ? Look.Grey : Look.Plain;
    public static void SetBlue(Image image, bool blue) => image.Look = blue ? Look.Blue : Look.Plain;

    /// <summary>In shades of a quality's colour.</summary>
    public static void SetQualityBlue(Image image, int q, bool blue)
    {
        SetBlue(image, blue);
        image.Tint = blue ? Color.Parse(GetQualityColor(q)) : Color.White;
    }
}
