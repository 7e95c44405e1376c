using System.Numerics;
using Client.framework;
using Client.ui.icons;
using Client.ui.tips;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Tests.engine;

namespace Tests.ui;

public sealed class TipsTests : WidgetTest
{
    private readonly SceneObject tips, set;

    public TipsTests() => (tips, set) = (Core.aniCanvas.gameObject.Find("tips")!, Core.aniCanvas.gameObject.Find("setTips")!);

    private Icon IconAt(string side, object record)
    {
        var page = Build($"""<group size="1900 1060"><picture name="icon" size="128" at="{side}"/></group>""");
        var icon = new Icon(page.Find("icon")!);
        icon.ShowData(record);
        return icon;
    }

    private void Rest(Icon icon, double seconds)
    {
        Touches.Down(Touches.Mouse, PixelOf(icon.transform));
        Play(seconds);
    }

    private bool IsSeen(SceneObject it) => it.ActiveInTree && it.Position.Z > -500;

    private string? Line(string name) => tips.Children[^1].Find(name) is { Active: true } line ? line.Find("txt")!.Get<Text>()!.Value : null;

    [Fact]
    public void A_resting_finger_opens_it_after_a_moment_and_lifting_closes_it()
    {
        var icon = IconAt("left middle", Samples.Stack(Samples.Book));
        Rest(icon, .1);
        Assert.False(IsSeen(tips));
        Play(.2);
        Assert.True(IsSeen(tips));
        Touches.Up(Touches.Mouse, Touches.PointerPosition);
        Play(.1);
        Assert.False(tips.Active);
    }

    [Theory]
    [InlineData("the mouse leaves")]
    [InlineData("it clicks")]
    [InlineData("it turns the wheel")]
    [InlineData("the icon goes")]
    [InlineData("a window opens over it")]
    public void A_mouse_opens_it_by_resting_and_then_not_before_it_has_moved_again(string end)
    {
        var icon = IconAt("left middle", Samples.Stack(Samples.Book));
        var at = PixelOf(icon.transform);
        for (var way = 60; way >= 0; way -= 5)   // slowly, all the way over the icon
        {
            Touches.Move(Touches.Mouse, at - new Vector2(way, 0));
            Play(.1);
            Assert.False(tips.Active);
        }
        Play(.7);
        Assert.True(IsSeen(tips));
        Touches.Move(Touches.Mouse, at + new Vector2(40, 0));
        Play(1);
        Assert.True(IsSeen(tips));
        Assert.Equal(0, Garbage.Of(() => Play(.2)));

        switch (end)
        {
            case "the mouse leaves": Touches.Move(Touches.Mouse, at + new Vector2(300, 0)); break;
            case "it clicks":
                Touches.Down(Touches.Mouse, Touches.PointerPosition);
                Touches.Up(Touches.Mouse, Touches.PointerPosition);
                Frame();
                break;
            case "it turns the wheel": Pointer.Scroll(new Vector2(0, -1)); break;
            case "the icon goes": icon.SetActive(false); break;
            default: Build("""<panel color="#FFFFFF" touch="true" size="1900 1060"/>"""); break;
        }
        Frame();
        Frame();
        Assert.False(tips.Active);
        icon.SetActive(true);
        Play(2);
        Assert.False(tips.Active);
    }

    [Theory]
    [InlineData("left top")]
    [InlineData("right bottom")]
    [InlineData("right top")]
    public void It_opens_towards_the_middle_with_the_set_outside_and_stays_in_the_window(string side)
    {
        Rest(IconAt(side, Samples.Stack(Samples.Cannon)), .3);
        var (first, second) = (tips.Rect!, set.Rect!);
        var toRight = side.StartsWith("left");
        Assert.True(IsSeen(set));
        Assert.Equal(toRight, first.Owner.Position.X < second.Owner.Position.X);
        foreach (var rect in (UIRect[])[first, second])
        {
            var area = rect.Area.Around(rect.Owner.LocalMatrix);
            Assert.True(area is { X: >= -960, Right: <= 960, Y: >= -540, Top: <= 540 }, area.ToString());
        }
    }

    [Fact]
    public void It_says_what_there_is_to_say_of_each_record()
    {
        Tips.ShowTips(Samples.Stack(Samples.Cannon, strength: 3), null);
        Assert.Equal(("火炮", "30级", "200银币", null), (Line("typeTxt"), Line("requireTxt"), Line("recoveryTxt"), Line("robTxt")));
        Tips.ShowTips(Samples.Stack(Samples.Book), null);
        Assert.Equal((null, "<color=#FF0000>不可抢夺</color>", "0银币"), (Line("requireTxt"), Line("robTxt"), Line("recoveryTxt")));
        var panel = tips.Children[^1];
        Tips.ShowTips(Samples.Amber, null);
        Assert.Same(panel, tips.Children[^1]);
        Assert.Null(Line("typeTxt"));

        Tips.ShowTips(Samples.Broadside, null);
        Play(.1);
        Assert.Equal(("20", "<color=#00CCFF>齐射教本</color>×3", "25K银币"), (Line("r1"), Line("r2"), Line("r3")));
        Tips.ShowTips("银币能买到一切", null);
        Assert.False(tips.Find("icon")!.Active);
    }

    /// <summary>One ship with a cannon and a sail of the set aboard.</summary>
    private sealed class Fleet(params int[] aboard) : IFittedShips
    {
        private static readonly down.ShipDetail Ship = new() { shipid = 1, level = 10, attack = [105, 200], life = 1000 };
        public IReadOnlyList<int> GetItemsByShip(int shipid) => aboard;
        public down.ShipDetail GetShip(int shipid) => Ship;
        public down.ShipDetail GetShipLv2(down.ShipDetail ship) => ship;
        public down.ShipDetail GetShipLv3(down.ShipDetail ship) => ship;
        public int GetLegendaryEquipNum(down.ShipDetail ship) => 4;
        public int GetGoldEquipNum(down.ShipDetail ship) => 1;
        public down.CaptainInfo GetCaptain(int captainid) => new() { quality = 5 };
    }

    [Fact]
    public void A_set_marks_what_is_aboard_and_what_works()
    {
        SetTips.Fleet = new Fleet(Samples.Cannon);
        try
        {
            Tips.ShowTips(Samples.Stack(Samples.Cannon, shipid: 1), tips.Rect);
            Assert.Equal("<color=#FF6633>赤铜炮</color>\n<color=#C1C1C1>赤铜帆</color>", set.Find("setTxt")!.Get<Text>()!.Value);
            Assert.Equal(
                ["<color=#FFFF00>【1件】\n攻击+5 防御+3 </color>", "<color=#C1C1C1>【2件】\n船只攻击额外增加10% (+10攻击) </color>"],
                set.Find("effectGroup")!.Children.Select(c => c.Get<Text>()!.Value));
        }
        finally
        {
            SetTips.Fleet = null;
        }
    }

    [Theory]
    [InlineData(2, "攻击提升2.5% (唯一效果)")]
    [InlineData(4, "船只每提升1级,当前攻击额外增加2.5% (+26攻击) (唯一效果)")]
    [InlineData(5, "每有一件橙色或以上装备，耐久、攻击、防御、射速额外增加2.5% (+10%)(唯一效果)")]
    [InlineData(7, "额外增加相当于主船长星级2.5%的攻击 (+0攻击) (唯一效果)")]
    [InlineData(8, "额外增加相当于船只攻击2.5%的耐久 (+2耐久)")]
    [InlineData(9, "")]
    public void Set_effects_tell_what_the_ship_gains(int type, string text)
    {
        var effect = new protobufdata.Param.TaozhuangEffect { type = type, param = [new() { name = "attack", value = 2.5f, name2 = "life" }] };
        var fleet = new Fleet();
        Assert.Equal(text, new SetEffects(fleet).GetEffectStr(effect, fleet.GetShip(1), goldEquip: false));
    }
}
