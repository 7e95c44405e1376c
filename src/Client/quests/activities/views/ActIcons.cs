namespace Client.quests.activities.views;

/// <summary>The icons of a group, filled from the first on; those left over are hidden.</summary>
/// <param name="names">A label for each icon. Null: none.</param>
public sealed class ActIcons(SceneObject group, int faceSize, SceneObject? names = null)
{
    private readonly List<Text>? txtList = names?.Children.Select(static name => name.Get<Text>()!).ToList();

    public List<Icon> iconList { get; } = [.. group.Children.Select(icon => new Icon(icon, faceSize, faceSize))];

    public void Show(down.IActPrize prize) => DisStyle.ShowAwardIcons(new AwardIconVo
    {
        money = prize.money, feiqian = prize.feiqian, honor = prize.honor, shelly = prize.shell, pearl = prize.pearl, starfish = prize.starfish, glory = prize.glory,
        snum = (prize as down.IActDay)?.sellNum ?? 0, fbnum = (prize as down.IActDay)?.fbNum ?? 0,
        items = ProtobufUtils.GetItems(prize.item), iconList = iconList, txtList = txtList,
    });

    public void Show(IEnumerable<down.IdNum> items) =>
        DisStyle.ShowAwardIcons(new AwardIconVo { items = ProtobufUtils.GetItems(items), iconList = iconList, txtList = txtList });

    /// <summary>Without a count.</summary>
    public void Show(IEnumerable<int> items) => Show(items.Select(static itemsn => new down.IdNum { id = itemsn }));
}
