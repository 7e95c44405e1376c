using System.Numerics;
using System.Runtime.CompilerServices;
using Engine.Desktop.letters;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework.Graphics;
using Color = Engine.view.Color;
using Ink = Microsoft.Xna.Framework.Color;
using Rectangle = Microsoft.Xna.Framework.Rectangle;

namespace Engine.Desktop.drawing;

/// <summary>Draws what the engine hands over, pictures and letters alike as quads of one batch.</summary>
public sealed class Painter : IPainter, IDisposable
{
    private static readonly Color BlueTint = new(.55f, .78f, 1);

    private static readonly RasterizerState Whole = new() { CullMode = CullMode.None };
    private static readonly RasterizerState Clipped = new() { CullMode = CullMode.None, ScissorTestEnable = true };

    // Pictures are drawn larger than they are shown; without the bias they would look soft. A mix of two levels looks no better than
    // the nearer one, and without a graphics card it takes a fifth of a battle's frame.
    private static readonly SamplerState Smooth = new()
    {
        Filter = TextureFilter.LinearMipPoint, AddressU = TextureAddressMode.Clamp, AddressV = TextureAddressMode.Clamp, MipMapLevelOfDetailBias = -.8f,
    };

    /// <summary>A picture as wide as this part of the window is taken for a scene's ground.</summary>
    private const float Ground = .5f;

    private readonly GraphicsDevice device;
    private readonly Batch batch;
    private readonly Textures textures;
    private readonly LetterCase letterCase;
    private readonly SettledSizes settled = new();
    private readonly SpriteEffect plain;
    private readonly Stencil stencil;
    private readonly Stack<Rectangle> clips = new();

    public Painter(GraphicsDevice device)
    {
        this.device = device;
        Newest = this;
        batch = new Batch(device) { Apply = Apply };
        textures = new Textures(device);
        letterCase = new LetterCase(device);
        plain = new SpriteEffect(device);
        stencil = new Stencil(device);
        device.Disposing += static (_, _) => DisposeContexts(null);
    }

    /// <summary>
    /// Frees the drawing contexts of closed windows. By itself MonoGame does so only after the next window's first frame, and has no public
    /// way to do it sooner. By then the display that such a context belongs to is gone, and the process would end with a segmentation fault.
    /// </summary>
    [UnsafeAccessor(UnsafeAccessorKind.StaticMethod)]
    private static extern void DisposeContexts(GraphicsDevice? type);

    /// <summary>For whoever measures a program from inside. Null: none has been made.</summary>
    public static Painter? Newest { get; private set; }

    /// <summary>Some pictures are still on their way to the card.</summary>
    public bool IsBusy => textures.IsBusy;

    /// <summary>Some of the pictures that are to be kept at hand still wait for their turn.</summary>
    public bool IsStocking => textures.IsStocking;

    /// <summary>Whether it fetches what will be drawn soon. False while nobody looks: a fleet that sails on passes much that won't be seen any more.</summary>
    public bool LooksAhead { get => textures.LooksAhead; set => textures.LooksAhead = value; }

    /// <summary>What the pictures take of the card's memory.</summary>
    public long TextureBytes => textures.Bytes;

    /// <summary>Sheets for which there are holes in this frame.</summary>
    public int Missing => textures.Missing;

    /// <summary>How often the card was called for the last frame.</summary>
    public int Calls { get; private set; }

    /// <summary>Waits for all pictures that were asked for.</summary>
    public void Finish() => textures.Finish();

    /// <summary>While the computer sleeps, some cards lose all that lies on them, and nobody says so.</summary>
    public void Renew()
    {
        textures.Renew();
        letterCase.Renew();
        stencil.Renew();
    }

    public void Begin(Color background)
    {
        textures.NextFrame();
        letterCase.Tidy(hasLeisure: IsStocking);
        settled.NextFrame();
        batch.Calls = 0;
        clips.Clear();
        stencil.Reset();
        device.Clear(ClearOptions.Target | ClearOptions.Stencil, ToInk(background with { A = 1 }), 1, 0);
    }

    public void End()
    {
        batch.Flush();
        Calls = batch.Calls;
    }

    public void Quad(Sheet sheet, in Area source, in Area target, in Matrix3x2 place, Color top, Color bottom, Look look)
    {
        if (top.A <= 0 && bottom.A <= 0) return;
        var corners = Place(target, place);
        var isGround = sheet.IsSolid && look == Look.Plain && Vector2.Distance(corners.A, corners.B) > device.Viewport.Width * Ground;
        if ((isGround ? textures.GetGround(sheet) : textures.Get(sheet, grey: look != Look.Plain)) is not { } texture || Painting.IsHidden) return;
        if (look == Look.Blue) (top, bottom) = (top * BlueTint, bottom * BlueTint);
        var part = new Part(source.X / sheet.Width, source.Y / sheet.Height,
            (source.X + source.Width) / sheet.Width, (source.Y + source.Height) / sheet.Height);
        batch.Add(texture, corners, part, ToInk(top), ToInk(bottom), hides: sheet.IsSolid && top.A >= 1 && bottom.A >= 1);
    }

    public void Text(string line, Vector2 start, in Lettering letters, in Matrix3x2 place, Color top, Color bottom)
    {
        if (top.A <= 0 && bottom.A <= 0) return;
        var scale = MathF.Sqrt(place.M21 * place.M21 + place.M22 * place.M22);
        var wanted = letters.Size * scale;
        if (wanted < 1) return;
        var size = settled.Settle(wanted, letters.Size * Screen.Scale);
        var isUpright = place.M12 == 0 && place.M21 == 0 && place.M11 == place.M22 && MathF.Abs(size - wanted) < .26f;

        // Letters that stand still are set on whole pixels: any other place would blur them.
        var cast = new Cast(Face.Of(letters.Bold), size, letters.Spacing * size / letters.Size, letters.Bold, top, bottom, IsWhole: isUpright,
            isUpright ? Matrix3x2.CreateTranslation(Vector2.Transform(start, place))
                      : Matrix3x2.CreateScale(letters.Size / size) * Matrix3x2.CreateTranslation(start) * place);
        if (letters.Outline > 0)
        {
            var outline = Math.Clamp((int)MathF.Round(letters.Outline * size / letters.Size), 1, 8);
            var edge = letters.OutlineColor.Fade(MathF.Max(top.A, bottom.A));
            Print(line, cast with { Top = edge, Bottom = edge }, outline);
        }
        Print(line, cast, 0);
    }

    /// <summary>How a line is set: its letters' size in pixels, and the way from there to the window.</summary>
    private readonly record struct Cast(Face Face, float Size, float Spacing, bool Bold, Color Top, Color Bottom, bool IsWhole, Matrix3x2 Place);

    private void Print(string line, in Cast cast, int outline)
    {
        var (pen, ascent, height) = (0f, cast.Face.Ascent * cast.Size, cast.Face.LineHeight * cast.Size);
        foreach (var letter in line.EnumerateRunes())
        {
            var type = letterCase.Get(letter.Value, cast.Size, outline, cast.Bold);
            var from = pen + type.Left;
            pen += cast.Face.Width(letter.Value) * cast.Size + cast.Spacing;
            if (type.Texture is not { } texture || Painting.IsHidden) continue;

            var area = new Area(from, type.Top - type.Source.Height, type.Source.Width, type.Source.Height);
            var place = cast.Place;
            if (cast.IsWhole)
                place.Translation = new Vector2(MathF.Round(place.M31 + from) - from, MathF.Round(place.M32));
            var (high, low) = (Color.Mix(cast.Top, cast.Bottom, Math.Clamp((ascent - area.Top) / height, 0, 1)),
                Color.Mix(cast.Top, cast.Bottom, Math.Clamp((ascent - area.Y) / height, 0, 1)));
            var part = new Part(type.Source.Left / (float)texture.Width, type.Source.Top / (float)texture.Height,
                type.Source.Right / (float)texture.Width, type.Source.Bottom / (float)texture.Height);
            batch.Add(texture, Place(area, place), part, ToInk(high), ToInk(low));
        }
    }

    public void PushClip(in Area pixels)
    {
        batch.Flush();
        var height = device.Viewport.Height;
        var (left, top) = ((int)MathF.Round(pixels.X), (int)MathF.Round(height - pixels.Top));
        var clip = new Rectangle(left, top, (int)MathF.Round(pixels.Right) - left, (int)MathF.Round(height - pixels.Y) - top);
        clips.Push(Rectangle.Intersect(clip, clips.TryPeek(out var outer) ? outer : device.Viewport.Bounds));
    }

    public void PopClip()
    {
        batch.Flush();
        clips.Pop();
    }

    public void BeginMask()
    {
        batch.Flush();
        stencil.BeginShape();
    }

    public void EndMask()
    {
        batch.Flush();
        stencil.EndShape();
    }

    public void PopMask()
    {
        batch.Flush();
        stencil.Pop(batch);
    }

    /// <summary>Before the window that it paints.</summary>
    public void Dispose()
    {
        LastPicture.Await();
        textures.Dispose();
        letterCase.Dispose();
        plain.Dispose();
        stencil.Dispose();
    }

    private void Apply(bool hides)
    {
        device.RasterizerState = clips.Count > 0 ? Clipped : Whole;
        if (clips.TryPeek(out var clip)) device.ScissorRectangle = clip;
        device.SamplerStates[0] = Smooth;
        if (stencil.IsShaping) stencil.ApplyShape();
        else
        {
            device.BlendState = hides ? BlendState.Opaque : BlendState.AlphaBlend;
            device.DepthStencilState = stencil.State;
            plain.CurrentTechnique.Passes[0].Apply();
        }
    }

    private Corners Place(in Area area, in Matrix3x2 place) => new(
        Flip(Vector2.Transform(new(area.X, area.Y), place)), Flip(Vector2.Transform(new(area.Right, area.Y), place)),
        Flip(Vector2.Transform(new(area.Right, area.Top), place)), Flip(Vector2.Transform(new(area.X, area.Top), place)));

    /// <summary>The engine counts from the window's lower edge, the card from the upper one.</summary>
    private Vector2 Flip(Vector2 at) => new(at.X, device.Viewport.Height - at.Y);

    private static Ink ToInk(Color color) => new(color.R * color.A, color.G * color.A, color.B * color.A, color.A);
}
