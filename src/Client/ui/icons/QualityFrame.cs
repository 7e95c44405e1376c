namespace Client.ui.icons;

/// <summary>The frame that shows how good a thing is; 0 is an empty place.</summary>
internal static class QualityFrame
{
    public static Picture? Of(int quality) =>
        Proxies.res.LoadSprite(ResidData.faceBg, quality == 0 ? ResidData.iconBg : ResidData.GetIconQ(quality));
}
