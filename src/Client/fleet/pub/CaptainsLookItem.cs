using Protocol.rules;

namespace Client.fleet.pub;

/// <summary>One combo of the catalogue. The faces of members whom the player lacks are grey.</summary>
public sealed class CaptainsLookItem(SceneObject node) : UIItem(node)
{
    private readonly Icon[] faces = [.. node.At("faces").Children.Select(it => node.IconAt("faces/" + it.Name))];

    public void Show(Param.CaptainCombo combo, bool isHighestEf)
    {
        var owned = Proxies.captain.GetIntList();
        Write("teamName", combo.name);
        Write("captainsName", GetComboName(combo));
        Write("effect", isHighestEf ? GetHighestEffect(combo) : GetComboEffect(combo));
        Write("number", Wording.OfNeeded(combo.captain.Count(owned.Contains), combo.captain.Count));
        foreach (var (i, face) in faces.Index())
        {
            face.SetActive(i < combo.captain.Count);
            if (i >= combo.captain.Count) continue;
            var id = combo.captain[i];
            face.Fill(CaptainData.GetCommando(id) ?? (object?)Proxies.captain.captainlist.Find(own => own.id == id));
            face.SetGray(!owned.Contains(id));
        }
    }

    public static string GetComboName(Param.CaptainCombo combo) => Phrases.List(
        from id in combo.captain
        let template = CaptainData.GetCommando(id)
        where id == 0 || template is not null
        select template is null ? Proxies.captain.GetMaster(true) : Wording.NameOf(template));

    public static string GetComboEffect(Param.CaptainCombo combo) => ComboEffects.InOneLine(combo, 1);
    public static string GetHighestEffect(Param.CaptainCombo combo) => ComboEffects.InOneLine(combo, GetComboAddValue(combo));

    public static float GetComboAddValue(Param.CaptainCombo combo) => CaptainCombos.Times(CaptainCombos.Reachable(combo, CaptainData.comboAddList));
}
