using System.Xml;
using System.Xml.Linq;
using Engine.device;

namespace Engine.layouts;

/// <summary>A layout's file. "module/exchange" is exchange.xml, wherever its source lies: the build puts all of them into one folder.</summary>
internal sealed record LayoutFile(string Path, XElement Root)
{
    private static readonly Dictionary<string, LayoutFile?> Files = new(StringComparer.OrdinalIgnoreCase);
    private static Dictionary<string, string>? paths;   // null: not looked yet

    public static string Folder => System.IO.Path.Combine(Device.Current.AssetFolder, "layouts");

    public static IEnumerable<string> Names => Paths.Keys;

    private static Dictionary<string, string> Paths => paths ??= Directory.Exists(Folder)
        ? Directory.EnumerateFiles(Folder, "*.xml").ToDictionary(static f => System.IO.Path.GetFileNameWithoutExtension(f), StringComparer.OrdinalIgnoreCase)
        : new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Null: there is no such layout.</summary>
    public static LayoutFile? Find(string name)
    {
        var last = name[(name.LastIndexOf('/') + 1)..];
        if (Files.TryGetValue(last, out var known)) return known;
        return Files[last] = Paths.TryGetValue(last, out var path) ? Read(path, File.ReadAllText(path)) : null;
    }

    /// <summary>These files instead of those beside the program. Their faults come back, twins among them.</summary>
    public static IEnumerable<LayoutFault> Take(IEnumerable<string> files)
    {
        Forget();
        paths = new(StringComparer.OrdinalIgnoreCase);
        foreach (var file in files)
        {
            var name = System.IO.Path.GetFileNameWithoutExtension(file);
            if (!paths.TryAdd(name, file)) yield return new LayoutFault(file, 1, $"There is another layout of this name: {paths[name]}. Rename one of them.");
        }
    }

    /// <summary>A layout that lies in no file, for tests.</summary>
    public static void Add(string name, string text) => Files[name] = Read(name + ".xml", text);

    /// <summary>Keeps nothing of what can be read again.</summary>
    public static void Close()
    {
        foreach (var name in Paths.Keys) Files.Remove(name);
    }

    public static void Forget()
    {
        Files.Clear();
        paths = null;
    }

    public static LayoutFile Read(string path, string text)
    {
        try
        {
            return new LayoutFile(path, XDocument.Parse(text, LoadOptions.SetLineInfo).Root!);
        }
        catch (XmlException broken)
        {
            throw new LayoutFault(path, broken.LineNumber, broken.Message);
        }
    }
}
