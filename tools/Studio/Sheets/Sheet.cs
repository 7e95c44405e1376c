using System.Reflection;

namespace Dravenholt.Studio.Sheets;

/// <summary>The sheets of small pictures that the game looks up by name. Each line of sheets.txt names a recipe and what to put into it.</summary>
public static class Sheet
{
    private static readonly MethodInfo[] Recipes =
        [.. new[] { typeof(Plates), typeof(Ranks), typeof(Vignettes) }.SelectMany(t => t.GetMethods(BindingFlags.Public | BindingFlags.Static))];

    /// <summary>Each picture's name begins with its sheet, as its file stands in a folder of that name.</summary>
    public static IEnumerable<Drawing> Pictures() => Table.Read("sheets/sheets.txt", '\t', static cells =>
    {
        var name = $"{cells[0]}/{cells[1]}";
        var recipe = cells[4].Split(' ');
        var height = double.Parse(cells[3]);
        var text = cells.ElementAtOrDefault(7) ?? "";
        if (cells[2] == "-") return Words.Write(recipe[1], text, height) with { Name = name };
        var width = double.Parse(cells[2]);
        var edges = (cells.ElementAtOrDefault(6) ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return new Drawing(name, width, height, () => Draw(recipe, width, height, text)) { Edges = Edges.Read(edges) };
    });

    /// <summary>Calls a recipe with what it asks for: the picture's size, its text, or the values in the table.</summary>
    private static string Draw(string[] recipe, double width, double height, string text)
    {
        var method = Recipes.FirstOrDefault(m => m.Name == recipe[0]) ?? throw new ArgumentException($"No recipe is called {recipe[0]}.");
        object Value(ParameterInfo wanted, int i) => wanted.Name switch
        {
            "width" => width,
            "height" => height,
            "text" => text,
            _ when wanted.ParameterType == typeof(int) => int.Parse(recipe[i + 1]),
            _ => recipe[i + 1],
        };
        return (string)method.Invoke(null, [.. method.GetParameters().Select(Value)])!;
    }
}
