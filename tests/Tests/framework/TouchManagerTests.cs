using System.Numerics;
using Client.framework.touch;
using Engine.input;
using Engine.scene;

namespace Tests.framework;

public sealed class TouchManagerTests : ClientTest
{
    private readonly List<string> told = [];
    private float pinched;

    public TouchManagerTests()
    {
        var touches = new SceneObject("sea").Add<TouchManager>();
        touches.onFirstTouchBegan += _ => told.Add("began");
        touches.onFirstTouchMoved += _ => told.Add("moved");
        touches.onFirstTouchEnded += _ => told.Add("ended");
        touches.onTwoTouchMoved += e => pinched += e.twoMvDis;
        Frame();
    }

    [Fact]
    public void A_finger_on_the_water_is_followed_but_not_one_on_a_window()
    {
        Touches.Down(1, new Vector2(300, 300));
        Frame();
        Touches.Move(1, new Vector2(400, 300));
        Frame();
        Touches.Up(1, new Vector2(400, 300));
        Frame();
        Assert.Equal(["began", "moved", "ended"], told);

        Frame();
        Client.framework.alerts.Alert.Show("启航吗?");
        Play(.2);
        Touches.Down(1, new Vector2(960, 540));
        Frame();
        Assert.Equal(3, told.Count);
    }

    [Fact]
    public void A_finger_that_comes_down_again_elsewhere_pinches_nothing()
    {
        Touches.Down(1, new Vector2(300, 300));
        Touches.Down(2, new Vector2(600, 300));
        Frame();
        Frame();
        Touches.Up(2, new Vector2(600, 300));
        Frame();
        Frame();
        Touches.Down(2, new Vector2(1500, 300));
        Frame();
        Frame();
        Assert.Equal(0, pinched);
    }

    [Fact]
    public void The_wheel_pinches_without_a_leap_and_its_last_finger_drags_nothing()
    {
        Touches.Move(Touches.Mouse, new Vector2(300, 300));
        Frame();
        Pointer.Scroll(new Vector2(0, 3));
        Play(1);
        Assert.InRange(pinched, .04f, .1f);
        Assert.DoesNotContain("ended", told);
    }

    [Fact]
    public void However_far_the_wheel_is_turned_back_the_fingers_lift_in_the_end()
    {
        Touches.Move(Touches.Mouse, new Vector2(300, 300));
        Frame();
        Pointer.Scroll(new Vector2(0, -12));
        Play(3);
        Assert.Empty(Touches.Current);
        Assert.InRange(pinched, -.26f, -.24f);   // 12 steps of 40 units, on a window of 1920
    }
}
