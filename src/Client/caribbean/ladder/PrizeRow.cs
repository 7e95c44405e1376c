using Client.battle.teams;

namespace Client.caribbean.ladder;

/// <summary>A week's award, in the icons of a group.</summary>
public sealed class PrizeRow(SceneObject icons)
{
    private readonly AwardIconVo vo = new() { iconList = [.. icons.Children.Select(TeamLook.Framed)] };
    private List<Param.ItemCount>? shown = [];

    /// <summary>Shows a week's award; one that is shown already isn't drawn again. Null: there is no such row.</summary>
    public void Show(List<Param.ItemCount>? items)
    {
        if (items == shown) return;
        shown = items;
        vo.items = ProtobufUtils.GetItems(items ?? []);
        DisStyle.ShowAwardIcons(vo);
    }
}
