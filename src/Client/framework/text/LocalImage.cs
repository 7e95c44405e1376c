namespace Client.framework.text;

/// <summary>A picture with words in it, shown in the language of the player.</summary>
public sealed class LocalImage : Behaviour
{
    /// <summary>Null: the image on the same object.</summary>
    public Image? img;

    public bool useNativeSize;

    protected override void OnStart()
    {
        if (Proxies.lang.lang == LangType.chs || (img ??= Object.Get<Image>())?.Picture is not { } picture) return;
        img!.Picture = Proxies.lang.GetSprite(picture);
        if (useNativeSize) img.NaturalSize();
    }
}

/// <summary>Shows a picture that stands in the world as the player's language has it.</summary>
public sealed class LocalSprite : Behaviour
{
    /// <summary>Null: the sprite on the same object.</summary>
    public Sprite? sprite;

    protected override void OnAwake()
    {
        if (Proxies.lang.lang == LangType.chs || (sprite ??= Object.Get<Sprite>())?.Picture is not { } picture) return;
        Log.C(Object.Name);
        sprite!.Picture = Proxies.lang.GetSprite(picture);
    }
}
