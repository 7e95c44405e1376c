using Engine.scene;
using Engine.view;

namespace Engine.layouts;

/// <summary>Scene objects from layout files. How to write one stands in README.md beside this file.</summary>
public static class Layouts
{
    private static readonly Dictionary<string, Element> Arranged = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Every text that stands in a layout passes through here before it is shown, with the name of the layout.</summary>
    public static Func<string, string, string> Translate { get; set; } = static (text, _) => text;

    /// <summary>Is given every element that says guide="id", while it is built.</summary>
    public static Action<SceneObject, int> MarkForGuide { get; set; } = static (_, _) => { };

    public static bool Exists(string name) => LayoutFile.Find(name) is not null;

    /// <summary>It has several roots and stands alone.</summary>
    public static bool IsScene(string name) => LayoutFile.Find(name)?.Root.Name.LocalName == "scene";

    /// <summary>All layouts that the program has.</summary>
    public static IEnumerable<string> Names => LayoutFile.Names;

    /// <summary>A new copy of the layout, in the middle of its parent or, without one, at the top of the scene.</summary>
    public static SceneObject Build(string name, SceneObject? parent = null)
    {
        var last = name[(name.LastIndexOf('/') + 1)..];
        return Building.Build(Arrange(last), last, parent);
    }

    /// <summary>Gives a layout that lies in no file, for samples and tests.</summary>
    public static void Add(string name, string layout)
    {
        Arranged.Remove(name);
        LayoutFile.Add(name, layout);
    }

    /// <summary>From a text instead of a file, for what is shown only once.</summary>
    public static SceneObject BuildText(string layout, SceneObject? parent = null)
    {
        var root = Opening.Open(LayoutFile.Read("text.xml", layout));
        Arranging.Arrange(root);
        return Building.Build(root, root.Name ?? root.Kind, parent);
    }

    /// <summary>All roots of a scene. Set as Scenes.Builder.</summary>
    public static void BuildScene(string name)
    {
        if (!Exists(name))
        {
            _ = new SceneObject(name);
            return;
        }
        foreach (var root in Arrange(name).Inner) Building.Build(root, root.Name ?? root.Kind, null);
    }

    /// <summary>All that the pictures of a layout lie on.</summary>
    public static IReadOnlyList<Sheet> Sheets(string name)
    {
        var asleep = new SceneObject("foresight") { Active = false };
        try
        {
            var root = Arrange(name);
            foreach (var top in root.Kind == "scene" ? root.Inner : [root]) Building.Build(top, top.Name ?? name, asleep);
            return [.. asleep.GetBelow<ui.Image>().Select(static image => image.Picture?.Sheet).OfType<Sheet>().Distinct()];
        }
        finally
        {
            asleep.DestroyNow();
        }
    }

    /// <summary>For when all layouts have been placed: their files are as large in memory again, and seldom needed.</summary>
    public static void CloseFiles() => LayoutFile.Close();

    /// <summary>Places everything anew, after a change of the language: many things are as wide as their texts.</summary>
    public static void ForgetPlaces() => Arranged.Clear();

    /// <summary>Reads texts, styles and files anew, after a change of the files.</summary>
    public static void Forget()
    {
        ForgetPlaces();
        LayoutFile.Forget();
        Styles.Forget();
    }

    private static Element Arrange(string name)
    {
        if (Arranged.TryGetValue(name, out var known)) return known;
        var root = Opening.Open(LayoutFile.Find(name) ?? throw new FileNotFoundException($"There is no layout {name}.xml in {LayoutFile.Folder}."));
        Arranging.Arrange(root);
        return Arranged[name] = root;
    }

    /// <summary>All that is wrong in these files.</summary>
    public static IReadOnlyList<LayoutFault> Check(IEnumerable<string> files) => [.. LayoutFile.Take(files), .. Names.SelectMany(Check)];

    /// <summary>Builds it once, without waking anything in it, and says what is wrong.</summary>
    public static IReadOnlyList<LayoutFault> Check(string name) => Check(name, withPictures: false);

    /// <param name="withPictures">A build draws them only later.</param>
    public static IReadOnlyList<LayoutFault> Check(string name, bool withPictures)
    {
        var asleep = new SceneObject("check") { Active = false };
        try
        {
            var root = Arrange(name);
            foreach (var top in root.Kind == "scene" ? root.Inner : [root]) Building.Build(top, top.Name ?? name, asleep);
            return [.. Slips(root, withPictures)];
        }
        catch (LayoutFault fault)
        {
            return [fault];
        }
        finally
        {
            asleep.DestroyNow();
        }
    }

    private static IEnumerable<LayoutFault> Slips(Element e, bool withPictures) =>
        [.. e.Unread(), .. withPictures ? e.Lost() : [], .. e.Inner.SelectMany(inner => Slips(inner, withPictures))];
}
