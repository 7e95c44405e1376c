using System.Globalization;
using System.Numerics;
using System.Reflection;
using System.Xml.Linq;
using Engine.scene;
using Engine.view;

namespace Engine.layouts;

/// <summary>
/// An element with a capital letter is a behaviour of the program: &lt;DelaySuicide delay="2"/&gt; finds the class of that name and
/// sets its properties and fields.
/// </summary>
internal static class BehaviourReader
{
    private static readonly Dictionary<string, Type> Types = [];

    public static Behaviour Read(Element on, XElement written)
    {
        var behaviour = Create<Behaviour>(on, written.Name.LocalName);
        foreach (var attribute in written.Attributes())
        {
            var name = attribute.Name.LocalName;
            const BindingFlags open = BindingFlags.Instance | BindingFlags.Public | BindingFlags.IgnoreCase;
            MemberInfo member = (MemberInfo?)behaviour.GetType().GetProperty(name, open) ?? behaviour.GetType().GetField(name, open)
                ?? throw on.Fault($"{behaviour.GetType().Name} has no \"{name}\" to set.");
            if (member is PropertyInfo property) property.SetValue(behaviour, Convert(on, name, attribute.Value, property.PropertyType));
            else ((FieldInfo)member).SetValue(behaviour, Convert(on, name, attribute.Value, ((FieldInfo)member).FieldType));
        }
        return behaviour;
    }

    public static T Create<T>(Element on, string name) where T : Behaviour
    {
        if (!Types.TryGetValue(name, out var type))
        {
            type = AppDomain.CurrentDomain.GetAssemblies().Where(static a => !a.IsDynamic && Uses(a)).SelectMany(static a => a.GetTypes())
                .FirstOrDefault(t => t.Name == name && t.IsSubclassOf(typeof(Behaviour)) && !t.IsAbstract)
                ?? throw on.Fault($"There is no behaviour {name}; correct the name, or write the class.");
            Types[name] = type;
        }
        return Activator.CreateInstance(type) as T ?? throw on.Fault($"{name} is no {typeof(T).Name}.");
    }

    private static bool Uses(Assembly assembly) =>
        assembly == typeof(Behaviour).Assembly || assembly.GetReferencedAssemblies().Any(static r => r.Name == typeof(Behaviour).Assembly.GetName().Name);

    private static object? Convert(Element on, string name, string text, Type type)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string)) return text;
        if (type == typeof(Picture)) return Pictures.Get(text);
        try
        {
            if (type == typeof(Color)) return Color.Parse(Styles.Color(text) ?? text);
            if (type.IsEnum) return Enum.Parse(type, text, true);
            if (type != typeof(Vector2)) return System.Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
            var parts = text.Split(' ');
            return new Vector2(float.Parse(parts[0], CultureInfo.InvariantCulture), float.Parse(parts[^1], CultureInfo.InvariantCulture));
        }
        catch (Exception wrong) when (wrong is FormatException or ArgumentException or OverflowException)
        {
            var choices = type.IsEnum ? $"; write one of {string.Join(", ", Enum.GetNames(type))}" : "";
            throw on.Fault($"{name}=\"{text}\" is no {type.Name}{choices}.");
        }
    }
}
