using System.Collections;
using System.Reflection;
using Protocol;
using Record = Protocol.Record;

namespace Tests.voyage.wild;

/// <summary>An operator whose server has lost its mind: it says things twice, too late, to the wrong question, or wrong.</summary>
internal sealed class Spoiler(Random chance, Diary diary)
{
    private const int Many = 300;

    private static readonly string[] Texts =
        ["", "\0\r\n\t\u202e", "<color=#ff0000><size=9999>x", "{0}{1}{", "a|b|c,d;e:f", "999999999999999999", "../../x", new('長', 20_000)];

    private readonly Queue<byte[]> late = [];

    /// <summary>What arrives in the place of this frame.</summary>
    public IEnumerable<byte[]> Spoil(byte[] frame)
    {
        if (chance.Next(2) == 0) yield return frame;
        else
        {
            var it = BinaryCodec.UnpackMsg(frame);
            switch (chance.Next(14))
            {
                case 0: diary.Mishap("Said twice", it.Cmd); yield return frame; yield return frame; break;
                case 1: diary.Mishap("Said late", it.Cmd); late.Enqueue(frame); break;
                case 2: yield return Changed("Answers another call", it with { Cid = (ushort)(it.Cid + chance.Next(-2, 3)) }); break;
                case 3: yield return Changed("Said unasked", it with { Cid = 0 }); break;
                case 4: yield return Changed("Emptied", it with { Record = Empty(it.Cmd) }); break;
                case 5:
                    var other = CMD.ALL[chance.Next(CMD.ALL.Length)];
                    yield return Changed("Exchanged", it with { Cmd = other, Record = Empty(other) });
                    break;
                default:
                    for (var n = chance.Next(1, 4); n > 0; n--) Change((Record)it.Record);
                    yield return Changed("Falsified", it);
                    break;
            }
        }
        if (late.Count > 0 && chance.Next(3) == 0) yield return late.Dequeue();
    }

    private byte[] Changed(string how, ServerFrame frame)
    {
        diary.Mishap(how, frame.Cmd);
        return BinaryCodec.PackAnswer(frame);
    }

    private static object Empty(string cmd) => Activator.CreateInstance(CMD.AnswerType(cmd)!)!;

    /// <summary>One field, here or in what the record holds.</summary>
    private void Change(Record record)
    {
        var fields = record.GetType().GetProperties(BindingFlags.Public | BindingFlags.Instance).Where(static it => it is { CanRead: true, CanWrite: true }).ToArray();
        if (fields.Length == 0) return;
        var field = fields[chance.Next(fields.Length)];
        var old = field.GetValue(record);
        if (old is Record inner && chance.Next(4) > 0) Change(inner);
        else if (old is IList list) Change(list, field.PropertyType.GetGenericArguments()[0]);
        else if (field.PropertyType.IsSubclassOf(typeof(Record))) field.SetValue(record, old is null ? Activator.CreateInstance(field.PropertyType) : null);
        else field.SetValue(record, Wrong(field.PropertyType));
    }

    private void Change(IList list, Type element)
    {
        if (list.Count > 0 && list[0] is Record && chance.Next(4) > 0)
        {
            Change((Record)list[chance.Next(list.Count)]!);
            return;
        }
        var more = element.IsSubclassOf(typeof(Record)) ? Activator.CreateInstance(element)! : Wrong(element);
        switch (chance.Next(4))
        {
            case 0: list.Clear(); break;
            case 1: for (var n = 0; n < Many; n++) list.Add(more); break;
            case 2: list.Add(more); break;
            default: if (list.Count > 0) list.RemoveAt(chance.Next(list.Count)); break;
        }
    }

    private object Wrong(Type type) =>
        type == typeof(string) ? Texts[chance.Next(Texts.Length)]
        : type == typeof(int) ? Any(0, -1, 1, 7, 99_999, int.MaxValue, int.MinValue)
        : type == typeof(long) ? Any(0L, -1L, 5L, 1L << 40, long.MaxValue, long.MinValue)
        : type == typeof(float) ? Any(0f, -1f, float.NaN, float.MaxValue)
        : chance.Next(2) == 0;

    private T Any<T>(params T[] values) => values[chance.Next(values.Length)];
}
