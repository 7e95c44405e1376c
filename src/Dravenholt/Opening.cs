using System.Numerics;
using Engine.layouts;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Dravenholt;

/// <summary>The title picture and the first window.</summary>
internal static class Opening
{
    /// <summary>Keeps a picture as large as the window, whatever its shape; what doesn't fit is cut off.</summary>
    private sealed class Cover : Behaviour
    {
        protected override void OnAwake() => Screen.Resized += Fit;
        protected override void OnDestroyed() => Screen.Resized -= Fit;
        protected override void OnStart() => Fit();

        private void Fit()
        {
            var scale = MathF.Max(Screen.Width / Screen.DesignWidth, Screen.Height / Screen.DesignHeight) / Screen.Scale;
            Object.Scale = new Vector3(scale, scale, 1);
        }
    }

    public static void Show()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        var canvas = new SceneObject("opening");
        canvas.Add<Canvas>();
        var title = new SceneObject("title", canvas);
        title.MakeRect().Size = new Vector2(Screen.DesignWidth, Screen.DesignHeight);
        title.Add(new Image { Picture = Pictures.Get("scene/title") });
        title.Add<Cover>();
        Layouts.Build("opening", canvas);
    }
}
