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

    /// <summary>The sources of a tool. Unlike its binary they are the same wherever they are built.</summary>
    public void AddTool(string name) => AddFolder(Path.Combine(Repository.Folder, "tools", name), "*.cs");

    /// <summary>The step's own source, which lies in a file of its name.</summary>
    public void AddStep(Type step) => AddFile(Path.Combine(Repository.Folder, "tools", "Pack", "steps", step.Name + ".cs"));

    public void AddFile(string file)
    {
        Add(Path.GetFileName(file));
        Add(File.ReadAllBytes(file));
    }

    /// <summary>All files below a folder that match, such as "*.tsv". A folder that doesn't exist counts as empty.</summary>
    public void AddFolder(string folder, string pattern = "*")
    {
        if (!Directory.Exists(folder)) return;
        foreach (var file in Directory.EnumerateFiles(folder, pattern, SearchOption.AllDirectories).Where(IsSource).Order(StringComparer.Ordinal)) AddFile(file);
    }

    private static bool IsSource(string file) => !file.Replace('\\', '/').Contains("/obj/", StringComparison.Ordinal) && !file.Replace('\\', '/').Contains("/bin/", StringComparison.Ordinal);

    public override string ToString() => Convert.ToHexStringLower(hash.GetCurrentHash());
}
