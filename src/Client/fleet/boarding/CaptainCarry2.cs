using Protocol.rules;

namespace Client.fleet.boarding;

/// <summary>One combo aboard: its members, and the steps by which its bonus grows.</summary>
[Patchable]
public sealed class CaptainCarry2 : Panel
{
    private const int spNum = 80;

    public static void Show(ActiveCombo combo) => InitPanel<CaptainCarry2>("captainCarry2", LayerDistance.Lv3).combo = combo;

    private ActiveCombo combo;
    private RowList<CaptainCarry2Item> itemList;
    private Icon[] faces;

    protected override void InitFace()
    {
        SetTitle(C.c("组合加成"));
        itemList = new(Find("captain/view/content"), spNum, static row => new CaptainCarry2Item(row));
        faces = [.. Find("faces").Children.Select(face => Object.IconAt("faces/" + face.Name))];
        SetVisible(true);
    }

    protected override void OnLive() => Show0();

    private void Show0()
    {
        var steps = CaptainCombos.Reachable(combo.Row, CaptainData.comboAddList);
        Write("comboName", combo.Row.name);
        Write("introTxt", combo.Row.intro);
        Write("effectTxt", CaptainCarry.GetComboEffect(combo));
        Write("numberTxt", CaptainCarry.GetNumber(combo.Reached));
        Write("txt", CaptainCarry.GetCaptainComboName(combo));
        ShowFaces();
        Write("txt0", C.c("最高加成:") + CaptainCarry.GetNumber(steps));
        itemList.Show(steps, (row, step) =>
        {
            if (combo.Reached.Contains(step)) row.Show(step);
            else row.ShowInactive(step);
        });
    }

    private void ShowFaces()
    {
        foreach (var (i, face) in faces.Index())
        {
            face.SetActive(i < combo.Row.captain.Count);
            if (i >= combo.Row.captain.Count) continue;
            var id = combo.Row.captain[i];
            face.Fill(CaptainData.GetCommando(id) ?? (object?)Proxies.captain.captainlist.Find(own => own.id == id));
            face.SetGray(!combo.Members.Any(member => member.id == id));
        }
    }
}

/// <summary>One step of a combo's growth.</summary>
public sealed class CaptainCarry2Item(SceneObject node) : UIItem(node)
{
    private const string Grey = "#808080";

    public void Show(Param.CaptainComboAdd step) => ShowCommon(step, isReached: true);
    public void ShowInactive(Param.CaptainComboAdd step) => ShowCommon(step, isReached: false);

    private void ShowCommon(Param.CaptainComboAdd step, bool isReached)
    {
        Write("txt", Txt.Format(step.type switch
        {
            CaptainCombos.TrueLegends => C.c("组合中任意{0}人为【真·传奇】"),
            CaptainCombos.Legends => C.c("组合中任意{0}人为【传奇】"),
            CaptainCombos.Members => C.c("达成组合中任意{0}人"),
            _ => "",
        }, step.n));
        Write("number", Style.SetColor(CaptainCarry.GetNumber([step]), isReached ? Style.normal : Grey));
        transform.At("bg1").Active = isReached;
    }
}
