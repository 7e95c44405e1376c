using System.Reflection;

namespace Dravenholt.Studio;

/// <summary>All that the studio can draw, gathered from the methods that are marked as families and boards.</summary>
public static class Catalogue
{
    private static readonly MethodInfo[] Drawers = [.. typeof(Catalogue).Assembly.GetTypes().SelectMany(t => t.GetMethods(BindingFlags.Public | BindingFlags.Static))];

    public static readonly Dictionary<string, Func<string>> Boards = Marked<BoardAttribute>().ToDictionary(m => m.Name.ToLowerInvariant(), m =>
        (Func<string>)(() => (string)m.Invoke(null, null)!));

    private static readonly ILookup<string, MethodInfo> Lists = Marked<FamilyAttribute>().ToLookup(m => m.GetCustomAttribute<FamilyAttribute>()!.Folder);

    public static IEnumerable<string> Families => Lists.Select(list => list.Key).Order(StringComparer.Ordinal);

    /// <summary>
    /// The drawings of one folder. A file that someone drew by hand and put under assets/art belongs to them, and wins over the
    /// studio's picture of the same name.
    /// </summary>
    /// <param name="language">What their words are written in; null: the game's own, traditional Chinese.</param>
    public static IEnumerable<Drawing> Family(string folder, Language? language = null)
    {
        var speaker = language ?? Language.Traditional;
        // Names and widths can depend on words, so the list is made in that language, too.
        var drawings = speaker.Speak<Drawing[]>(() => [.. Lists[folder].SelectMany(list => (IEnumerable<Drawing>)list.Invoke(null, null)!)]).Drawn;
        var byHand = ByHand(folder);
        var alone = byHand.Keys.Except(drawings.Select(drawing => drawing.Name)).Order(StringComparer.Ordinal).Select(name => Drawing.OfPage(name, byHand[name]));
        return [.. drawings.Concat(alone).Select(drawing => drawing with { Language = speaker, File = byHand.GetValueOrDefault(drawing.Name) })];
    }

    private static Dictionary<string, string> ByHand(string folder)
    {
        var place = Path.Combine(Table.Folder, folder);
        return Directory.Exists(place) ? Directory.EnumerateFiles(place, "*.svg").ToDictionary(file => Path.GetFileNameWithoutExtension(file)) : [];
    }

    private static IEnumerable<MethodInfo> Marked<T>() where T : Attribute => Drawers.Where(m => m.GetCustomAttribute<T>() is not null);
}
