using System.Collections;
using Client.channels.reports;
using Engine.device;

namespace Client.channels;

/// <summary>Hands a picture from a file or from the web to a social app, as a copy in the data folder.</summary>
/// <param name="platform">Which app is meant, for a channel that serves several. Null: it has one.</param>
public sealed class ImageShare(Adapter adapter, int? platform = null)
{
    public const int Friend = 0, Zone = 1;

    public static bool IsWebAddress(string address) => Uri.TryCreate(address, UriKind.Absolute, out var it) && it.Scheme is "http" or "https";

    public void downloadImageToScene(string imagePath, int scene)
    {
        if (!imagePath.Contains("://", StringComparison.Ordinal)) readImageToScene(imagePath, scene);
        else if (IsWebAddress(imagePath)) adapter.Run(Download(imagePath, scene));
        else adapter.Say("A picture comes by http or https only");
    }

    public void readImageToScene(string imagePath, int scene)
    {
        if (File.Exists(imagePath)) sendImageToScene(File.ReadAllBytes(imagePath), scene);
        else adapter.Say("There is no such picture");
    }

    private IEnumerator Download(string address, int scene)
    {
        using var www = new WebRequest(address, most: WebRequest.Large);
        while (!www.isDone) yield return null;
        if (www.error is null) sendImageToScene(www.bytes, scene);
        else adapter.Say("The picture didn't come: " + www.error);
    }

    public void sendImageToScene(byte[] imageData, int scene)
    {
        EngineLog.Info("imageData Length: " + imageData.Length);
        var path = Path.Combine(Device.Current.DataFolder, RoleReports.Decimal(SharedInfo.GetTimeStamp()) + ".jpg");
        EngineLog.Info("filepath: " + path);
        File.WriteAllBytes(path, imageData);
        Share(path, scene);
    }

    /// <summary>A file as it lies.</summary>
    public void Share(string path, int scene)
    {
        if (scene is Friend or Zone) adapter.Call(scene == Zone ? "ShareImageToZone" : "ShareImage", platform is null ? [path] : [platform, path]);
    }
}
