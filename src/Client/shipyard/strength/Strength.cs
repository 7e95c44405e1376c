namespace Client.shipyard.strength;

/// <summary>The forge: strengthening on one tab, fusing on the other.</summary>
public sealed class Strength : Panel
{
    public static void Show() => InitPanel<Strength>("strength", LayerDistance.Lv1);

    private TabGroup tab;
    private StrengthEquip equip;
    private FuseUI fuse;

    protected override void InitFace()
    {
        SetTitle(C.c("强化"));
        equip = new StrengthEquip(Find("equip"), ShowChoose);
        fuse = new FuseUI(Find("fuse"));
        tab = new TabGroup(Find("tab"), SelectTab);
        tab.SetData([C.c("强化", "strength"), C.c("融合")]);
        SetVisible(true);
    }

    protected override void OnLive() => tab.Select(0, must: true);

    public void SelectTab(int index)
    {
        if (index == 0)
        {
            equip.Show();
            fuse.Close();
        }
        else if (index == 1)
        {
            fuse.Show();
            equip.Close();
        }
    }

    public void ShowChoose() => ChooseEquip.Show(ChooseItem).ShowChoose();
    public void ChooseItem(down.UpdateItem item) => equip.ChooseItem(item);
}
