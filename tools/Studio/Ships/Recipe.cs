using System.Globalization;

namespace Dravenholt.Studio.Ships;

/// <summary>One line of ships.txt.</summary>
public sealed record Recipe(int Id, string Name, string Kind, int Quality, double Size, Form Form, string[] Masts, string Head, int Guns,
    Tone Hull, Tone Band, Tone Trim, Tone Sail, Tone Accent, string Emblem, string Figure, HashSet<string> Extras)
{
    private static readonly Lazy<Recipe[]> Book = new(static () => Table.Read("ships/ships.txt", '|', Read));
    public static Recipe[] All => Book.Value;
    public bool Has(string extra) => Extras.Contains(extra);
    /// <summary>How far the keel is above the water, in lengths of the hull.</summary>
    public float Lift => Has("globes") ? .15f : 0;
    public bool Torn => Has("ghost") || Has("damaged");
    public Recipe Moored => this with { Extras = [.. Extras, "moored"] };
    public Recipe Damaged => this with { Extras = [.. Extras, "damaged"] };
    public static Recipe Of(int id) => All.First(r => r.Id == id);

    private static Recipe Read(string[] cells)
    {
        string[] kind = Words(cells[1]), masts = Words(cells[2]), paints = Words(cells[4]), trim = Words(cells[5]);
        var title = Words(cells[0]);
        return new(int.Parse(title[0]), title[1], kind[0], int.Parse(kind[2]), double.Parse(kind[3], CultureInfo.InvariantCulture), Form.All[kind[1]],
            masts[..^1], masts[^1], int.Parse(cells[3]), Paint.Pot(paints[0]), Paint.Pot(paints[1]), Paint.Pot(paints[2]), Paint.Pot(paints[3]), Paint.Pot(paints[4]),
            trim[0], trim[1], [.. trim[2..]]);
    }

    private static string[] Words(string cell) => cell.Split(' ', StringSplitOptions.RemoveEmptyEntries);
}
