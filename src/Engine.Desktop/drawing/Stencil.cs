using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;
using Numbers = System.Numerics;

namespace Engine.Desktop.drawing;

/// <summary>
/// Masks in the shape of a picture. Each shape raises the stencil by one where it covers; what follows is drawn only where
/// the stencil has reached the number of masks above it.
/// </summary>
internal sealed class Stencil : IDisposable
{
    private const int Deepest = 8;

    // Not static: a state belongs to the first device that uses it, and the bench makes several.
    private readonly BlendState unseen = new() { ColorWriteChannels = ColorWriteChannels.None };
    private readonly DepthStencilState[] inside = States(StencilOperation.Keep);
    private readonly DepthStencilState[] raise = States(StencilOperation.Increment);
    private readonly DepthStencilState[] lower = States(StencilOperation.Decrement);

    private readonly GraphicsDevice device;
    private readonly AlphaTestEffect solid;
    private readonly Texture2D white;
    private int depth;
    private bool isLowering;

    public Stencil(GraphicsDevice device)
    {
        this.device = device;
        solid = new AlphaTestEffect(device) { AlphaFunction = CompareFunction.Greater, ReferenceAlpha = 100, VertexColorEnabled = true };
        white = new Texture2D(device, 1, 1);
        Renew();
    }

    public void Renew() => white.SetData([Color.White]);

    /// <summary>What is drawn now makes a mask.</summary>
    public bool IsShaping { get; private set; }

    public DepthStencilState State => inside[depth];

    public void Reset() => (depth, IsShaping, isLowering) = (0, false, false);

    public void BeginShape() => IsShaping = true;

    public void EndShape()
    {
        IsShaping = false;
        if (depth < Deepest) depth++;
    }

    public void Pop(Batch batch)
    {
        var (width, height) = (device.Viewport.Width, device.Viewport.Height);
        (IsShaping, isLowering) = (true, true);
        batch.Add(white, new Corners(new(0, height), new(width, height), new(width, 0), Numbers.Vector2.Zero), new Part(0, 0, 1, 1), Color.White, Color.White);
        batch.Flush();
        (IsShaping, isLowering) = (false, false);
        depth--;
    }

    public void ApplyShape()
    {
        device.BlendState = unseen;
        device.DepthStencilState = (isLowering ? lower : raise)[depth];
        var viewport = device.Viewport;
        solid.Projection = Matrix.CreateOrthographicOffCenter(0, viewport.Width, viewport.Height, 0, 0, -1);
        solid.CurrentTechnique.Passes[0].Apply();
    }

    public void Dispose()
    {
        solid.Dispose();
        white.Dispose();
    }

    private static DepthStencilState[] States(StencilOperation pass) =>
    [
        .. Enumerable.Range(0, Deepest + 1).Select(level => new DepthStencilState
        {
            DepthBufferEnable = false, DepthBufferWriteEnable = false,
            StencilEnable = level > 0 || pass != StencilOperation.Keep,
            StencilFunction = CompareFunction.Equal, ReferenceStencil = level, StencilPass = pass,
        }),
    ];
}
