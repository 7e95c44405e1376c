using System.Numerics;
using Client.boot;
using Client.framework;
using Client.framework.text;
using Engine.frames;

namespace Gallery.framework;

/// <summary>
/// A page for windows of the client: its first scene and core stand, a port lies behind, and a server that only knows the
/// page's answers is signed in to.
/// </summary>
public abstract class ClientPage : GalleryPage
{
    public Answers Server { get; private set; }

    public override void Prepare(TimeProvider? time)
    {
        Begin(time);
        C.Init();
        Server = Answers.Connect();
        var scenery = new SceneObject("scenery");
        scenery.Add<Camera>();
        scenery.Add(new Sprite { Picture = Pictures.Get("scene/title_far") });
        scenery.Scale = new Vector3(1.02f);
    }

    /// <summary>The client as it is before the sign-in, with its texts as they stand in the code.</summary>
    public static void Begin(TimeProvider? time)
    {
        Loop.Reset(time, new Random(1));
        Main.LoadRoots();
        Core.Init();
    }
}
