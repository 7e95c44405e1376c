namespace Client.state.awards;

/// <summary>The colour of a floating line: grey for currencies, yellow for gold, green for a ship's values; the last two leave it as it is.</summary>
public enum PropAniType { Type1, Type2, Type3, Type4, Type5 }

/// <summary>A line that floats up.</summary>
/// <param name="intro">Translated and filled in already.</param>
public sealed record PropItem(PropAniType type, string intro)
{
    public string Coloured => type switch
    {
        PropAniType.Type1 => Style.SetColor(intro, "#DDDDDDFF"),
        PropAniType.Type2 => Style.SetColor(intro, "#FFEB64FF"),
        PropAniType.Type3 => Style.SetColor(intro, "#82E600FF"),
        _ => intro,
    };
}
