namespace Client.ui.tips;

/// <summary>Beside the tooltip of a piece of equipment: its set, which pieces the ship has, and what they do together.</summary>
public sealed class SetTips : UIItem
{
    private const int Missing = -1, Working = 6, Intro = -2;   // qualities whose colours are used
    private const int Full = 5;                                // with more pieces than this, golden ones count more

    private readonly Text? setNameTxt, setTxt, introTxt;
    private readonly SceneObject? effectGroup;

    /// <summary>Null: no fleet is known yet, and nothing counts as fitted.</summary>
    public static IFittedShips? Fleet { get; set; }

    public SetTips(SceneObject node) : base(node)
    {
        setNameTxt = GetChild<Text>("setNameTxt");
        setTxt = GetChild<Text>("setTxt");
        introTxt = GetChild<Text>("introTxt");
        effectGroup = Find("effectGroup");
    }

    public void ShowTaozhuang(Param.Taozhuang set, down.UpdateItem stack)
    {
        if (setNameTxt is not null) setNameTxt.Value = Txt.Format(C.c("【{0}】"), set.name);
        if (introTxt is not null) introTxt.Value = DisStyle.GetQualityName(set.intro, Intro);

        var aboard = stack.shipid == 0 ? [] : Fleet?.GetItemsByShip(stack.shipid) ?? [];
        var owned = set.equipment.Count(aboard.Contains);
        if (setTxt is not null) setTxt.Value = string.Join("\n", set.equipment.Select(id => NameOf(id, aboard.Contains(id))));
        ShowEffects(set, stack.shipid == 0 ? null : Fleet?.GetShip(stack.shipid), owned);
    }

    private static string NameOf(int id, bool isAboard)
    {
        var item = ItemData.Shown(id);
        return isAboard ? ProtobufUtils.GetName(item) : DisStyle.GetQualityName(item.name, Missing);
    }

    private void ShowEffects(Param.Taozhuang set, down.ShipDetail? ship, int owned)
    {
        if (effectGroup is null) return;
        while (effectGroup.Children.Count < set.effect.Count) effectGroup.Children[0].Clone();
        var effects = new SetEffects(Fleet);
        for (var i = 0; i < effectGroup.Children.Count; i++)
        {
            var line = effectGroup.Children[i];
            line.Active = i < set.effect.Count;
            if (!line.Active || line.Get<Text>() is not { } txt) continue;
            var count = set.effect[i].x;
            var id = set.effect[i].effect;
            var text = ItemData.GetTzEffect(id) is { } effect ? effects.GetEffectStr(effect, ship, owned > Full) : "";
            txt.Value = DisStyle.GetQualityName(Txt.Format(C.c("【{0}件】\n"), count) + text, owned < count ? Missing : Working);
        }
    }
}
