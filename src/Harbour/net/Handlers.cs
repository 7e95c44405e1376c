using System.Reflection;

namespace Harbour.net;

/// <summary>Which room serves which command. A method that looks like a command but can't serve it stops the start.</summary>
public sealed class Handlers
{
    private readonly Dictionary<string, (IRoom Room, MethodInfo Method)> byCommand = [];

    public Handlers(IEnumerable<IRoom> rooms)
    {
        foreach (var room in rooms)
            foreach (var method in room.GetType().GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
                if (CMD.IdOf(method.Name) >= 0) Add(room, method);
    }

    /// <summary>The commands that some room serves.</summary>
    public IReadOnlyCollection<string> Served => byCommand.Keys;

    /// <summary>Null: nothing to say to a message that expects no answer.</summary>
    public object? Serve(string command, Captain captain, object ask)
    {
        var (room, method) = byCommand[command];
        return method.Invoke(room, BindingFlags.DoNotWrapExceptions, null, [captain, ask], null);
    }

    private void Add(IRoom room, MethodInfo method)
    {
        var name = method.Name;
        var where = $"{room.GetType().Name}.{name}";
        var ask = CMD.RequestType(name);
        var answer = CMD.AnswerType(name);

        if (!method.GetParameters().Select(p => p.ParameterType).SequenceEqual([typeof(Captain), ask]))
            throw new InvalidOperationException($"{where} must take a Captain and an up.{name}");
        if (method.ReturnType != answer && method.ReturnType != typeof(void))
            throw new InvalidOperationException($"{where} must return a down.{name} or nothing");
        if (!byCommand.TryAdd(name, (room, method)))
            throw new InvalidOperationException($"{where}: {byCommand[name].Room.GetType().Name} serves it already");
    }
}
