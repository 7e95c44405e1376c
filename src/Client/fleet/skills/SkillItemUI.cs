namespace Client.fleet.skills;

/// <summary>One stack of books, with what learning from it asks for.</summary>
public sealed class SkillItemUI : UIItem
{
    private readonly Icon icon;
    private readonly MoneyLabel money;

    public down.UpdateItem updateItem { get; private set; } = new();

    public SkillItemUI(SceneObject node, Action<SkillItemUI> selectItem) : base(node)
    {
        icon = node.IconAt("icon");
        money = new MoneyLabel(node.At("money"));
        icon.OnClick = _ => selectItem(this);
        mouse.onClick = () => selectItem(this);
    }

    public void Show(down.UpdateItem stack, down.CaptainInfo currCaptain)
    {
        updateItem = stack;
        var book = ItemData.Shown(stack.itemsn);
        icon.Fill(stack);
        Write("txt0", ProtobufUtils.GetName(stack, useColor: true));
        Write("txt1", Wording.Judged(book.require_level, currCaptain.level >= book.require_level));
        Write("txt2", Wording.OfNeeded(stack.count, book.require_kungfu));
        money.ShowMoney(book.fee);
    }
}
