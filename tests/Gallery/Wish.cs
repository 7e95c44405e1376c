/*
 * Reads the command line into an immutable record that the rest of the program acts on. Read goes
 * through the words once, and each option takes the word behind it. If a page was named, Choose
 * then looks up its cases or checks the round. A failure in either gives a Wish with nothing but a
 * Complaint, so look at that before any other property.
 */
using Client.boot;
using Client.boot.plat;
using Gallery.round;

namespace Gallery;

/// <summary>What was asked for on the command line.</summary>
/// <param name="Page">Null: the list.</param>
/// <param name="Shot">The picture to write. Null: a window.</param>
/// <param name="Port">Where tests may ask what the window shows. 0: nowhere.</param>
/// <param name="Complaint">Null: it can be done.</param>
public sealed record Wish(string? Page = null, string? Shot = null, string? Case = null, int Width = 1920, int Height = 1080, int Port = 0, string? Complaint = null)
{
    public const string Usage = "./gallery [en] [NAME [--case CASE] [--shot FILE.png [--after SECONDS]] [--size 1280x720]]\n" +
                                "./gallery [en] round --shot FOLDER [--case WORD] [--size 1280x720]   every scene and window of the veteran, in the running game";

    /// <summary>In place of a page: the way through the whole game.</summary>
    public const string Round = "round";

    /// <summary>When the picture is taken. By then windows have come to rest; what moves is worth a look before.</summary>
    public double Seconds { get; private init; } = 2;

    /// <summary>The page's cases that fit, the wanted one first.</summary>
    public GalleryCase[] Cases { get; private init; } = [];

    public static Wish Read(string[] words)
    {
        var wish = new Wish();
        for (var i = 0; i < words.Length; i++)
        {
            // Null behind the last word: a closing "--shot" then misses its own case and ends as
            // not understood.
            var value = i + 1 < words.Length ? words[i + 1] : null;
            switch (words[i])
            {
                case "--shot" when value is not null:
                    (wish, i) = (wish with { Shot = value }, i + 1);
                    break;
                case "--case" when value is not null:
                    (wish, i) = (wish with { Case = value }, i + 1);
                    break;
                // Read with a point in any locale, so "2.5" is two and a half. 0 and "NaN" are
                // refused.
                case "--after" when double.TryParse(value, System.Globalization.CultureInfo.InvariantCulture, out var seconds) && seconds is > 0 and <= 600:
                    (wish, i) = (wish with { Seconds = seconds }, i + 1);
                    break;
                case "--port" when int.TryParse(value, out var port):
                    (wish, i) = (wish with { Port = port }, i + 1);
                    break;
                case "--size" when value?.Split('x') is [var w, var h] && int.TryParse(w, out var width) && int.TryParse(h, out var height) &&
                                   width is > 0 and <= 8192 && height is > 0 and <= 8192:
                    (wish, i) = (wish with { Width = width, Height = height }, i + 1);
                    break;
                // Takes effect at once, and stays even if a later word brings a complaint. It
                // stands before the page name, which would otherwise swallow the language.
                case var language when LangType.IsSpoken(language):
                    Settings.Current.Language = language;
                    break;
                // Only the first name is the page; a second one falls through to the complaint.
                case var name when !name.StartsWith('-') && wish.Page is null:
                    wish = wish with { Page = name };
                    break;
                case var other:
                    return new Wish(Complaint: $"\"{other}\" isn't understood here.\n{Usage}");
            }
        }
        // Without a page the other options are read but not checked against anything.
        return wish.Page is null ? wish : wish.Choose();
    }

    private Wish Choose()
    {
        // The round has no GalleryCase, so it must be caught before the lookup, and Cases stays
        // empty.
        if (Page == Round)
        {
            if (Shot is null) return new Wish(Complaint: $"A round needs a folder for its pictures.\n{Usage}");
            return Case is null || Stops.All.Any(stop => stop.IsCalled(Case)) ? this
                : new Wish(Complaint: $"No stop of the round has \"{Case}\" in its name: {string.Join(", ", Stops.All.Select(static stop => stop.Name))}.");
        }
        var cases = GalleryCase.Of(Page!);
        if (cases.Length == 0) return new Wish(Complaint: $"\"{Page}\" has no page. {Catalogue.Near(Page!)}");
        if (Case is null) return this with { Cases = cases };
        // The beginning is enough, and the first fit wins: for DareHistory, "three" finds index 1.
        var chosen = Array.FindIndex(cases, it => GalleryCase.Plain(it.Name).StartsWith(GalleryCase.Plain(Case)));
        // The list is turned, not cut: 1 of Ten, Three, None gives Three, None, Ten. The
        // photographer takes the first, and the window can still walk through them all.
        return chosen < 0
            ? new Wish(Complaint: $"{cases[0].PageName} has no case \"{Case}\", but: {string.Join(", ", cases.Select(static it => it.Name))}.")
            : this with { Cases = [.. cases[chosen..], .. cases[..chosen]] };
    }
}
