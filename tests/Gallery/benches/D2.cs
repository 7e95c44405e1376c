using System.Collections;
using Client.framework;
using Client.framework.log;
using Client.ui.format;
using Engine.Desktop.drawing;
using Engine.device;
using Engine.frames;
using Engine.input;

namespace Gallery.benches;

/// <summary>The bench of screen captures and of muzzle fire. The key A saves the screen's lower left corner.</summary>
public sealed class D2 : Behaviour
{
    public const int Guns = 3;

    private const float Between = .1f;   // seconds from gun to gun

    private SceneObject img;

    protected override void OnAwake()
    {
        img = Scenes.Find("Canvas/img")!;
        Log.C(img.Path);
        img.Active = false;
    }

    protected override void OnUpdate()
    {
        if (Keys.IsPressed(Key.A)) Run(Save());
    }

    private IEnumerator Save()
    {
        yield return Wait.EndOfFrame;
        img.Active = true;
        var (width, height) = ((int)img.Rect!.Width, (int)img.Rect.Height);
        var path = Path.Combine(Device.Current.DataFolder, "a.png");
        Png.Write(path, width, height, Device.Current.Photograph(img.Parent!, width, height));
        Log.C(path + "成功");
    }

    public void ClickHandler()
    {
        for (var i = 0; i < Guns; i++) Core.delay.SetTimeOut(Scenes.Find("开火" + i)!.Get<Wappar>()!.Restart, i * Between);
    }

    public void ClickHandler2()
    {
        var cube = Scenes.Find("Cube")!;
        cube.Position = cube.Position with { Y = 2 };
    }

    public float GetRandom(float s, float b) => XMath.GetRandom(s, b);
}

/// <summary>Holds one effect that stays when it is over.</summary>
public sealed class Wappar(SceneObject particles) : Behaviour
{
    public void Restart()
    {
        Log.C($"restart{Clock.Time}");
        particles.Active = false;
        particles.Active = true;
    }
}
