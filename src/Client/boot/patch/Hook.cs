using System.Reflection;
using Engine.device;

namespace Client.boot.patch;

/// <summary>What lies in the slot of a patched method. It knows no script engine, so that none is loaded until a script comes.</summary>
/// <param name="replacement">Takes the object, if there is one, then the arguments, and the type to return.</param>
internal sealed class Hook(FieldInfo slot, Func<object?[], Type, object?> replacement)
{
    /// <summary>Returned in the place of a result: the method runs as it was built.</summary>
    public static readonly object AsBuilt = new();

    private bool isRunning;

    /// <summary>Called by the first lines of the method. A replacement that calls its own method gets the one that was built.</summary>
    public object? Run(object? self, object?[] arguments, RuntimeTypeHandle result)
    {
        if (isRunning) return AsBuilt;
        isRunning = true;
        try
        {
            return replacement(self is null ? arguments : [self, .. arguments], Type.GetTypeFromHandle(result)!);
        }
        catch (Exception failure)
        {
            EngineLog.Warning($"The patch of {slot.Name} failed and is removed: {failure.Message}");
            Remove();
            return AsBuilt;
        }
        finally
        {
            isRunning = false;
        }
    }

    public void Install() => slot.SetValue(null, this);

    public void Remove() => slot.SetValue(null, null);

    /// <summary>Null: no marked class has that method.</summary>
    public static FieldInfo? SlotOf(string name) =>
        typeof(Hook).Assembly.GetTypes().Where(static type => type.IsDefined(typeof(PatchableAttribute)))
            .Select(type => type.GetField(name, BindingFlags.NonPublic | BindingFlags.Static)).FirstOrDefault(static slot => slot?.FieldType == typeof(Hook));
}
