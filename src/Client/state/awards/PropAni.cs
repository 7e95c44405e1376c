using System.Numerics;

namespace Client.state.awards;

/// <summary>The queue of floating lines: the first at once, then one every second.</summary>
public sealed class PropAni
{
    private const int FramesBetween = 30;

    private readonly Queue<PropItem> aniList = [];
    private readonly XTimer timer;

    public PropAni() => timer = new XTimer(Core.mono, FramesBetween, Ani, useFrame: true);

    /// <summary>The lines on the screen.</summary>
    public int currItemNum { get; private set; }

    public void ShowAni(List<PropItem> list)
    {
        foreach (var line in list) aniList.Enqueue(line);
        if (list.Count == 0 || timer.isRunning) return;
        timer.Start();
        Ani();
    }

    private void Ani()
    {
        if (!aniList.TryDequeue(out var line))
        {
            timer.Stop();
            return;
        }
        currItemNum++;
        _ = new PropAniItem(line, () => currItemNum--);
    }
}

/// <summary>One line on its way up.</summary>
public sealed class PropAniItem
{
    public const float totalTime = 3;

    private static readonly Vector2 Start = new(300, -158), Rise = new(0, 200);

    public PropAniItem(PropItem line, Action doneFunc)
    {
        var ani = Layouts.Build("Prefabs/ani/PropAni", Core.aniCanvas.gameObject);
        ani.Write("txt", line.Coloured);
        ani.Rect!.AnchoredPosition = Start;
        ani.AnchorTo(Start + Rise, totalTime).Ease(Easing.Linear).Then(ani.Destroy).Then(doneFunc);
    }
}
