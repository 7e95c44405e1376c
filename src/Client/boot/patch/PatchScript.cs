using Engine.device;
using MoonSharp.Interpreter;

namespace Client.boot.patch;

/// <summary>
/// A Lua engine without files or system. A script gets <c>hook("Class.Method", f)</c>, the client's classes by their names,
/// and the public members of their objects, as far as they are <see cref="Allowed"/>.
/// </summary>
public sealed class PatchScript
{
    private readonly Script lua = new(CoreModules.Preset_HardSandbox);
    private readonly Patience patience = new();
    private readonly List<Hook> hooks = [];

    public PatchScript()
    {
        UserData.RegistrationPolicy = new Allowed();
        UserData.RegisterType(Allowed.AskingOnly());
        lua.AttachDebugger(patience);
        lua.Options.DebugPrint = Log.C;
        lua.Globals["hook"] = (Action<string, Closure>)Install;
        lua.Globals.MetaTable = new Table(lua) { ["__index"] = (Func<Table, string, DynValue>)(static (_, name) => ClassNamed(name)) };
    }

    public void Run(string text) => Call(lua.LoadString(text, codeFriendlyName: "chunk").Function, []);

    public void RemoveHooks()
    {
        foreach (var hook in hooks) hook.Remove();
        hooks.Clear();
    }

    private void Install(string name, Closure function)
    {
        if (Hook.SlotOf(name) is not { } slot)
        {
            EngineLog.Warning($"{name} can't be patched.");
            return;
        }
        hooks.Add(new Hook(slot, (arguments, result) => As(result, Call(function, arguments))));
        hooks[^1].Install();
    }

    // As a coroutine, because one that fails takes its stack with it.
    private DynValue Call(Closure function, object?[] arguments) => patience.During(() =>
        lua.CreateCoroutine(function).Coroutine.Resume([.. arguments.Select(argument => DynValue.FromObject(lua, argument))]).ToScalar());

    private static object? As(Type result, DynValue value) =>
        result == typeof(void) ? null : typeof(DynValue).GetMethod(nameof(DynValue.ToObject), 1, [])!.MakeGenericMethod(result).Invoke(value, null);

    private static DynValue ClassNamed(string name)
    {
        var found = typeof(Hook).Assembly.GetExportedTypes().FirstOrDefault(type => type.Name == name && Allowed.Has(type));
        return found is null ? DynValue.Nil : UserData.CreateStatic(UserData.RegisterType(found));
    }
}
