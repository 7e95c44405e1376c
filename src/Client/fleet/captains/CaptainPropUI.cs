namespace Client.fleet.captains;

/// <summary>A captain's level, and the four values that they add to a ship.</summary>
public sealed class CaptainPropUI(SceneObject node) : UIItem(node)
{
    public void Show(down.CaptainInfo captain)
    {
        Write("lvTxt", captain.level);
        GetChild<Bar>("exp")!.Value = captain.expmax > 0 ? (float)captain.exp / captain.expmax : 1;
        foreach (var (i, value) in ((int[])[captain.lifeAdd, captain.attackAdd, captain.defenseAdd, captain.aSpdAdd]).Index()) Write("txt" + i, value);
    }
}
