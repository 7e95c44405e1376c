using System.Security.Cryptography;
using System.Text;

namespace Patches;

/// <summary>The operator's side of a patch's signature.</summary>
public static class Seal
{
    /// <summary>Never writes over a key: clients that have its public half would take no patch again.</summary>
    /// <returns>The public key, as the setting wants it.</returns>
    public static string MakeKeys(string secretFile)
    {
        using var pair = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using (var secret = new StreamWriter(secretFile, options)) secret.Write(pair.ExportPkcs8PrivateKeyPem());
        return Convert.ToBase64String(pair.ExportSubjectPublicKeyInfo());
    }

    public static byte[] Sign(string secretFile, byte[] script)
    {
        using var key = ECDsa.Create();
        key.ImportFromPem(File.ReadAllText(secretFile));
        return [.. Encoding.ASCII.GetBytes($"-- sig {Convert.ToBase64String(key.SignData(script, HashAlgorithmName.SHA256))}\n"), .. script];
    }
}
