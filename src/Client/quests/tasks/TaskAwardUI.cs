using Client.shop;

namespace Client.quests.tasks;

/// <summary>A row of icons that shows what a task pays.</summary>
public sealed class TaskAwardUI(IEnumerable<SceneObject> icons, IEnumerable<SceneObject>? names = null)
{
    private readonly List<Icon> iconList = [.. icons.Select(IconShelf.IconOn)];
    private readonly List<Text>? txtList = names?.Select(static name => name.Get<Text>()!).ToList();

    public void Show(Param.Task data) => DisStyle.ShowAwardIcons(new AwardIconVo
    {
        money = data.money, feiqian = data.feiqian, honor = data.honor, pearl = data.pearl, vipExp = data.vip_exp,
        items = ProtobufUtils.GetItems(data.item), iconList = iconList, txtList = txtList,
    });
}
