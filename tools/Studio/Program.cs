using System.Collections.Concurrent;
using System.Diagnostics;
using Dravenholt.Studio;

const string Help = """
    list                            all boards and families
    shot BOARD FILE [SCALE]         one board as .png or .svg
    boards FOLDER                   every board as .png, 1280 wide
    export FOLDER [FAMILY…] [--png] [--en]
                                    every drawing of the families, as .svg or as pixels, in traditional Chinese or in English
    """;
switch (args)
{
    case ["shot", var name, var file, .. var rest] when Catalogue.Boards.TryGetValue(name.ToLowerInvariant(), out var board):
        Picture.Save(board(), file, rest is [var scale] ? double.Parse(scale) : 1);
        break;
    case ["boards", var folder]:
        Parallel.ForEach(Catalogue.Boards, board => Picture.Show(board.Value(), Path.Combine(folder, board.Key + ".png"), 1280));
        break;
    case ["export", var folder, .. var rest]:
        var clock = Stopwatch.StartNew();
        var ending = rest.Contains("--png") ? ".png" : ".svg";
        var wanted = rest.Where(word => !word.StartsWith("--")).ToArray();
        var language = rest.Contains("--en") ? Language.English : Language.Traditional;
        var families = wanted is [] ? Catalogue.Families : wanted;
        var all = families.SelectMany(family => Catalogue.Family(family, language), (family, drawing) => (Folder: family, Drawing: drawing)).ToArray();
        // one by one and the largest first, so that no core is left with a heap of scenes at the end
        Parallel.ForEach(Partitioner.Create(all.OrderByDescending(one => one.Drawing.Width * one.Drawing.Height), EnumerablePartitionerOptions.NoBuffering), one =>
        {
            var name = $"{one.Folder}/{one.Drawing.Name}";
            try { Picture.Save(one.Drawing.Svg, Path.Combine(folder, name + ending)); }
            catch (Exception fault) { Console.Error.WriteLine($"{name}: {fault.Message}"); Environment.ExitCode = 1; }
        });
        foreach (var family in all.GroupBy(one => one.Folder)) Console.WriteLine($"{family.Count(),5} {family.Key}");
        Console.WriteLine($"{all.Length,5} pictures in {clock.Elapsed.TotalSeconds:0.0} s");
        break;
    default:
        Console.WriteLine($"{Help}\n\nboards:   {string.Join(' ', Catalogue.Boards.Keys.Order())}\nfamilies: {string.Join(' ', Catalogue.Families)}");
        break;
}
