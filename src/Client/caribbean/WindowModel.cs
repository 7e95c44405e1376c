namespace Client.caribbean;

/// <summary>The model of a window that waits unseen for its first answer. If that is refused, the window closes.</summary>
public abstract class WindowModel(Panel window) : Model
{
    protected void Ask<T>(object request, Action<T> done) => conn.Ask(request, done, () =>
    {
        if (window is { isLiving: true, isVisible: false }) window.Close();
    });
}
