namespace Client.world.port;

/// <summary>The light in a port: that of one hour, or between two of them.</summary>
/// <param name="Share">How much of the next hour's light there is already, from 0 to 1.</param>
public readonly record struct Daylight(string Hour, string Next, float Share)
{
    public const string Morning = "morning", Noon = "noon", Evening = "evening", Night = "night";

    /// <summary>How long one light takes to become the next, in hours.</summary>
    private const float Change = .75f;

    // Each begins to come at this hour of the day.
    private static readonly (float From, string Hour)[] Day = [(5.5f, Morning), (9.5f, Noon), (16.75f, Evening), (19.75f, Night)];

    // What is white in this light, what glitters on the water, and how brightly lamps burn.
    private static readonly Dictionary<string, (Color White, Color Gleam, float Lamps)> Looks = new()
    {
        [Morning] = (Color.Parse("#FFF9EC"), Color.Parse("#FFF6D8"), 0),
        [Noon] = (Color.White, Color.Parse("#F4FFFC"), 0),
        [Evening] = (Color.Parse("#FFCFB0"), Color.Parse("#FFD9A0"), .55f),
        [Night] = (Color.Parse("#7C94C4"), Color.Parse("#BFD8FFC0"), 1),
    };

    public Color White => Color.Mix(Looks[Hour].White, Looks[Next].White, Share);
    public Color Gleam => Color.Mix(Looks[Hour].Gleam, Looks[Next].Gleam, Share);
    public float Lamps => float.Lerp(Looks[Hour].Lamps, Looks[Next].Lamps, Share);

    public static Daylight At(TimeSpan time)
    {
        var now = (float)time.TotalHours;
        var i = Day.Length - 1;   // before the first of them it is still night
        while (i > 0 && now < Day[i].From) i--;
        if (now < Day[0].From) i = Day.Length - 1;
        var since = (now - Day[i].From + 24) % 24;
        return since >= Change ? new Daylight(Day[i].Hour, Day[i].Hour, 0) : new Daylight(Day[(i + Day.Length - 1) % Day.Length].Hour, Day[i].Hour, since / Change);
    }
}
