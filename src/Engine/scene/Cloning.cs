using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Engine.scene;

/// <summary>
/// Copies subtrees. What points into the copied tree points into the copy afterwards; listeners are not taken over,
/// since they belong to whoever registered them.
/// </summary>
internal static class Cloning
{
    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Fields = new();

    public static SceneObject Clone(SceneObject source, SceneObject? parent)
    {
        var twins = new Dictionary<object, object>(ReferenceEqualityComparer.Instance);
        var copy = CopyTree(source, parent, twins);
        foreach (var (original, twin) in twins)
            if (original is Behaviour) Rebind(twin, twins);
        foreach (var twin in twins.Values)
            if (twin is Behaviour behaviour) behaviour.OnCloned();
        copy.Active = source.Active;
        return copy;
    }

    private static SceneObject CopyTree(SceneObject source, SceneObject? parent, Dictionary<object, object> twins)
    {
        // Inactive until everything stands: no behaviour wakes up in half a tree.
        var copy = new SceneObject(source.Name, parent) { Active = false };
        twins[source] = copy;
        if (source.Rect is { } rect)
        {
            rect.CopyTo(copy.MakeRect());
            twins[rect] = copy.Rect!;
        }
        copy.Position = source.Position;
        copy.Scale = source.Scale;
        copy.Turn = source.Turn;
        copy.TurnOver = source.TurnOver;
        foreach (var behaviour in source.Behaviours) twins[behaviour] = copy.Add(behaviour.Copy());
        foreach (var child in source.Children) CopyTree(child, copy, twins).Active = child.Active;
        return copy;
    }

    private static void Rebind(object twin, Dictionary<object, object> twins)
    {
        foreach (var field in Fields.GetOrAdd(twin.GetType(), FieldsOf))
        {
            var value = field.GetValue(twin);
            if (value is null) continue;
            if (value is Delegate) field.SetValue(twin, null);
            else if (twins.TryGetValue(value, out var mine)) field.SetValue(twin, mine);
            else if (value is IList list and (Array or { IsFixedSize: false })) field.SetValue(twin, CopyList(list, twins));
        }
    }

    private static object CopyList(IList list, Dictionary<object, object> twins)
    {
        if (list is Array array)
        {
            var copy = (Array)array.Clone();
            if (array.GetType().GetElementType()!.IsClass && array.Rank == 1)
                for (var i = 0; i < copy.Length; i++)
                    if (copy.GetValue(i) is { } item && twins.TryGetValue(item, out var mine)) copy.SetValue(mine, i);
            return copy;
        }
        var fresh = (IList)Activator.CreateInstance(list.GetType())!;
        foreach (var item in list) fresh.Add(item is not null && twins.TryGetValue(item, out var mine) ? mine : item);
        return fresh;
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        var fields = new List<FieldInfo>();
        for (var t = type; t is not null && t != typeof(Behaviour); t = t.BaseType)
            fields.AddRange(t.GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
                .Where(f => !f.FieldType.IsValueType && f.FieldType != typeof(string)));
        return [.. fields];
    }
}
