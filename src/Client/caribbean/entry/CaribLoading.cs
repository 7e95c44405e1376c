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
    private bool isOver, isOffering;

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
        if (pm.isDone || isOffering) return;
        var now = FrameSteps.Now;
        if (now - waitsSince >= Patience) OfferWayBack();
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
        isOffering = true;
        pm.StopWaiting();
        Alert.Show(C.c("迟迟联系不上加勒比海域，是否返回登录界面？"), BackToSignin, WaitOn, okLabel: C.c("返回登录"), cancelLabel: C.c("继续等待"));
    }

    private void WaitOn()
    {
        isOffering = false;
        waitsSince = FrameSteps.Now;
    }

    private void BackToSignin()
    {
        isOver = true;
        Proxies.scene.GoSignin();
    }
}
