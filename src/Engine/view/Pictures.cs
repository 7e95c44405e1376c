using Engine.device;
using Engine.resources;
using Engine.scene;

namespace Engine.view;

/// <summary>Pictures by name, such as "kit/button-main", without regard to case.</summary>
public static class Pictures
{
    /// <summary>One white point, for areas of one colour.</summary>
    public static readonly Picture White = Painted("white", 4, 4, static (_, _) => 0xFFFFFFFF);

    /// <summary>Stands where a picture is missing: magenta and black, so that nobody overlooks it.</summary>
    public static readonly Picture Missing = Painted("missing", 64, 64,
        static (x, y) => x is 0 or 63 || y is 0 or 63 || x == y || x == 63 - y ? 0xFFFF00FF : 0x60200020);

    /// <summary>Null: the program has none of this name.</summary>
    public static Picture? Find(string name) => OwnPictures.Find(name);

    public static Picture Get(string name)
    {
        if (Find(name) is { } picture) return picture;
        EngineLog.WarnOnce($"There is no picture \"{name}\".");
        return Missing;
    }

    /// <summary>Heard by the window, which then fetches the sheet beside its other work.</summary>
    public static event Action<Sheet>? Foreseen;

    /// <summary>These will be drawn soon.</summary>
    public static void Foresee(IEnumerable<Sheet> sheets)
    {
        foreach (var sheet in sheets) Foreseen?.Invoke(sheet);
    }

    /// <summary>Heard by the window, which then fetches the sheet when it has nothing else to fetch.</summary>
    public static event Action<Sheet>? Kept;

    /// <summary>These may be drawn at any moment, in whichever scene.</summary>
    public static void Keep(IEnumerable<Sheet> sheets)
    {
        foreach (var sheet in sheets) Kept?.Invoke(sheet);
    }

    /// <summary>Heard by the window, which then lets go of the sheet's pixels.</summary>
    public static event Action<Sheet>? Released;

    /// <summary>This won't be drawn for a while. If it is after all, it is read again.</summary>
    public static void Release(Sheet sheet) => Released?.Invoke(sheet);

    private static Picture Painted(string name, int width, int height, Func<int, int, uint> color)
    {
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++)
        {
            var bits = color(i % width, i / width);
            pixels[i * 4] = (byte)(bits >> 16);
            pixels[i * 4 + 1] = (byte)(bits >> 8);
            pixels[i * 4 + 2] = (byte)bits;
            pixels[i * 4 + 3] = (byte)(bits >> 24);
        }
        return new Picture(name, new Sheet(name, width, height, _ => pixels), new Area(0, 0, width, height), new(width, height), new(.5f));
    }
}
