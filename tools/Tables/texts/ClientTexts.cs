using System.Text.RegularExpressions;
using System.Xml.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Tables.texts;

/// <summary>
/// Every line that stands in code and layouts and that a language may say in its own way: Chinese, its brackets, and what only puts
/// values together, such as "{0}+{1}".
/// </summary>
public static partial class ClientTexts
{
    [GeneratedRegex(@"[\u3400-\u9fff\u3001-\u301f]|\{\d")]
    private static partial Regex Sayable { get; }

    public static IReadOnlyList<string> In(params string[] folders) =>
        [.. folders.SelectMany(Places).Select(static place => place.Text).Distinct().Order(StringComparer.Ordinal)];

    /// <summary>The same with the files where they stand, told from the folder on.</summary>
    public static IEnumerable<(string Text, string File)> Places(string folder) =>
        from file in Files(folder, "*.cs").Concat(Files(folder, "*.xml"))
        from text in file.EndsWith(".cs", StringComparison.Ordinal) ? Literals(file) : Words(file)
        from line in text.Split('\n', '\r')
        where Sayable.IsMatch(line)
        select (line, Path.GetRelativePath(folder, file).Replace('\\', '/'));

    private static IEnumerable<string> Files(string folder, string pattern) =>
        Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Where(file => !Path.GetRelativePath(folder, file).Split('/', '\\').Any(part => part is "bin" or "obj"));

    /// <summary>Also what stands between the values of an interpolated string, and the texts within them.</summary>
    private static IEnumerable<string> Literals(string file) =>
        CSharpSyntaxTree.ParseText(File.ReadAllText(file), new CSharpParseOptions(LanguageVersion.Preview)).GetRoot().DescendantTokens()
            .Where(static token => token.Kind() is SyntaxKind.StringLiteralToken or SyntaxKind.SingleLineRawStringLiteralToken
                or SyntaxKind.MultiLineRawStringLiteralToken or SyntaxKind.InterpolatedStringTextToken)
            .Select(static token => token.ValueText);

    private static IEnumerable<string> Words(string file)
    {
        foreach (var element in XDocument.Load(file).Descendants())
        {
            foreach (var attribute in element.Attributes()) yield return attribute.Value;
            foreach (var text in element.Nodes().OfType<XText>()) yield return string.Join('\n', text.Value.Split('\n').Select(static line => line.Trim()));
        }
    }
}
