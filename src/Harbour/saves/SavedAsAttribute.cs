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

    /// <summary>Records of the wire need no such name: the peer holds them to their own.</summary>
    internal static string Of(Type type) =>
        type.GetCustomAttribute<SavedAsAttribute>()?.Name
        ?? (type.IsSubclassOf(typeof(Protocol.Record)) ? type.FullName! : throw new InvalidOperationException($"{type} is kept in the saves and needs a [SavedAs] name"));
}
