using Engine.input;

namespace Client.caribbean.honours;

/// <summary>The noble titles, one on each page: what it brings and costs, who has it, and for the player's next one, what it asks.</summary>
public sealed class CaribTitle : FullScreenView
{
    private const int LastDefaultPage = 5;

    /// <summary>Null: it hasn't been opened since the log-in.</summary>
    public static CaribTitle? instance => Existing<CaribTitle>();

    public static void Show()
    {
        Open<CaribTitle>("carib/caribTitle");
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private CaribTitleModel pm;
    private PageUI page;
    private TitleFace titleFace;
    private MoneyLabel money;
    private CaribTitleTaskItem[] taskItems;
    private Param.Title currTitle = new();

    private static IReadOnlyList<Param.Title> Titles => YuanyangData.title;

    /// <summary>How many titles lie behind the player.</summary>
    private static int Held => Titles.ToList().FindIndex(static row => row.id == Proxies.player.vo.titleId) + 1;

    protected override void InitStart()
    {
        pm = new CaribTitleModel { done = DataDone, showDefault = ShowDefault };
        page = new PageUI(Find("page"), () => ShowTitle(page.pagenum - 1), () => ShowTitle(page.pagenum + 1));
        titleFace = new TitleFace(Find("titleName"), Find("titleBg"), Find("badge"));
        money = new MoneyLabel(Find("money"));
        taskItems = [.. Find("taskG").Children.Select(row => new CaribTitleTaskItem(row, Close))];
        foreach (var (i, step) in Find("ladderG").Children.Index()) _ = new XButton(step, null, () => ShowTitle(i + 1));
        GetChild<Button>("bg/closeBtn").Clicked = Close;
        _ = new XButton(Find("btn"), null, () => pm.UpTitle(currTitle.id));
        _ = new XButton(Find("progressBtn"), null, ClickProgress);
    }

    protected override void OnActive()
    {
        base.OnActive();
        ShowDefault();
    }

    private void ShowDefault() => ShowTitle(Math.Min(Held + 1, Math.Min(LastDefaultPage, Titles.Count)));

    private void ShowTitle(int pagenum)
    {
        currTitle = Titles.ElementAtOrDefault(pagenum - 1) ?? new();
        page.UpdatePage(pagenum, Titles.Count);
        titleFace.Show(currTitle.id, enabled: true);
        Write("introTxt", currTitle.intro);
        money.ShowMoney(currTitle.price);
        SecondClick.Spare(Find("btn"));
        foreach (var (i, step) in Find("ladderG").Children.Index())
        {
            step.Active = i < Titles.Count;
            if (!step.Active) continue;
            new TitleFace(step.Find("name")!, step.Find("band")!, step.Find("arms")).Show(Titles[i].id, enabled: i < Held);
            step.Find("on")!.Active = i == pagenum - 1;
        }
        pm.TitleUI(currTitle.id);
    }

    private void DataDone(down.TitleUI data)
    {
        Write("nameTxt", data.owner is { } first ? DisStyle.GetRoleName(first.name, first.server) : C.c("无", "person"));
        Write("numTxt", Txt.Format(C.c("已有{0}人获得此爵位"), data.num));

        var isHeld = page.pagenum <= Held;
        var isNext = page.pagenum == Held + 1;
        Find("alert").Active = !isNext;
        Find("btn").Active = isNext;
        GetChild<Image>("alert/mark").Picture = Pictures.Get(isHeld ? "honour/crown" : "kit/lock");
        if (!isNext) Write("alert/alertTxt", isHeld ? C.c("已获得此爵位") : Txt.Format(C.c("需要先获得{0}"), Titles[page.pagenum - 2].name));
        foreach (var (i, item) in taskItems.Index()) item.Show(isNext ? data.titleTask.ElementAtOrDefault(i) : null);
    }

    private void ClickProgress()
    {
        if (pm.data is { } data) CaribTitleProgress.Show(data.ranklist);
    }
}

public sealed class CaribTitleModel : Model
{
    public required Action<down.TitleUI> done { get; init; }
    public required Action showDefault { get; init; }

    /// <summary>Null: nothing has been answered yet.</summary>
    public down.TitleUI? data { get; private set; }

    public void TitleUI(int id) => conn.Ask<down.TitleUI>(new up.TitleUI { id = id }, answer => done(data = answer));

    public void UpTitle(int id) => conn.Ask<down.UpTitle>(new up.UpTitle { id = id }, answer =>
    {
        // First: the values of the ships and captains in the answer are those of the new title.
        Proxies.player.vo.titleId = answer.titleId;
        Proxies.player.TakeAssets(answer);
        Proxies.ani.ShowTitle(answer.titleId);
        showDefault();
    });
}
