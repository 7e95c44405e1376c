using System.Numerics;
using Client.boot.version;

namespace Client.boot.signin;

/// <summary>One server. Its button, its texts and its mark lie in three groups of the window, so that each kind is drawn together.</summary>
public sealed class ServerListItem : UIItem
{
    private const int Columns = 3;
    private static readonly Vector2 Way = new(380, -100);

    private readonly SceneObject btn, icon;
    private readonly Image img;
    private readonly Text nameTxt, newTxt;
    private readonly Action<ServerListItem> clickHandler;
    private bool running = true;

    public ServerItem server { get; private set; } = new();

    public ServerListItem(SceneObject baseTxtG, SceneObject baseBtn, SceneObject baseIcon, Action<ServerListItem> clickHandler) : base(baseTxtG)
    {
        btn = baseBtn;
        icon = baseIcon;
        this.clickHandler = clickHandler;
        img = baseBtn.Get<Image>()!;
        nameTxt = GetChild<Text>("nameTxt")!;
        newTxt = GetChild<Text>("newTxt")!;
        newTxt.Object.Active = false;
        _ = new XButton(btn, clickHandler: ClickBtn);
    }

    public void SetIdx(int i)
    {
        foreach (var part in new[] { btn, transform, icon }) part.Rect!.AnchoredPosition = new Vector2(i % Columns, i / Columns) * Way;
    }

    public void Show(ServerUserChecker checker)
    {
        if (checker.platname.Length == 0)
        {
            Close();
            return;
        }
        server = checker.server;
        nameTxt.Value = server.servername;
        transform.Active = btn.Active = true;
        if (running != checker.running) Style.SetGray(img, !checker.running);
        running = checker.running;
        icon.Active = checker.hasRole;
        newTxt.Object.Active = server.flag == 1;
    }

    public void Close() => transform.Active = icon.Active = btn.Active = newTxt.Object.Active = false;

    public ServerListItem Clone()
    {
        var copy = new ServerListItem(transform.Clone(), btn.Clone(), icon.Clone(), clickHandler);
        Style.SetGray(copy.img, false);
        return copy;
    }

    private void ClickBtn() => clickHandler(this);
}
