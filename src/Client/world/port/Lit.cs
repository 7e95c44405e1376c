namespace Client.world.port;

/// <summary>Takes part in the light of the hour: a picture, cloth in the wind, glitter on water, a white bird, or all lamps of a group.</summary>
public sealed class Lit : Behaviour
{
    private Image? next;   // null: the light hasn't changed yet

    /// <summary>What it shows. "": it has no pictures of its own, only light.</summary>
    public string Part { get; set; } = "";

    /// <summary>One picture serves at all hours, in their light.</summary>
    public bool Tinted { get; set; }

    /// <param name="then">The same in the next hour's light. Null: that is not coming yet.</param>
    public void Show(in Daylight light, Picture? now, Picture? then)
    {
        if (Object.Get<Flutter>() is { } cloth)
        {
            cloth.Art = light.Share > .5f ? then : now;
            if (Tinted) cloth.Tint = light.White;
        }
        else if (Object.Get<Glitter>() is { } water) water.Tint = light.Gleam;
        else if (Part.Length == 0 && Object.Get<Graphic>() is { } white) white.Tint = light.White;
        else if (Object.Get<Image>() is { } image)
        {
            image.Picture = now;
            if (Tinted) image.Tint = light.White;
            else Fade(then, light.Share);
        }
        else Object.GetOrAdd<FadeGroup>().Opacity = light.Lamps;
    }

    private void Fade(Picture? then, float share)
    {
        if (then is null && next is null) return;
        next ??= Over();
        next.Picture = then;
        next.Tint = Color.White.Fade(share);
    }

    private Image Over()
    {
        var over = new SceneObject("next", Object);
        over.MakeRect().Fill();
        return over.Add(new Image { HitTarget = false });
    }
}
