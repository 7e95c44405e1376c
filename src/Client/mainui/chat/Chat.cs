using Client.caribbean;

namespace Client.mainui.chat;

/// <summary>The layer of the chat, over every scene: the last lines in the corner, or the whole chat with its input.</summary>
public sealed class Chat : MonoWapper
{
    private const int limitTime = 2000;   // milliseconds between two lines

    /// <summary>In a battle the lowest ships lie just above, with their names and life below them. A view that fills the screen has cards down there.</summary>
    private const int LinesInBattle = 2, LinesOverView = 1;

    private const int Margin = 20, AbovePassage = 80, AboveVoyage = 130;

    public ChatModel pm { get; private set; }
    public ChatLite lite { get; private set; }
    public ChatBody body { get; private set; }

    private long lastTime = -10086;
    private string lastMsg = "";

    private static bool MayChat => Proxies.player.vo.roleLevel >= VariableData.Chat();

    protected override void OnAwake()
    {
        pm = new ChatModel { receiveHandler = ReceiveHandler, refusedHandler = () => body.GiveBack(lastMsg) };
        lite = Face("chatLite", "lite").Add<ChatLite>();
        lite.Init(pm.receiveAllMsg, ClickLite);
        body = Face("chatBody", "body").Add<ChatBody>();
        body.Init(pm, CloseBody, SubmitMsg);
        CloseBody();
        Greet();
        SceneChanged(null);

        Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, SceneChanged);
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_SHOW, SceneChanged);
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_CLOSE, SceneChanged);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_SHOW, FightShow);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_CLOSE, SceneChanged);
        Proxies.carib.AddEventListener(CaribProxy.READY_ENTER_EVENT, _ => body.EnterCarib());
        Proxies.carib.AddEventListener(CaribProxy.READY_EXIT_EVENT, _ => body.EnterMain());
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
    }

    private SceneObject Face(string layout, string name)
    {
        var face = GetView(layout, Object);
        face.Name = name;
        face.Rect!.Anchor = face.Rect.Pivot = default;
        return face;
    }

    /// <summary>At every log-in after the first.</summary>
    public void ReAwake()
    {
        Object.Active = true;
        Greet();
    }

    private void Greet()
    {
        pm.SystemNotice(Txt.Format(C.c("欢迎来到{0},当前版本{1}"), Proxies.conf.plat.appName, Config.version));
        body.EnterMain();
    }

    private void ClearData(Event _)
    {
        Object.Active = false;
        pm.ClearData();
        lite.Refresh();
        body.Clear();
    }

    private void FightShow(Event _)
    {
        lite.Lines = LinesInBattle;
        Layout(0);
    }

    private void SceneChanged(Event? _)
    {
        lite.Lines = FullScreenView.Shown.Any() ? LinesOverView : 0;
        Layout(Proxies.player.vo.zone?.type switch
        {
            ZoneType.ZONE_TYPE_FUBTN => AboveVoyage,
            ZoneType.ZONE_TYPE_ROAD => AbovePassage,
            _ => 0,
        });
    }

    private void Layout(int offsetY) => lite.Object.Rect!.AnchoredPosition = body.Object.Rect!.AnchoredPosition = new(Margin, offsetY == 0 ? Margin : offsetY);

    // An award writes many lines in one frame; the text is set once.
    private void ReceiveHandler() => Core.CallLater(Refresh);

    private void Refresh()
    {
        if (lite.Object.ActiveInTree) lite.Refresh();
        if (body.Object.ActiveInTree) body.Refresh();
    }

    public void ClickLite()
    {
        if (!MayChat && !Proxies.player.vo.gamemaster)
        {
            TellLevel();
            return;
        }
        lite.Object.Active = false;
        body.Show();
    }

    public void CloseBody()
    {
        lite.Object.Active = true;
        body.Object.Active = false;
        lite.Refresh();
    }

    public void SubmitMsg(string msg, Channel channel)
    {
        var now = XTimer.GetTimer();
        if (MayChat && now - lastTime > limitTime)
        {
            (lastTime, lastMsg) = (now, msg);
            pm.SubmitMsg(WordsData.ProcessBad(msg), channel);
            return;
        }
        if (!MayChat) TellLevel();
        else pm.SystemNotice(C.c("请不要频繁发送"));
        body.GiveBack(msg);
    }

    private void TellLevel()
    {
        var lvStr = Txt.Format(C.c("贸易等级达到{0}才能聊天"), VariableData.Chat());
        Alert.ShowNotice(lvStr);
        pm.SystemNotice(lvStr);
    }
}
