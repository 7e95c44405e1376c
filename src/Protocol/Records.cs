using ProtoBuf;
using ProtoBuf.Meta;

namespace Protocol;

/// <summary>
/// The one way in which records become bytes, on the wire and in files alike. Those of the catalogue know how; of any other
/// class with a ProtoContract, protobuf-net finds it out.
/// </summary>
public static class Records
{
    public static byte[] Encode(object record)
    {
        using var stream = new MemoryStream();
        Encode(record, stream);
        return stream.ToArray();
    }

    public static void Encode(object record, Stream stream)
    {
        if (record is not Record known)
        {
            Others.Model.Serialize(stream, record);
            return;
        }
        var to = ProtoWriter.State.Create(stream, null);
        try
        {
            to.SerializeRoot(known, Record.Codec.One);
            to.Close();
        }
        finally
        {
            to.Dispose();
        }
    }

    /// <summary>A copy that shares nothing with the record.</summary>
    public static T Copy<T>(T record) where T : notnull => Decode<T>(Encode(record));

    /// <summary>Writes into a record what another kind of record holds under the same names. Lists are shared.</summary>
    public static T Fill<T>(T record, Record from) where T : Record
    {
        foreach (var field in typeof(T).GetProperties())
            if (from.GetType().GetProperty(field.Name, field.PropertyType) is { } same) field.SetValue(record, same.GetValue(from));
        return record;
    }

    public static T Decode<T>(ReadOnlyMemory<byte> bytes) => (T)Decode(typeof(T), bytes);

    /// <summary>Throws an InvalidDataException when the bytes are no such record, or one of more than so many.</summary>
    public static object Decode(Type type, ReadOnlyMemory<byte> bytes, int most = int.MaxValue)
    {
        try
        {
            return type.IsSubclassOf(typeof(Record)) ? DecodeKnown(type, bytes, most) : Others.Model.Deserialize(type, bytes);
        }
        catch (Exception e) when (e is ProtoException or EndOfStreamException or OverflowException or InvalidOperationException)
        {
            throw new InvalidDataException($"Not a {type.Name}: {e.Message}", e);
        }
    }

    private static Record DecodeKnown(Type type, ReadOnlyMemory<byte> bytes, int most)
    {
        Record.Codec.Left = most;
        var from = ProtoReader.State.Create(bytes, null);
        try
        {
            return from.DeserializeRoot((Record)Activator.CreateInstance(type)!, Record.Codec.One);
        }
        finally
        {
            from.Dispose();
        }
    }

    /// <summary>Made only when it is needed: it takes a tenth of a second.</summary>
    private static class Others
    {
        // The peer writes nothing for an empty list, and neither do we.
        public static readonly RuntimeTypeModel Model = RuntimeTypeModel.Create("records");
        static Others()
        {
            Model.SkipZeroLengthPackedArrays = true;
            // Who first meets a class works out how to write it, and all others wait. On a busy machine that can take more than the usual 5 s.
            Model.MetadataTimeoutMilliseconds = 300_000;
        }
    }
}
