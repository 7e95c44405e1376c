namespace Client.boot.signin;

/// <summary>One way to sign in, told by its picture.</summary>
public sealed class SigninPlatBtn
{
    private static readonly Dictionary<string, int> Codes = new()
    {
        [PlatPlugins.WX_SIGN] = 0, [PlatPlugins.FACEBOOK_SIGN] = 2, [PlatPlugins.QQ_SIGN] = 3, [PlatPlugins.GOOGLE_SIGN] = 4,
        [PlatPlugins.APPLE_SIGN] = 5, [PlatPlugins.GUEST_SIGN] = 7, [PlatPlugins.WELKORKEY_SIGN] = 8,
    };

    private readonly SigninModel pm;
    private readonly string platPlugin;

    public SigninPlatBtn(SceneObject obj, string platPlugin, SigninModel pm)
    {
        (this.pm, this.platPlugin) = (pm, platPlugin);
        Dress(obj, CodeOf(platPlugin), ClickHandler);
    }

    /// <summary>A channel without a picture of its own gets the plain key.</summary>
    public static int CodeOf(string platPlugin) => Codes.GetValueOrDefault(platPlugin, Codes[PlatPlugins.WELKORKEY_SIGN]);

    public static void Dress(SceneObject obj, int code, Action clicked)
    {
        if (obj.Get<Image>() is { } image)
        {
            image.Picture = Proxies.res.LoadSprite("UI/支付平台", "支付平台_" + code);
            image.NaturalSize();
        }
        _ = new XButton(obj, clickHandler: clicked);
    }

    private void ClickHandler() => pm.LoginPlat(platPlugin);
}
