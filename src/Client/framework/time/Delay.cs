namespace Client.framework.time;

/// <summary>Calls once, after some seconds of game time or some frames. Who must drop all pending calls at once has one of its own.</summary>
public sealed class Delay
{
    private readonly record struct TimeItem(double DueTime, long DueStep, Action Call, long Number);

    private readonly List<TimeItem> itemList = new(20);
    private readonly List<TimeItem> del = [];
    private long number;

    public Delay(MonoFrameObject frameObj) => frameObj.AddEventListener(MonoEvent.UPDATE, CallDue);

    /// <summary>At once if the delay is not above 0. One frame means the next one that is drawn.</summary>
    public void SetTimeOut(Action call, float delay, bool useFrame = false)
    {
        if (delay <= 0) call();
        else if (!useFrame) itemList.Add(new TimeItem(Clock.Time + delay, 0, call, ++number));
        else itemList.Add(new TimeItem(0, delay <= 1 ? 0 : FrameSteps.Now + (long)MathF.Ceiling(delay), call, ++number));
    }

    public void ClearTimeOut() => itemList.Clear();

    private void CallDue(Event _)
    {
        if (itemList.Count == 0) return;
        del.Clear();
        var (now, step) = (Clock.Time + 1e-6, FrameSteps.Now);
        foreach (var item in itemList)
            if (item.DueTime <= now && item.DueStep <= step) del.Add(item);

        // Each leaves the list before its call: if one fails, those after it are still due at the next frame.
        foreach (var item in del)
        {
            itemList.Remove(item);
            item.Call();
        }
    }
}
