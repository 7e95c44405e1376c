namespace Client.caribbean.entry;

/// <summary>The crossing, in either direction: a loading screen, behind which the connection is switched.</summary>
public sealed class CaribLoading : Scene
{
    private const int FramesASecond = 30;
    private const int AskAgainAfter = 5 * FramesASecond, Patience = 30 * FramesASecond;

    private readonly CaribLoadingModel pm = new();
    private CaribLoadingUI ui;
    private int totleFrame;
    private long began, askedAt, waitsSince;   // frames
    private bool isOver;
    private Panel? offer;   // null: the player was never asked whether to go back

    protected override void InitScene()
    {
        ui = UIWapper.InitUI<CaribLoadingUI>("module/MainLoading", Core.uiCanvas, (float)LayerDistance.Lv1);
        var totleTime = Core.useDebug ? 1 : 3;
        totleFrame = totleTime * FramesASecond;
        began = askedAt = waitsSince = FrameSteps.Now;
        Object.GetOrAdd<MonoEventObject>().AddEventListener(MonoEvent.UPDATE, OnFrame);
    }

    // The screen lies on the canvas that outlives scenes.
    protected override void OnDispose() => ui.Object.Destroy();

    private void OnFrame(Event _)
    {
        if (isOver) return;
        var currFrame = FrameSteps.Now - began;
        ui.ShowProgress((int)Math.Min(100, (currFrame * 100 + totleFrame - 1) / totleFrame));
        if (currFrame < totleFrame / 5) return;

        if (Proxies.player.InCarib()) Enter();
        else pm.EnterMain();
        if (currFrame < totleFrame || !pm.isDone) return;
        isOver = Proxies.carib.isEnter = true;
        Proxies.scene.GoScene();
    }

    private void Enter()
    {
        if (pm.isDone) return;
        var now = FrameSteps.Now;
        // The back key closes the question without an answer, and the player waits on then, too.
        if (offer is { isLiving: true }) waitsSince = now;
        else if (now - waitsSince >= Patience) OfferWayBack();
        else if (!pm.isDoing)
        {
            askedAt = now;
            pm.EnterCarib();
        }
        else if (now - askedAt >= AskAgainAfter)
        {
            askedAt = now;
            pm.PlayYuanyang();
        }
    }

    private void OfferWayBack()
    {
        pm.StopWaiting();
        Alert.Show(C.c("迟迟联系不上加勒比海域，是否返回登录界面？"), BackToSignin, okLabel: C.c("返回登录"), cancelLabel: C.c("继续等待"));
        offer = Panel.GetPanel(nameof(Alert));
    }

    private void BackToSignin()
    {
        isOver = true;
        Proxies.scene.GoSignin();
    }
}
