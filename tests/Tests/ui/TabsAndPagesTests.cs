using System.Numerics;
using Client.ui;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.ui;

public sealed class TabsAndPagesTests : WidgetTest
{
    private SceneObject Bar() => Build("""
        <group size="360 200">
          <rows count="2" columns="2" row="64">
            <button name="tabG" style="tab"/>
            <label name="tabTxtG" over="tabG" color="#FFFFFF"><ColorPicker color="#FF0000"/></label>
          </rows>
        </group>
        """);

    [Fact]
    public void A_tab_is_chosen_once_and_more_labels_make_more_tabs()
    {
        var page = Bar();
        var chosen = new List<int>();
        var tabs = new TabGroup(page.Find("tabG")!, chosen.Add, page.Find("tabTxtG"));
        tabs.SetData(["船只", "装备", "材料"], 180, 0);

        Tap(tabs.btns[1].transform);
        Tap(tabs.btns[1].transform);
        tabs.Select(1, must: true);
        Assert.Equal([1, 1], chosen);
        Assert.Equal(new Color(1, 0, 0), tabs.btns[1].txt!.Tint);
        Assert.Equal(360, tabs.btns[2].transform.Position.X - tabs.btns[0].transform.Position.X);
        Assert.Equal("材料", page.Find("tabTxtG")!.Children[2].Get<Text>()!.Value);

        Tap(tabs.btns[2].transform);
        Assert.Equal((2, Color.White), (chosen[^1], tabs.btns[1].txt!.Tint));
        tabs.SetData(["船只"]);
        Assert.False(tabs.btns[2].transform.Active);
        tabs.ClearSelected();
        Assert.True(tabs.IsSelectedNone() && tabs.GetSelectedTab() is null && chosen.Count == 3);
    }

    private PageUI Pager(Action? fast, out SceneObject page)
    {
        page = Build("""
            <row size="400 80" gap="20"><button name="prevBtn" class="StateButton" size="80"/><label name="txt" width="200"/><button name="nextBtn" class="StateButton" size="80"/></row>
            """);
        return new PageUI(page, fastFunc: fast);
    }

    private void Hold(SceneObject button, double seconds)
    {
        var canvas = button.GetAbove<Canvas>()!;
        var at = Vector2.Transform(Vector2.Transform(button.Rect!.Area.Center, button.WorldMatrix), canvas.Camera!.ToPixels);
        Touches.Down(Touches.Mouse, at);
        Play(seconds);
        Touches.Up(Touches.Mouse, at);
        Play(.1);
    }

    [Theory]
    [InlineData(.2, 2, 1)]
    [InlineData(3, 500, 2)]     // at the press, and at the end
    [InlineData(.9, 14, 2)]     // at the press, and when the finger lifts
    public void A_held_pager_runs_faster_and_loads_only_where_it_stops(double seconds, int page, int loads)
    {
        var loaded = 0;
        var pager = Pager(() => loaded++, out var row);
        pager.UpdatePage(1, 500);
        Hold(row.Find("nextBtn")!, seconds);
        Assert.InRange(pager.pagenum, page - 1, page + 1);
        Assert.Equal(loads, loaded);
        Assert.Equal($"{pager.pagenum}/500", row.Find("txt")!.Get<Text>()!.Value);
    }

    [Fact]
    public void A_pager_whose_button_vanishes_under_the_finger_stands_still()
    {
        var pager = Pager(static () => { }, out var row);
        pager.UpdatePage(1, 500);
        var next = row.Find("nextBtn")!;
        Touches.Down(Touches.Mouse, new Vector2(1120, 540));
        Play(.7);
        next.Active = false;
        Play(.1);
        var page = pager.pagenum;
        Play(2);
        Assert.True(page > 2);
        Assert.Equal(page, pager.pagenum);
    }

    [Theory]
    [InlineData(0, 0, 1, 1, 1)]
    [InlineData(7, 5, 1, 7, 7)]
    [InlineData(3, 10, 1, 3, 10)]
    public void A_page_stays_within_its_book(int num, int count, int min, int page, int pages)
    {
        var pager = Pager(null, out _);
        pager.UpdatePage(num, count, min);
        Assert.Equal((page, pages), (pager.pagenum, pager.pagecount));
    }

    [Fact]
    public void Lines_roll_by_every_few_seconds()
    {
        var node = Build("""<group size="400 50"><label name="txt0" height="50"/><label name="txt1" height="50"/></group>""");
        var turning = new TurnTextUI(node);
        string? Seen() => node.Children.Where(c => c.Active && MathF.Abs(c.Rect!.AnchoredPosition.Y) < 1).Select(c => c.Get<Text>()!.Value).FirstOrDefault();

        turning.ShowStr(["一", "二"]);
        Play(1);
        Assert.Equal("一", Seen());
        Play(3.5);
        Assert.Equal("二", Seen());
        Play(4);
        Assert.Equal("一", Seen());
        turning.ShowStr([]);
        Assert.False(node.Active);
    }

    [Fact]
    public void A_countdown_shows_the_right_time_after_it_was_hidden_and_ends_once()
    {
        var label = Build("""<label name="t" size="300 40"/>""");
        var ends = 0;
        var timer = new TimerTxt(label, () => ends++);
        timer.ShowLefttime(100, "{0} 后刷新");
        Play(1.1);
        label.Active = false;
        Play(50);
        label.Active = true;
        Play(1.1);
        Assert.Equal("00:00:48 后刷新", label.Get<Text>()!.Value);
        Play(60);
        Assert.Equal(("00:00:00 后刷新", 1), (label.Get<Text>()!.Value, ends));
    }
}
