/*
 * Groups GalleryCase.All by room and page for the list, and searches the same pages for names like
 * a mistyped one.
 */
namespace Gallery;

/// <summary>The list of all pages.</summary>
internal static class Catalogue
{
    public static void Print()
    {
        foreach (var room in GalleryCase.All.GroupBy(static it => it.Room))
        {
            Console.WriteLine(room.Key);
            foreach (var page in room.GroupBy(static it => it.PageName))
                Console.WriteLine($"  {page.Key,-24} {string.Join(" · ", page.Select(static it => it.Name))}");
        }
        Console.WriteLine($"\n{Wish.Usage}");
    }

    /// <summary>A sentence that helps on after a slip.</summary>
    public static string Near(string name)
    {
        var wanted = GalleryCase.Plain(name);
        // Either name may contain the other: "darerankings" brings up Dare, DareRank and Rank. A
        // name without letters or digits becomes "", which fits all pages.
        var near = GalleryCase.All.Select(static it => it.PageName).Distinct()
            .Where(page => GalleryCase.Plain(page) is var plain && (plain.Contains(wanted) || wanted.Contains(plain))).ToArray();
        return near.Length > 0 ? $"Did you mean {string.Join(" or ", near)}?" : "./gallery lists all.";
    }
}
