using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.PortableExecutable;
using System.Text.RegularExpressions;
using Client.net;
using Client.shop.pay;
using Harbour.net;
using Protocol;

namespace Tests.harbour;

/// <summary>Client and harbour speak of the same commands. Both are asked as they were built, so no list has to be kept.</summary>
public sealed partial class CommandSweepTests
{
    /// <summary>Lines of other requests, which never travel alone.</summary>
    private static readonly string[] Nested = [CMD.IdNum, CMD.Pos];

    /// <summary>Whatever isn't plainly a request: listeners also stand in tables.</summary>
    [GeneratedRegex(@"(?<!(?:Send|Answered)\()\bCMD\.(\w+)")]
    private static partial Regex Awaited { get; }

    [Fact]
    public void Every_command_that_the_client_sends_is_served()
    {
        using var harbour = new TestHarbour();
        var payments = PayWay.All.SelectMany(static way => (string[])[way.Command, way.Report, way.Consume]).Where(IsCommand);
        var sent = MadeBy<Connection>("messages.up").Union(payments).Except(Nested).ToList();
        Assert.Contains(CMD.ExBuy, sent);
        Assert.Equal("", string.Join(' ', sent.Except(harbour.Get<Handlers>().Served)));
    }

    [Fact]
    public void Every_message_that_the_client_waits_for_has_a_sender()
    {
        var awaited = Directory.EnumerateFiles(Path.Combine(Repository.Root, "src", "Client"), "*.cs", SearchOption.AllDirectories)
            .Where(static file => Path.GetFileNameWithoutExtension(file) is not (nameof(CMDTips) or nameof(PayWay)))
            .SelectMany(static file => Awaited.Matches(File.ReadAllText(file))).Select(static found => found.Groups[1].Value).Where(IsCommand).ToHashSet();
        Assert.Contains(CMD.TaskUpdate, awaited);
        // A few records are made by generic code, and only named as what a method returns.
        var returned = from type in typeof(Handlers).Assembly.GetTypes()
                       from method in type.GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance)
                       where method.ReturnType.Namespace == "messages.down"
                       select method.ReturnType.Name;
        Assert.Equal("", string.Join(' ', awaited.Except(returned).Except(MadeBy<Handlers>("messages.down"))));
    }

    private static bool IsCommand(string name) => CMD.IdOf(name) >= 0;

    /// <summary>The records of a namespace whose constructors the assembly of T calls.</summary>
    private static HashSet<string> MadeBy<T>(string space)
    {
        using var file = new PEReader(File.OpenRead(typeof(T).Assembly.Location));
        var code = file.GetMetadataReader();
        return
        [
            .. from member in code.MemberReferences.Select(code.GetMemberReference)
               where member.Parent.Kind == HandleKind.TypeReference && code.GetString(member.Name) == ".ctor"
               let type = code.GetTypeReference((TypeReferenceHandle)member.Parent)
               where code.GetString(type.Namespace) == space
               select code.GetString(type.Name),
        ];
    }
}
