using System.Collections;
using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Client.world.sea.routes;
using Engine.resources;

namespace Client.boot;

/// <summary>
/// Fetches, a little in each frame from the sign-in on, what windows would otherwise wait for at their first opening: their
/// code, their layouts, and the pictures that all of them share. Their own pictures are read as they open. It only saves time;
/// a window that comes sooner fetches all by itself.
/// </summary>
public static class WarmUp
{
    /// <summary>The atlases of which every window is made.</summary>
    private static readonly string[] Shared = ["ui", "btn"];

    /// <summary>Where code finds the pictures that windows show.</summary>
    private static readonly string[] Bundles = ["goods", "item", "captain", "shippic", "skill", "shop"];

    /// <summary>It closes at once, in whichever scene.</summary>
    private const string Curtain = "SceneChangeAni";

    /// <summary>Layouts whose large pictures nobody sees twice.</summary>
    private static readonly string[] Passing = ["MainLoading", "RoleCreate", "shareCapture"];

    public static Routine Begin() => Core.mono.Run(Steps());

    private static IEnumerator Steps()
    {
        yield return (Func<bool>)(static () => Scenes.ActiveName != SceneName.Main && !Screen.IsCovered);
        yield return Wait.Seconds(.5f);
        LinkCode();
        Pictures.Keep([.. Shared.SelectMany(OwnPictures.Sheets), .. Layouts.Sheets(Curtain)]);
        var all = Environment.GetEnvironmentVariable("KEEP")?.Split(',') ?? [];   // TEMP
        foreach (var b in OwnPictures.Files.Concat(Bundles.Select(Proxies.res.GetAb).Append(Proxies.lang.langAb).OfType<Bundle>()))
            foreach (var a in b.AtlasNames) if (all.Contains(a)) Pictures.Keep(b.FindAtlas(a)!.Sheets);
        if (all.Contains("backs")) foreach (var n in new[] { "scene/road", "scene/road_night", "scene/fight_calm", "scene/fight_carib", "scene/title_far", "scene/loading", "scene/reef", "scene/grotto" }) Pictures.Keep([Pictures.Get(n).Sheet]);
        ReadFiles([.. OwnPictures.Files, .. Bundles.Select(Proxies.res.GetAb).Append(Proxies.lang.langAb).OfType<Bundle>()]);
        Soundings.Prepare(Proxies.res.GetAb(ABNAME.EUROPE));
        yield return null;
        foreach (var name in Layouts.Names.Except(Passing).ToArray())
        {
            if (!Layouts.IsScene(name)) Layouts.Sheets(name);   // making it once reads all that it is made from
            yield return null;
        }
    }

    /// <summary>Lists their pictures, and leaves the files in the memory that the system has to spare: a window that opens doesn't wait for the disk.</summary>
    private static void ReadFiles(Bundle[] bundles) => Task.Run(() =>
    {
        foreach (var bundle in bundles) bundle.ReadAhead();   // if one can't be read, whoever needs it says so
    });

    /// <summary>Code that was compiled ahead is still linked at its first call. A Debug build would have to compile it all.</summary>
    [Conditional("RELEASE")]
    private static void LinkCode() => new Thread(static () =>
    {
        const BindingFlags own = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;
        var methods =
            from part in (Type[])[typeof(WarmUp), typeof(Loop), typeof(CMD)]
            from type in part.Assembly.GetTypes()
            where !type.ContainsGenericParameters && !type.IsSubclassOf(typeof(Delegate))
            from method in type.GetMethods(own).Concat<MethodBase>(type.GetConstructors(own))
            where method is { IsAbstract: false, ContainsGenericParameters: false }
            select method;
        foreach (var method in methods) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    }) { IsBackground = true, Name = "warm-up" }.Start();
}
