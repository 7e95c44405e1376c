using System.Security.Cryptography;
using System.Text;

namespace Client.boot.patch;

/// <summary>The step of the start that asks for a patch. Usually there is none; whatever happens, the start goes on, once.</summary>
public sealed class HotFixChecker(Action done)
{
    /// <summary>Seconds. The game runs without a patch, so it isn't worth a long wait.</summary>
    private const float Patience = 5;

    private Loader? loader;    // null: not asked yet, or over

    public void LoadLua()
    {
        var url = $"{URLData.ResHost}{HotFixProxy.filename}?{Chance.Between(0, 9999)}";
        Log.C("fixUrl:" + url);
        loader = new Loader(url, most: WebRequest.Large);
        loader.AddEventListener(Event.COMPLETE, ResultServerRes);
        loader.AddEventListener(Event.ERROR, ResultServerError);
        Core.delay.SetTimeOut(() => { if (loader is not null) ResultServerError(null); }, Patience);
    }

    private void ResultServerRes(Event _)
    {
        Log.C("fix server done");
        var bytes = loader!.www!.bytes;
        StopListening();
        if (Verified(bytes, Settings.Current.PatchKey) is { } script) Proxies.hotfix.Init(script);
        else Log.C("The patch doesn't bear the operator's signature and is not run.");
        done();
    }

    private void ResultServerError(Event? _)
    {
        Log.C("fix server error");
        StopListening();
        done();
    }

    private void StopListening()
    {
        loader!.RemoveAllListener();
        loader.Release();
        loader = null;
    }

    /// <summary>The script behind the first line, which is "-- sig" and its signature. Null: the key's owner didn't sign these bytes.</summary>
    private static string? Verified(ReadOnlySpan<byte> patch, string publicKey)
    {
        var mark = "-- sig "u8;
        var end = patch.IndexOf((byte)'\n');
        if (publicKey.Length == 0 || !patch.StartsWith(mark) || end < 0) return null;
        try
        {
            using var key = ECDsa.Create();
            key.ImportSubjectPublicKeyInfo(Convert.FromBase64String(publicKey), out _);
            var signature = Convert.FromBase64String(Encoding.ASCII.GetString(patch[mark.Length..end]));
            var script = patch[(end + 1)..];
            return key.VerifyData(script, signature, HashAlgorithmName.SHA256) ? Encoding.UTF8.GetString(script) : null;
        }
        catch (Exception failure) when (failure is FormatException or CryptographicException)
        {
            return null;
        }
    }
}
