using System.Text.RegularExpressions;
using System.Xml.Linq;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Tables.texts;

/// <summary>Every line that stands in code and layouts, and so may be shown: of Chinese, and the few others for which assets/texts has another form.</summary>
public static partial class ClientTexts
{
    [GeneratedRegex(@"[\u3400-\u9fff]")]
    private static partial Regex Chinese { get; }

    public static IReadOnlyList<string> In(params string[] folders) =>
    [
        .. folders.SelectMany(static folder => Files(folder, "*.cs").SelectMany(Literals).Concat(Files(folder, "*.xml").SelectMany(Words)))
            .SelectMany(static text => text.Split('\n', '\r')).Where(text => Chinese.IsMatch(text) || Protocol.texts.Traditional.Of(text) != text).Distinct().Order(StringComparer.Ordinal)
    ];

    private static IEnumerable<string> Files(string folder, string pattern) =>
        Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Where(file => !Path.GetRelativePath(folder, file).Split('/', '\\').Any(part => part is "bin" or "obj"));

    private static IEnumerable<string> Literals(string file) =>
        SyntaxFactory.ParseTokens(File.ReadAllText(file)).Where(token => token.IsKind(SyntaxKind.StringLiteralToken)
            || token.IsKind(SyntaxKind.SingleLineRawStringLiteralToken) || token.IsKind(SyntaxKind.MultiLineRawStringLiteralToken)).Select(token => token.ValueText);

    private static IEnumerable<string> Words(string file)
    {
        foreach (var element in XDocument.Load(file).Descendants())
        {
            foreach (var attribute in element.Attributes()) yield return attribute.Value;
            foreach (var text in element.Nodes().OfType<XText>()) yield return string.Join('\n', text.Value.Split('\n').Select(static line => line.Trim()));
        }
    }
}
