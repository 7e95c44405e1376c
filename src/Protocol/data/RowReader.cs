using System.Buffers.Binary;
using System.Text;

namespace Protocol.data;

/// <summary>
/// Reads the rows of packed tables field by field, for the readers that tools/Records writes into the records.
/// protobuf-net reads the same bytes, but first builds its own reader for every kind of row, which made each start
/// half a second longer.
/// </summary>
public ref struct RowReader(ReadOnlySpan<byte> rest)
{
    private const int Number = 0, Eight = 1, Bytes = 2, Four = 5;

    private ReadOnlySpan<byte> rest = rest;
    private int kind;

    /// <summary>The next field's tag; 0 at the end.</summary>
    public int Next()
    {
        if (rest.IsEmpty) return 0;
        var key = Varint();
        kind = (int)(key & 7);
        return (int)(key >> 3);
    }

    public int Int() => (int)Varint();
    public long Long() => (long)Varint();
    public bool Bool() => Varint() != 0;
    public float Float() => BinaryPrimitives.ReadSingleLittleEndian(Take(4));
    public string Text() => Encoding.UTF8.GetString(Take(Int()));

    /// <summary>A record inside the record.</summary>
    public RowReader Part() => new(Take(Int()));

    /// <summary>One number, or a packed list of them.</summary>
    public void Ints(List<int> list)
    {
        if (kind != Bytes)
        {
            list.Add(Int());
            return;
        }
        for (var part = Part(); !part.rest.IsEmpty;) list.Add(part.Int());
    }

    /// <summary>A field that this client doesn't know yet.</summary>
    public void Skip()
    {
        switch (kind)
        {
            case Number: Varint(); break;
            case Eight: Take(8); break;
            case Bytes: Take(Int()); break;
            case Four: Take(4); break;
            default: throw new InvalidDataException($"There are no fields of kind {kind}.");
        }
    }

    private ulong Varint()
    {
        ulong value = 0;
        for (var i = 0; i < Math.Min(10, rest.Length); i++)
        {
            value |= (ulong)(rest[i] & 0x7F) << 7 * i;
            if (rest[i] >= 0x80) continue;
            rest = rest[(i + 1)..];
            return value;
        }
        throw new InvalidDataException("A number has no end.");
    }

    private ReadOnlySpan<byte> Take(int count)
    {
        if ((uint)count > rest.Length) throw new InvalidDataException("A field ends behind its record.");
        var taken = rest[..count];
        rest = rest[count..];
        return taken;
    }
}
