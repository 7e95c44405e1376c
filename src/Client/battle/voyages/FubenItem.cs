namespace Client.battle.voyages;

/// <summary>One voyage's card: where it leads, or a lock and what opens it.</summary>
public sealed class FubenItem : UIItem
{
    private readonly Action<FubenItem> clickHandler;
    private down.FubenUI.FubenInfo? info;   // null: it is locked

    public FubenItem(SceneObject card, Action<FubenItem> clickHandler) : base(card)
    {
        this.clickHandler = clickHandler;
        _ = new XButton(card, clickHandler: OnClickHandler);
    }

    public Param.Fuben fuben { get; private set; } = new();

    public void ShowData(Param.Fuben fuben, down.FubenUI.FubenInfo? info)
    {
        this.fuben = fuben;
        this.info = info;
        Find("txt1")!.Active = info is not null;
        Find("locked")!.Active = info is null;
        if (info is null)
        {
            var key = fuben.unlock ?? new();
            Write("locked/txt2", Txt.Format(C.c("在{0}中连续完美通关{1}次后解锁"), FubenData.GetFuben(key.id)?.name, key.num));
            return;
        }
        GetChild<Image>("txt1/view/icon")!.Picture = Proxies.res.GetRes(fuben.resid);
        Write("txt1/powerTxt", fuben.power);
        Write("txt1/nameTxt", fuben.name);
        Write("txt1/tipsTxt", fuben.intro);
        Write("txt1/roleTxt", info.name.Length > 0 ? DisStyle.GetRoleName(info.name, info.server, color: false) : C.c("无", "person"));
        Write("txt1/rankTxt", info.passNum);
    }

    public override void OnClickHandler()
    {
        if (info is not null) clickHandler(this);
    }
}
