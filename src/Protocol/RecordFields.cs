using ProtoBuf;
using ProtoBuf.Serializers;

namespace Protocol;

/// <summary>The kinds of fields that records have. What is at its default is not written.</summary>
internal static class RecordFields
{
    public static void Int32(this ref ProtoWriter.State to, int tag, int value)
    {
        if (value != 0) to.WriteInt32Varint(tag, value);
    }

    public static void Int64(this ref ProtoWriter.State to, int tag, long value)
    {
        if (value == 0) return;
        to.WriteFieldHeader(tag, WireType.Varint);
        to.WriteInt64(value);
    }

    public static void Bool(this ref ProtoWriter.State to, int tag, bool value) => to.Int32(tag, value ? 1 : 0);

    public static void Float(this ref ProtoWriter.State to, int tag, float value)
    {
        if (value != 0) to.FloatAlways(tag, value);
    }

    public static void Text(this ref ProtoWriter.State to, int tag, string value)
    {
        if (value.Length > 0) to.WriteString(tag, value);
    }

    public static void Record(this ref ProtoWriter.State to, int tag, Record? value)
    {
        if (value != null) to.WriteMessage(tag, default, value, Protocol.Record.Codec.One);
    }

    /// <summary>One field with all numbers in it.</summary>
    public static void Int32s(this ref ProtoWriter.State to, int tag, List<int> values)
    {
        if (values.Count > 0) RepeatedSerializer.CreateList<int>().WriteRepeated(ref to, tag, SerializerFeatures.WireTypeVarint, values, null);
    }

    public static void Floats(this ref ProtoWriter.State to, int tag, List<float> values)
    {
        foreach (var value in values) to.FloatAlways(tag, value);
    }

    public static void Texts(this ref ProtoWriter.State to, int tag, List<string> values)
    {
        foreach (var value in values) to.WriteString(tag, value);
    }

    public static void Records<T>(this ref ProtoWriter.State to, int tag, List<T> values) where T : Record
    {
        foreach (var value in values) to.Record(tag, value);
    }

    public static int Int32(this ref ProtoReader.State from) => from.ReadInt32();
    public static long Int64(this ref ProtoReader.State from) => from.ReadInt64();
    public static bool Bool(this ref ProtoReader.State from) => from.ReadBoolean();
    public static float Float(this ref ProtoReader.State from) => from.ReadSingle();
    public static string Text(this ref ProtoReader.State from) => from.ReadString();

    public static T Record<T>(this ref ProtoReader.State from, T? value) where T : Record, new() =>
        (T)from.ReadMessage<Record>(default, value ?? new T(), Protocol.Record.Codec.One);

    /// <summary>Takes them packed into one field as well as one by one.</summary>
    public static List<int> Int32s(this ref ProtoReader.State from, List<int> values) =>
        RepeatedSerializer.CreateList<int>().ReadRepeated(ref from, SerializerFeatures.WireTypeVarint, values, null);

    public static List<float> Floats(this ref ProtoReader.State from, List<float> values) =>
        RepeatedSerializer.CreateList<float>().ReadRepeated(ref from, SerializerFeatures.WireTypeFixed32, values, null);

    public static List<string> Texts(this ref ProtoReader.State from, List<string> values)
    {
        values.Add(from.ReadString());
        return values;
    }

    public static List<T> Records<T>(this ref ProtoReader.State from, List<T> values) where T : Record, new()
    {
        values.Add(from.Record<T>(null));
        return values;
    }

    private static void FloatAlways(this ref ProtoWriter.State to, int tag, float value)
    {
        to.WriteFieldHeader(tag, WireType.Fixed32);
        to.WriteSingle(value);
    }
}
