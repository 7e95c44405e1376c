using System.Collections;
using System.Reflection;
using Protocol;

namespace Tests.protocol;

/// <summary>Every record of the wire and of the tables, with every field filled, comes back as it went.</summary>
public class CatalogueTests
{
    /// <summary>A command that was put between others or taken out shifts all that follow, and no other operator understands them.</summary>
    [Fact]
    public void Commands_keep_the_ids_that_other_operators_know() => Assert.Equal(419, CMD.IdOf(CMD.BenefitInfo));

    [Fact]
    public void All_commands_travel_both_ways()
    {
        foreach (var (name, id) in CMD.ALL.Select((name, id) => (name, id)))
        {
            var answer = Filled(CMD.AnswerType(name));
            var back = BinaryCodec.UnpackMsg(BinaryCodec.PackAnswer(new ServerFrame(name, answer, 7, 9)));
            Assert.Equal((name, 7, 9, Text(answer)), (back.Cmd, back.Status, back.Cid, Text(back.Record)));

            if (CMD.RequestType(name) is not { } type) continue;
            var ask = Filled(type);
            var packet = new Packet { cmd = name, msg = ask, roleid = "captain", cid = 3, pid = 4 };
            var frame = BinaryCodec.UnpackPacket(BinaryCodec.PackMsg(packet), "captain".Length);
            Assert.Equal(("captain", id, 3, 4), (frame.RoleId, frame.Command, frame.Cid, frame.Pid));
            Assert.Equal(Text(ask), Text(Records.Decode(type, frame.Body)));
        }
    }

    [Fact]
    public void All_tables_travel()
    {
        var param = (protobufdata.Param)Filled(typeof(protobufdata.Param));
        Assert.Equal(Text(param), Text(Records.Decode<protobufdata.Param>(Records.Encode(param))));
    }

    /// <summary>A record in which no two neighbouring fields have the same value.</summary>
    private static object Filled(Type type, int depth = 0)
    {
        var record = Activator.CreateInstance(type)!;
        var number = 1;
        foreach (var field in Fields(type))
        {
            var kind = field.PropertyType;
            if (field.GetValue(record) is IList list)
            {
                var element = kind.GetGenericArguments()[0];
                if (depth < 4 || Plain(element)) for (var i = 0; i < 2; i++) list.Add(Value(element, ++number, depth));
            }
            else if (depth < 4 || Plain(kind)) field.SetValue(record, Value(kind, ++number, depth));
        }
        return record;
    }

    private static object Value(Type type, int number, int depth) => Plain(type)
        ? type == typeof(bool) ? true : type == typeof(int) ? -number : Convert.ChangeType(number * 1001, type)
        : Filled(type, depth + 1);

    private static string Text(object value) => value switch
    {
        string or ValueType => value.ToString()!,
        IList list => $"[{string.Join(" ", list.Cast<object>().Select(Text))}]",
        _ => $"{{{string.Join(" ", Fields(value.GetType()).Select(f => f.GetValue(value) is { } v ? f.Name + ":" + Text(v) : ""))}}}",
    };

    private static bool Plain(Type type) => type.IsPrimitive || type == typeof(string);

    private static PropertyInfo[] Fields(Type type) =>
        type.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly);
}
