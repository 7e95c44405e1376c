using Client.data;
using Client.ui.icons;
using Engine.scene;
using Engine.ui;

namespace Tests.ui;

public sealed class IconTests : WidgetTest
{
    private Icon Make(out SceneObject page)
    {
        page = Build("""
            <group size="400"><picture name="icon" size="128" at="center"/><label name="txt" over="icon"/><group name="faceGroup"/><group name="frontGroup"/></group>
            """);
        return new Icon(page.Find("icon")!, 118, 118, page.Find("txt"), page.Find("faceGroup"), page.Find("frontGroup"));
    }

    [Fact]
    public void A_stack_shows_its_number_and_equipment_its_strength()
    {
        var icon = Make(out _);
        string Caption(object record)
        {
            icon.ShowData(record);
            return icon.txt!.Value;
        }
        Assert.Equal("", Caption(Samples.Stack(Samples.Book)));
        Assert.Equal("5", Caption(Samples.Stack(Samples.Book, 5)));
        Assert.Equal("<b><color=#FFFF00>+3</color></b>", Caption(Samples.Stack(Samples.Cannon, strength: 3)));
        Assert.Equal(Align.TopRight, icon.txt!.Align);
    }

    [Fact]
    public void Picture_and_card_lie_over_the_icon_in_their_own_groups_and_go_with_it()
    {
        var icon = Make(out var page);
        icon.ShowData(Samples.Stack(Samples.Wine));
        var (face, card) = (page.Find("faceGroup/face")!, page.Find("frontGroup/card")!);
        Assert.Equal(page.Find("icon")!.WorldPosition, face.WorldPosition);
        Assert.True(card.Active && face.Active);

        icon.ShowData(Samples.Amber);
        icon.ShowData(Samples.Stack(Samples.Book));
        Assert.False(card.Active);
        icon.SetActive(false);
        Assert.False(page.Find("icon")!.Active || face.Active);
    }

    [Fact]
    public void An_award_fills_the_row_until_it_is_full()
    {
        var page = Build("""<rows count="2" size="300"><picture name="iconG" size="100"><label name="txt"/></picture><label name="nameG" height="30"/></rows>""");
        var (icons, names) = (page.Find("iconG")!.Children, page.Find("nameG")!.Children.Select(c => c.Get<Text>()!).ToArray());
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            money = 25_000, items = [Samples.Stack(Samples.Book), Samples.Stack(Samples.Cannon)], glory = 3,
            iconList = [.. icons.Select(static c => new Icon(c))], txtList = names,
        });
        Assert.Equal(["银币", "<color=#00CCFF>齐射教本</color>"], names.Select(n => n.Value));
        Assert.Equal(["25K", "1"], icons.Select(c => c.Find("txt")!.Get<Text>()!.Value));
    }

    [Fact]
    public void An_unknown_item_is_shown_as_one()
    {
        var icon = Make(out _);
        icon.ShowData(Samples.Stack(999_999, 2));
        Assert.Equal((ResidData.UNKOWN, "2"), (icon.currResid, icon.txt!.Value));
    }

    [Theory]
    [InlineData(-50, 1, "<color=#FF0000>-50</color>")]
    [InlineData(25_000, 1, "25K")]
    [InlineData(25_000, 5, "25000")]
    public void A_price_that_lacks_money_is_red(long amount, int currency, string shown)
    {
        var label = new MoneyLabel(Build("""<picture name="m" size="40"><label name="txt"/></picture>"""));
        label.ShowVaule(amount, currency);
        Assert.Equal(shown, label.txt!.Value);
    }
}
