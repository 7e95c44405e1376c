namespace Dravenholt.Studio.Sheets;

using Kit;

/// <summary>One line of icons.txt: a sign, and what it stands for.</summary>
public sealed record Icon(string Folder, string Name, string Sign, string Caption, string Meaning)
{
    public static readonly Icon[] All = Table.Read("sheets/icons.txt", '\t', static c => new Icon(c[0], c[1], c[2], c[3], c[4]));

    public static IEnumerable<Icon> In(string folder) => All.Where(icon => icon.Folder == folder);

    /// <summary>The sign alone, on a field of 256.</summary>
    public string Picture() => Sheets.Sign.Named(Sign);

    public string OnMedal() => Pieces.Named("button-medal").Draw() + At(17.4, 13.8, Picture(), .333);

    public string Small() => At(2, 2, Picture(), 60 / 256.0);
}
