namespace Client.framework.time;

/// <summary>Calls at the next frame; however often something is deferred until then, it is called once.</summary>
public sealed class XLater
{
    private readonly MonoFrameObject frameObj;
    private readonly Action<Event> onFrame;
    private List<Action> funcArr = [], batch = [];

    public XLater(MonoFrameObject frameObj) => (this.frameObj, onFrame) = (frameObj, CallBatch);

    public void CallLater(Action func)
    {
        if (HasFunc(func)) return;
        funcArr.Add(func);
        // Joins the frame's listeners at their end, and leaves them when nothing waits.
        frameObj.AddEventListener(MonoEvent.UPDATE, onFrame);
    }

    public bool HasFunc(Action func) => funcArr.Contains(func);

    private void CallBatch(Event _)
    {
        frameObj.RemoveEventListener(MonoEvent.UPDATE, onFrame);
        (batch, funcArr) = (funcArr, batch);
        try
        {
            foreach (var func in batch) func();
        }
        finally
        {
            batch.Clear();
        }
    }
}
