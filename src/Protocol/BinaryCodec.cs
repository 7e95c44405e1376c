using System.Buffers.Binary;
using System.Text;

namespace Protocol;

/// <summary>Frames on the wire, both ways. All numbers are unsigned, 16 bits wide, highest byte first.</summary>
public static partial class BinaryCodec
{
    private const byte Compressed = 1;
    private const int CompressFrom = 1024;    // below, zlib costs more time than the bytes it saves

    /// <summary>Bytes of a server frame, also when it is inflated. Far above any snapshot: a server that sends more isn't one of ours.</summary>
    public const int LargestFrame = 16 * 1024 * 1024;

    private const int MostRecords = 100_000;
    private const int RecordInMemory = 300;    // bytes, about

    /// <summary>Client frame: length, role id, command, call id, packet number, record. Throws when the record can't be encoded.</summary>
    public static byte[] PackMsg(Packet packet)
    {
        using var frame = new MemoryStream();
        Write(frame, 0);
        frame.Write(Encoding.UTF8.GetBytes(packet.roleid));
        Write(frame, (ushort)CMD.IdOf(packet.cmd));
        Write(frame, packet.cid);
        Write(frame, packet.pid);
        Records.Encode(packet.msg, frame);
        return WithLength(frame);
    }

    /// <summary>Nothing marks where the role id ends, so the server must know how long its ids are.</summary>
    public static ClientFrame UnpackPacket(ReadOnlyMemory<byte> frame, int roleIdLength)
    {
        var head = 2 + roleIdLength;
        if (frame.Length < head + 6) throw new InvalidDataException($"A client frame of {frame.Length} bytes");
        var numbers = frame.Span[head..];
        return new ClientFrame(
            Encoding.UTF8.GetString(frame.Span[2..head]), Read(numbers, 0), Read(numbers, 2), Read(numbers, 4), frame[(head + 6)..]);
    }

    /// <summary>Server frame: length, flag, then command, status, call id and record, these four compressed if the flag is 1.</summary>
    public static byte[] PackAnswer(ServerFrame answer)
    {
        using var content = new MemoryStream();
        Write(content, (ushort)CMD.IdOf(answer.Cmd));
        Write(content, answer.Status);
        Write(content, answer.Cid);
        Records.Encode(answer.Record, content);

        var bytes = content.ToArray();
        var compress = bytes.Length >= CompressFrom;
        using var frame = new MemoryStream();
        Write(frame, 0);
        frame.WriteByte(compress ? Compressed : (byte)0);
        frame.Write(compress ? Zlib.compressBytes(bytes) : bytes);
        return WithLength(frame);
    }

    /// <summary>Throws when the bytes are no server frame.</summary>
    public static ServerFrame UnpackMsg(ReadOnlyMemory<byte> frame)
    {
        if (frame.Length < 3) throw new InvalidDataException($"A server frame of {frame.Length} bytes");
        var content = frame.Span[2] == Compressed ? Zlib.deCompressBytes(frame[3..], LargestFrame) : frame[3..];
        if (content.Length < 6) throw new InvalidDataException("A server frame without its head");

        var command = Read(content.Span, 0);
        if (command >= CMD.ALL.Length) throw new InvalidDataException($"Unknown command {command}");
        var name = CMD.ALL[command];
        var record = Records.Decode(CMD.AnswerType(name), content[6..], MostRecords);
        var size = content.Length + (MostRecords - Record.Codec.Left) * RecordInMemory;
        return new ServerFrame(name, record, Read(content.Span, 2), Read(content.Span, 4)) { Size = size };
    }

    public static ushort ReverseBytes(ushort value) => BinaryPrimitives.ReverseEndianness(value);

    /// <summary>The length of a long frame keeps only its low 16 bits; neither side relies on it.</summary>
    private static byte[] WithLength(MemoryStream frame)
    {
        var bytes = frame.ToArray();
        BinaryPrimitives.WriteUInt16BigEndian(bytes, unchecked((ushort)(bytes.Length - 2)));
        return bytes;
    }

    private static void Write(Stream stream, ushort value) => stream.Write([(byte)(value >> 8), (byte)value]);

    private static ushort Read(ReadOnlySpan<byte> bytes, int at) => BinaryPrimitives.ReadUInt16BigEndian(bytes[at..]);
}
