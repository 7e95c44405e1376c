using System.Security.Cryptography;
using Engine.device;

namespace Client.boot.res;

/// <summary>A bundle in the resource list: "music_0f1e-12345" is the bundle music with its checksum, and its size.</summary>
public sealed record AbItem
{
    public const string SEP = "-", MD5_SEP = "_";

    /// <summary>Downloaded bundles.</summary>
    public static string PATH => Path.Combine(Device.Current.DataFolder, "ab");

    /// <summary>Those that came with the game.</summary>
    public static string PATH_STREAMING => Path.Combine(Device.Current.AssetFolder, "ab");

    public AbItem(string line, bool isStreaming = false)
    {
        var parts = line.Split(SEP, 2);
        res = parts[0];
        size = parts.Length > 1 && long.TryParse(parts[1], out var bytes) ? bytes : 0;
        var names = res.Split(MD5_SEP);
        name = names[0];
        md5 = names.Length > 1 ? names[1] : "";
        this.isStreaming = isStreaming;
    }

    /// <summary>The file's name.</summary>
    public string res { get; }
    public string name { get; }
    public string md5 { get; }
    public long size { get; init; }
    public bool isStreaming { get; }

    public string fullName => Path.Combine(isStreaming ? PATH_STREAMING : PATH, res);

    /// <summary>A list comes from outside: a name that leads to another folder is none.</summary>
    public bool IsPlain => res.Length > 0 && res is not ("." or "..") && res.IndexOfAny(['/', '\\', ':']) < 0;

    /// <summary>Whether these bytes are what the list promises. Ask before they are written.</summary>
    public bool IsWhole(byte[] bytes) =>
        bytes.LongLength == size && (md5.Length == 0 || md5.Equals(Convert.ToHexString(MD5.HashData(bytes)), StringComparison.OrdinalIgnoreCase));

    public bool IsSame(AbItem other) => name == other.name && md5 == other.md5 && size == other.size;
}
