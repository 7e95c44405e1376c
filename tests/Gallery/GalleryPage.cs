using System.Reflection;
using Engine.frames;

namespace Gallery;

/// <summary>Marks a method of a page that opens one state worth seeing. It is listed in words: Busy_port is "Busy port".</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class CaseAttribute : Attribute;

/// <summary>
/// Shows one window or widget with sample data. Each case begins with an empty scene; the tests open all of them without a window.
/// </summary>
public abstract class GalleryPage
{
    /// <summary>An empty canvas over the whole window, for widgets. Windows bring their own.</summary>
    protected SceneObject Stage { get; private set; }

    /// <summary>Runs before each case. Null: the clock goes by itself.</summary>
    public virtual void Prepare(TimeProvider? time)
    {
        Loop.Reset(time, new Random(1));
        new SceneObject("camera").Add(new Camera { IsInterface = true, ClearColor = Color.Parse("#17203A") });
        Stage = new SceneObject("stage");
        Stage.Add<Canvas>();
    }
}

/// <summary>A page's state that can be opened by its name.</summary>
public sealed record GalleryCase(Type Page, MethodInfo Method)
{
    public string PageName => Page.Name.EndsWith("Page") ? Page.Name[..^4] : Page.Name;
    public string Room => Page.Namespace!.Split('.')[^1];
    public string Name => Method.Name.Replace('_', ' ');

    public void Open(TimeProvider? time = null)
    {
        var page = (GalleryPage)Activator.CreateInstance(Page)!;
        page.Prepare(time);
        Method.Invoke(page, BindingFlags.DoNotWrapExceptions, null, null, null);
    }

    public override string ToString() => $"{PageName}: {Name}";

    public static IReadOnlyList<GalleryCase> All { get; } =
    [
        .. from page in typeof(GalleryCase).Assembly.GetTypes()
           where page.IsSubclassOf(typeof(GalleryPage)) && !page.IsAbstract
           orderby page.Namespace, page.Name
           from method in page.GetMethods()
           where method.IsDefined(typeof(CaseAttribute))
           orderby method.MetadataToken
           select new GalleryCase(page, method),
    ];

    /// <summary>Of one page, by its name without regard to case, spaces or the like. Empty: there is no such page.</summary>
    public static GalleryCase[] Of(string page) => [.. All.Where(it => Plain(it.PageName) == Plain(page))];

    public static string Plain(string name) => string.Concat(name.Where(char.IsLetterOrDigit)).ToLowerInvariant();
}
