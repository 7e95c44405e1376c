using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;

namespace Pack;

/// <summary>Tells whether something has changed since the last build.</summary>
public sealed class Fingerprint
{
    private readonly IncrementalHash hash = IncrementalHash.CreateHash(HashAlgorithmName.MD5);

    public void Add(string text)
    {
        Add(BitConverter.GetBytes(text.Length));
        Add(Encoding.UTF8.GetBytes(text));
    }

    public void Add(ReadOnlySpan<byte> bytes) => hash.AppendData(bytes);

    /// <summary>The code that this type is compiled into.</summary>
    public void Add(Type code) => Add(code.Module.ModuleVersionId.ToString());

    public void AddFile(string file)
    {
        Add(Path.GetFileName(file));
        Add(File.ReadAllBytes(file));
    }

    /// <summary>All files below a folder that match, such as "*.tsv". A folder that doesn't exist counts as empty.</summary>
    public void AddFolder(string folder, string pattern = "*")
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Order(StringComparer.Ordinal)) AddFile(file);
    }

    public override string ToString() => Convert.ToHexStringLower(hash.GetCurrentHash());
}
