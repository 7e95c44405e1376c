using Client.battle.teams;

namespace Client.caribbean.ladder;

/// <summary>Who commands one side of a match.</summary>
public sealed class TiantiRoleItem(SceneObject node) : UIItem(node)
{
    private readonly ShipFace face = new(node.Find("face")!.Get<Image>()!);

    public void Show(string name, string server, int titleid, int shipResid, int power)
    {
        SetActive(true);
        face.Show(shipResid);
        Write("nameTxt", DisStyle.GetRoleName(name, color: false, titleid: titleid));
        Write("serverTxt", Markup.Plain(server));
        Write("powerTxt", power);
    }
}

/// <summary>A slot of one side's queue.</summary>
public sealed class TiantiMemberItem(SceneObject node) : UIItem(node)
{
    private readonly Icon face = TeamLook.Framed(node.Find("face")!);

    /// <summary>Null hides it.</summary>
    public void Show(down.YuanyangTeam? data)
    {
        SetActive(data is not null);
        if (data is null) return;
        face.ShowTeam(data);
        Write("nameTxt", TeamLook.NameOf(data));
        Write("powerTxt", TeamLook.PowerOf(data));
    }
}

/// <summary>A dan's badge. Only diamond's carries a rank.</summary>
public sealed class TiantiRankFace(SceneObject face, SceneObject? txt = null)
{
    public const int Bronze = 1, Diamond = 5;

    public void ShowRank(int ttid, int rank = 0)
    {
        face.Active = ttid is >= Bronze and <= Diamond;
        if (face.Active) face.Get<Image>()!.Picture = Proxies.res.LoadSprite("ui/天梯小徽章", "t" + ttid);
        txt?.Get<Text>()!.Value = ttid >= Diamond && rank != 0 ? Txt.Format("{0}", rank) : "";
    }
}
