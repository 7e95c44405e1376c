using Engine.Desktop.listening;
using Engine.view;

namespace Engine.Desktop;

/// <summary>The small picture by which a system's task bar knows the window.</summary>
internal static unsafe class WindowIcon
{
    public static void Show(nint window, Picture picture)
    {
        var (left, top, width, height) = ((int)picture.Source.X, (int)picture.Source.Y, (int)picture.Source.Width, (int)picture.Source.Height);
        var sheet = picture.Sheet.Level(0).Span;
        var pixels = new byte[width * height * 4];
        for (var y = 0; y < height; y++)
            sheet.Slice(((top + y) * picture.Sheet.Width + left) * 4, width * 4).CopyTo(pixels.AsSpan(y * width * 4));

        // Sheets hold colours as strong as they are seen; an icon wants them whole beside their opacity.
        for (var i = 0; i < pixels.Length; i += 4)
            for (var part = i; part < i + 3 && pixels[i + 3] > 0; part++) pixels[part] = (byte)Math.Min(255, pixels[part] * 255 / pixels[i + 3]);

        fixed (byte* first = pixels)
        {
            var surface = Sdl.SDL_CreateRGBSurfaceFrom(first, width, height, 32, width * 4, 0x000000FF, 0x0000FF00, 0x00FF0000, 0xFF000000);
            Sdl.SDL_SetWindowIcon(window, surface);
            Sdl.SDL_FreeSurface(surface);
        }
    }
}
