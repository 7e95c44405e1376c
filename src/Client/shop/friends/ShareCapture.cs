using Engine.device;
using StbImageWriteSharp;

namespace Client.shop.friends;

/// <summary>Draws the invitation card, once for each code, into a picture that social apps take.</summary>
public static class ShareCapture
{
    public const int Width = 1080, Height = 1920;

    private const int Quality = 80, LongestCode = 32;

    /// <returns>The file. Null: the code is none that a file may be named by, or the file can't be written.</returns>
    public static string? GetSharePic(string inviteNum)
    {
        if (inviteNum.Length is 0 or > LongestCode || !inviteNum.All(char.IsAsciiLetterOrDigit)) return null;
        var path = Path.Combine(Device.Current.DataFolder, inviteNum + ".jpg");
        if (File.Exists(path)) return path;

        var card = Build(inviteNum);
        try
        {
            XFile.Replace(path, CaptureScreen(card));
        }
        finally
        {
            card.DestroyNow();
        }
        if (!File.Exists(path)) return null;
        Log.C("分享图片已经保存到:" + path);
        return path;
    }

    public static SceneObject Build(string inviteNum, SceneObject? parent = null)
    {
        var card = Layouts.Build("Prefabs/other/shareCapture", parent);
        card.Write("canvas/txt", inviteNum);
        return card;
    }

    private static byte[] CaptureScreen(SceneObject card)
    {
        using var jpeg = new MemoryStream();
        new ImageWriter().WriteJpg(Device.Current.Photograph(card, Width, Height), Width, Height, ColorComponents.RedGreenBlueAlpha, jpeg, Quality);
        return jpeg.ToArray();
    }
}
