using System.Numerics;

namespace Client.mainui.news;

/// <summary>The server's announcements slide across a strip, each once, one after the other.</summary>
public sealed class MainNoticeUI : UIItem
{
    private const float UnitsPerSecond = 80;

    /// <summary>Above the chat. Views that fill the screen have nothing to read there.</summary>
    private static readonly Vector2 Corner = new(80, 68);

    private readonly Queue<string> noticeList = [];
    private readonly Text txt;
    private readonly float width;
    private readonly UIRect strip;
    private readonly Vector2 anchor, pivot, place;
    private bool txtRunning;

    public MainNoticeUI(SceneObject element) : base(element)
    {
        // Windows cover it, as they cover the main screen.
        element.SiblingIndex = MainUI.instance!.Object.SiblingIndex + 1;
        strip = Find("strip")!.Rect!;
        (anchor, pivot, place) = (strip.Anchor, strip.Pivot, strip.AnchoredPosition);
        txt = GetChild<Text>("strip/mask/txt")!;
        width = Find("strip/mask")!.Rect!.Width;
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_SHOW, KeepClear);
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_CLOSE, KeepClear);
        Proxies.notice.AddEventListener(NoticeEvent.NOTICE, Notice);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
        SetActive(false);
    }

    private void KeepClear(Event _)
    {
        var isCornered = FullScreenView.Shown.Any();
        (strip.Anchor, strip.Pivot, strip.AnchoredPosition) = isCornered ? (default, default, Corner) : (anchor, pivot, place);
        Find("strip/toast")!.Active = !isCornered;
        Find("strip/corner")!.Active = isCornered;
    }

    private void Notice(Event e)
    {
        noticeList.Enqueue(((NoticeEvent)e).notice);
        SetActive(true);
        Turn();
    }

    private void Turn()
    {
        if (txtRunning) return;
        if (!noticeList.TryDequeue(out var text))
        {
            SetActive(false);
            return;
        }
        txt.Value = text;
        txtRunning = true;
        var length = txt.Object.Rect!.Width = txt.PreferredWidth;
        txt.Object.Rect.AnchoredPosition = new Vector2(width, 0);
        txt.Object.AnchorTo(new Vector2(-length, 0), (length + width) / UnitsPerSecond).Ease(Easing.Linear).OnRealTime().Then(AniDone);
    }

    private void AniDone()
    {
        txtRunning = false;
        Turn();
    }

    private void ClearData(Event _)
    {
        noticeList.Clear();
        txt.Object.StopMotions(complete: true);
    }
}
