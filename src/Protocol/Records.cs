using ProtoBuf.Meta;

namespace Protocol;

/// <summary>The one way in which records become bytes, on the wire and in files alike.</summary>
public static class Records
{
    private static readonly RuntimeTypeModel Model = CreateModel();

    public static byte[] Encode(object record)
    {
        using var stream = new MemoryStream();
        Encode(record, stream);
        return stream.ToArray();
    }

    public static void Encode(object record, Stream stream) => Model.Serialize(stream, record);

    public static T Decode<T>(ReadOnlyMemory<byte> bytes) => (T)Decode(typeof(T), bytes);

    public static object Decode(Type type, ReadOnlyMemory<byte> bytes) =>
        bytes.IsEmpty ? Activator.CreateInstance(type)! : Model.Deserialize(type, bytes);

    private static RuntimeTypeModel CreateModel()
    {
        var model = RuntimeTypeModel.Create("records");
        model.SkipZeroLengthPackedArrays = true;    // the peer writes nothing for an empty list, and neither do we
        return model;
    }
}
