using Client.net;
using Client.framework.log;

namespace Gallery.benches;

/// <summary>An empty scene, to try something out in.</summary>
public sealed class D1 : Client.framework.gui.Scene
{
    public D1PM pm { get; } = new();

    protected override void InitScene() => pm.Connect();

    public void SelectTab(int idx) => Log.C($"{idx}");
}

public sealed class D1PM : Model
{
    /// <summary>What is tried out asks the server here.</summary>
    public void Connect() { }
}
