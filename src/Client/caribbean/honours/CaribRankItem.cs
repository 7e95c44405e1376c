using Client.mainui.roleinfo;

namespace Client.caribbean.honours;

/// <summary>A card or a row of the rankings.</summary>
[Patchable]
public class CaribRankItem
{
    protected down.RankListYY.RankInfo? info { get; private set; }   // null: it is empty

    public virtual void Show(down.RankListYY.RankInfo info) => this.info = info;

    public virtual void Close() => info = null;

    protected void Look()
    {
        if (info is not null) RoleInfo.ZhengbaShow(info.roleid);
    }
}

public sealed class CaribRankItemTop4 : CaribRankItem
{
    private readonly Text nameTxt, powerTxt, moneyTxt;
    private readonly RankMark mark;
    private readonly Image flag;

    /// <param name="part">This card's child of the group of that name.</param>
    public CaribRankItemTop4(Func<string, SceneObject> part)
    {
        flag = part("flagG").Get<Image>()!;
        nameTxt = part("nameG").Get<Text>()!;
        powerTxt = part("powerUI").Find("txt")!.Get<Text>()!;
        moneyTxt = part("moneyUI").Find("txt")!.Get<Text>()!;
        mark = new RankMark(part("rankG"), part("medalG"));
        _ = new XButton(part("btnG"), null, Look);
    }

    public override void Show(down.RankListYY.RankInfo info)
    {
        base.Show(info);
        // The first one's title has a picture of its own.
        Draw(info.rank, DisStyle.GetRoleName(info.rolename, info.server, titleid: info.rank == 1 ? 0 : info.titleId), info.value);
        flag.Picture = PlayerFace.FlagOf(info.rolename);
    }

    public override void Close()
    {
        base.Close();
        Draw(0, C.c("无", "person"), 0);
        flag.Picture = null;
    }

    private void Draw(int rank, string name, long value)
    {
        mark.Show(rank);
        nameTxt.Value = name;
        powerTxt.Value = moneyTxt.Value = Txt.Format("{0}", value);
    }
}

public sealed class CaribRankItemAfter4 : CaribRankItem
{
    private readonly SceneObject row;

    public CaribRankItemAfter4(SceneObject row)
    {
        this.row = row;
        _ = new XButton(row.Find("btn")!, null, Look);
    }

    public override void Show(down.RankListYY.RankInfo info)
    {
        base.Show(info);
        row.Active = true;
        row.Write("rankTxt", info.rank);
        PlayerFace.ShowFlag(row, info.rolename);
        row.Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server, titleid: info.titleId));
        row.Write("powerTxt", info.value);
    }

    public override void Close()
    {
        base.Close();
        row.Active = false;
    }
}
