using System.Collections;
using System.Diagnostics;
using System.Reflection;
using System.Runtime.CompilerServices;
using Client.world.sea.routes;
using Engine.resources;

namespace Client.boot;

/// <summary>
/// Fetches, a little in each frame from the sign-in on, what windows would otherwise wait for at their first opening: their
/// code, layouts and pictures. It only saves time; a window that comes sooner fetches its own.
/// </summary>
public static class WarmUp
{
    /// <summary>Pictures that code chooses, so that no layout names them: atlases of the program, and bundles of the resource list.</summary>
    private static readonly string[]
        Atlases = ["ui", "btn", "sheets", "shine", "honour", "card", "people", "map", "minimap"],
        Bundles = ["goods", "item", "captain", "shippic", "voyage", "skill", "shop"];

    /// <summary>Layouts whose large pictures nobody sees twice.</summary>
    private static readonly string[] Passing = ["MainLoading", "RoleCreate", "shareCapture"];

    public static Routine Begin() => Core.mono.Run(Steps());

    private static IEnumerator Steps()
    {
        yield return (Func<bool>)(static () => Scenes.ActiveName != SceneName.Main && !Screen.IsCovered);
        yield return Wait.Seconds(.5f);
        LinkCode();
        Pictures.Keep(Atlases.SelectMany(OwnPictures.Sheets));
        foreach (var bundle in Bundles.Select(Proxies.res.GetAb).Append(Proxies.lang.langAb))
        {
            Pictures.Keep(bundle?.Sheets ?? []);
            yield return null;
        }
        Soundings.Prepare(Proxies.res.GetAb(ABNAME.EUROPE));
        yield return null;
        foreach (var name in Layouts.Names.Except(Passing).ToArray())
        {
            if (!Layouts.IsScene(name)) Pictures.Keep(Layouts.Sheets(name));
            yield return null;
        }
        Layouts.CloseFiles();
    }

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
            where !method.Attributes.HasFlag(MethodAttributes.PinvokeImpl)   // its library may be another system's
            select method;
        foreach (var method in methods) RuntimeHelpers.PrepareMethod(method.MethodHandle);
    })
    { IsBackground = true, Name = "warm-up" }.Start();
}
