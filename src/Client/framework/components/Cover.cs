using System.Numerics;

namespace Client.framework.components;

/// <summary>Keeps a picture of the design's shape as large as the window, whatever that one's shape; what doesn't fit is cut off.</summary>
public sealed class Cover : Behaviour
{
    protected override void OnAwake()
    {
        Screen.Resized += Fit;
        Fit();
    }

    protected override void OnDestroyed() => Screen.Resized -= Fit;

    private void Fit()
    {
        var scale = MathF.Max(Screen.Width / Screen.DesignWidth, Screen.Height / Screen.DesignHeight) / Screen.Scale;
        Object.Scale = new Vector3(scale, scale, 1);
    }
}
