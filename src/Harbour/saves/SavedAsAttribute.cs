using System.Reflection;

namespace Harbour.saves;

/// <summary>
/// The name under which records of a class lie in the saves. The class may be renamed and moved; this name stays, or all
/// that players have is lost to it.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SavedAsAttribute(string name) : Attribute
{
    public string Name => name;

    /// <summary>Two classes with one name would each write over what the other has saved.</summary>
    public static void MustDiffer(IEnumerable<Type> types)
    {
        var names = new HashSet<string>();
        foreach (var type in types)
            if (type.GetCustomAttribute<SavedAsAttribute>() is { } saved && !names.Add(saved.Name))
                throw new InvalidOperationException($"{type} is saved as \"{saved.Name}\", and so is another class");
    }

    /// <summary>Records of the wire need no such name: the peer holds them to their own.</summary>
    internal static string Of(Type type) =>
        type.GetCustomAttribute<SavedAsAttribute>()?.Name
        ?? (type.IsSubclassOf(typeof(Protocol.Record)) ? type.FullName! : throw new InvalidOperationException($"{type} is kept in the saves and needs a [SavedAs] name"));
}
