using System.Numerics;

namespace Client.ui;

/// <summary>
/// Players share two faces. What lies behind them, the flag of their house and the side they look to come from their name, so that
/// a list of them is a crowd, and each is the same wherever they appear.
/// </summary>
public static class PlayerFace
{
    private const int Grounds = 16, Flags = 80;

    /// <summary>The flag that a player's ships fly besides their camp's.</summary>
    public static Picture FlagOf(string name) => Pictures.Get($"people/flag_{Sum(name) / Grounds % Flags}");

    /// <summary>In a row that has a picture "flag".</summary>
    public static void ShowFlag(SceneObject row, string name) => row.Find("flag")?.Get<Image>()?.Picture = FlagOf(name);

    /// <param name="place">Becomes the ground, and holds all that stands before it.</param>
    /// <param name="resid">A face or bust of a player; any other picture is shown as it is.</param>
    /// <param name="looksLeft">Null: the name decides.</param>
    public static void Show(Image place, string resid, string name, bool? looksLeft = null)
    {
        Clear(place);
        if (ResidData.GetPlayerBody(resid) is not { } body)
        {
            place.Picture = Proxies.res.GetRes(resid);
            return;
        }
        var sum = Sum(name);
        var side = place.Object.Rect!.Size;
        var size = place.KeepsShape ? MathF.Min(side.X, side.Y) : side.X;
        var turnsLeft = looksLeft ?? sum / Grounds / Flags % 2 == 0;
        place.Picture = Pictures.Get($"people/ground_{sum % Grounds}");
        // The flag flies before them, where the hat leaves room; the bust ends a little above the picture's lower edge.
        Layer("flag", FlagOf(name), new Vector2(turnsLeft ? -.335f : .335f, -.13f), new Vector2(.333f, .244f), turnsLeft);
        Layer("bust", Proxies.res.GetRes(body), new Vector2(0, -.035f), new Vector2(1.07f), turnsLeft == (body == ResidData.BODY_MALE));

        void Layer(string part, Picture? picture, Vector2 at, Vector2 share, bool mirrored)
        {
            var layer = place.Object.Find(part)?.Get<Image>() ?? new SceneObject(part, place.Object).Add(new Image { HitTarget = false });
            var rect = layer.Object.MakeRect();
            rect.Size = share * size;
            rect.AnchoredPosition = at * size;
            layer.Picture = picture;
            layer.Mirrored = mirrored;
            layer.Look = place.Look;
            layer.Object.Active = true;
        }
    }

    /// <summary>Leaves only the place's own picture.</summary>
    public static void Clear(Image place)
    {
        place.Object.Find("flag")?.Active = false;
        place.Object.Find("bust")?.Active = false;
    }

    /// <summary>A number for a name. It stays the same in every run, which .NET's own sums of texts don't.</summary>
    private static int Sum(string name)
    {
        var sum = 2166136261u;
        foreach (var letter in name) sum = (sum ^ letter) * 16777619;
        return (int)((sum ^ sum >> 15) & int.MaxValue);
    }
}
