using ProtoBuf;
using ProtoBuf.Serializers;

namespace Protocol;

/// <summary>Everything in the catalogue. What a record doesn't declare stays with it, unread.</summary>
public abstract class Record : Extensible
{
    internal virtual void Write(ref ProtoWriter.State to) { }

    /// <summary>False: no field has this tag.</summary>
    internal virtual bool Read(ref ProtoReader.State from, int tag) => false;

    internal sealed class Codec : ISerializer<Record>
    {
        public static readonly Codec One = new();

        /// <summary>How many records and unknown fields may still be read: a few bytes on the wire make an object of hundreds.</summary>
        [ThreadStatic] internal static int Left;

        public SerializerFeatures Features => SerializerFeatures.CategoryMessage | SerializerFeatures.WireTypeString;

        public void Write(ref ProtoWriter.State to, Record record)
        {
            record.Write(ref to);
            to.AppendExtensionData(record);
        }

        public Record Read(ref ProtoReader.State from, Record record)
        {
            Count();
            while (from.ReadFieldHeader() is > 0 and var tag)
            {
                if (record.Read(ref from, tag)) continue;
                Count();
                from.AppendExtensionData(record);
            }
            return record;
        }

        private static void Count()
        {
            if (--Left < 0) throw new InvalidDataException("More records than any frame holds");
        }
    }
}
