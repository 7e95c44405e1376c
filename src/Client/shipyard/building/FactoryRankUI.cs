namespace Client.shipyard.building;

/// <summary>The first who have built a type.</summary>
public sealed class FactoryRankUI(SceneObject node) : UIItem(node)
{
    public void Show(List<down.Boatyard.Owner> ownerlist)
    {
        for (var i = 0; Find("r" + i) is { } row; i++)
        {
            row.Active = i < ownerlist.Count;
            if (ownerlist.ElementAtOrDefault(i) is not { } owner) continue;
            row.Write("rankTxt", i + 1);
            row.Write("nameTxt", DisStyle.GetRoleName(owner.name, owner.server, true, owner.titleId));
        }
    }
}
