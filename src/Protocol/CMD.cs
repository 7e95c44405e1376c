using System.Collections.Frozen;

namespace Protocol;

public static partial class CMD
{
    private static readonly FrozenDictionary<string, int> Ids;
    private static readonly Type?[] Requests;
    private static readonly Type[] Answers;

    /// <summary>Runs after ALL is made, which stands in the part that the build writes.</summary>
    static CMD()
    {
        Ids = ALL.Select((name, id) => (name, id)).ToFrozenDictionary(c => c.name, c => c.id);
        Requests = ALL.Select(name => Type.GetType("messages.up." + name)).ToArray();
        Answers = ALL.Select(name => Type.GetType("messages.down." + name, throwOnError: true)!).ToArray();
    }

    /// <summary>The place of a name in ALL, or -1.</summary>
    public static int IdOf(string name) => Ids.GetValueOrDefault(name, -1);

    /// <summary>The record that the client sends with a command; null: the client never sends it.</summary>
    public static Type? RequestType(string name) => Requests[Ids[name]];

    /// <summary>The record that the server answers or pushes with a command.</summary>
    public static Type AnswerType(string name) => Answers[Ids[name]];
}
