using System.IO.Compression;

namespace Engine.resources;

/// <summary>Reads an entry from its beginning to its end, and closes the archive with it.</summary>
internal sealed class EntryStream(ZipArchive archive, string name) : Stream
{
    private readonly Stream entry = archive.GetEntry(name)!.Open();

    public override bool CanRead => true;
    public override bool CanSeek => false;
    public override bool CanWrite => false;
    public override long Length => entry.Length;

    public override long Position
    {
        get => entry.Position;
        set => throw new NotSupportedException();
    }

    public override int Read(byte[] buffer, int offset, int count) => entry.Read(buffer, offset, count);
    public override int Read(Span<byte> buffer) => entry.Read(buffer);
    public override long Seek(long offset, SeekOrigin origin) => throw new NotSupportedException();
    public override void SetLength(long value) => throw new NotSupportedException();
    public override void Write(byte[] buffer, int offset, int count) => throw new NotSupportedException();
    public override void Flush() { }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            entry.Dispose();
            archive.Dispose();
        }
        base.Dispose(disposing);
    }
}
