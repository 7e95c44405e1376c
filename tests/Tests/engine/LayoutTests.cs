using Engine.layouts;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.engine;

public sealed class LayoutTests : EngineTest
{
    public LayoutTests() => Layouts.Forget();

    public override void Dispose()
    {
        Layouts.Forget();
        base.Dispose();
    }

    private static SceneObject Build(string layout)
    {
        LayoutFile.Add("page", layout);
        return Layouts.Build("module/page");
    }

    /// <summary>Left, top, right and bottom, counted from the layout's top left corner.</summary>
    private static string Place(SceneObject root, string path)
    {
        var it = root.Find(path) ?? throw new KeyNotFoundException(path);
        var area = it.Rect!.Area.Around(it.WorldMatrix);
        var whole = root.Rect!.Area.Around(root.WorldMatrix);
        return $"{area.X - whole.X:0.#} {whole.Top - area.Top:0.#} {area.Right - whole.X:0.#} {whole.Top - area.Y:0.#}";
    }

    [Fact]
    public void Rows_and_columns_do_the_arithmetic_and_stand_in_no_path()
    {
        var page = Build("""
            <group size="400 300">
              <column pad="20" gap="10">
                <label name="title" height="40"/>
                <row height="fill" gap="20">
                  <picture name="face" size="100"/>
                  <panel name="info"/>
                </row>
                <row align="right"><button name="ok" size="120 50"/></row>
              </column>
              <picture name="dot" size="20" right="5" y="5"/>
            </group>
            """);
        Assert.Equal("20 20 380 60", Place(page, "title"));
        Assert.Equal("20 95 120 195", Place(page, "face"));
        Assert.Equal("140 70 380 220", Place(page, "info"));
        Assert.Equal("260 230 380 280", Place(page, "ok"));
        Assert.Equal("375 5 395 25", Place(page, "dot"));
    }

    [Fact]
    public void What_a_layout_says_of_a_size_wins_over_the_style()
    {
        var page = Build("""
            <group size="600 400">
              <button name="between" style="main" x="20" right="40" y="0"/>
              <button name="fixed" style="main" size="100 50" y="100"/>
              <button name="usual" style="main" y="200"/>
              <row y="300" height="80"><button name="filling" style="main" width="fill"/></row>
            </group>
            """);
        Assert.Equal("20 0 560 72", Place(page, "between"));
        Assert.Equal("0 100 100 150", Place(page, "fixed"));
        Assert.Equal("0 200 238 272", Place(page, "usual"));
        Assert.Equal("0 304 600 376", Place(page, "filling"));
    }

    [Fact]
    public void Repeated_rows_gather_children_of_one_name_in_a_group()
    {
        var page = Build("""
            <group size="500 300">
              <rows count="3" row="80" between="10" gap="20" y="10">
                <picture name="iconG" size="80"/>
                <group name="infoG"><label name="txt" height="30"/></group>
                <button name="buy#" size="100 60"/>
                <label name="btnG" over="buy#"/>
              </rows>
            </group>
            """);
        Assert.Equal(3, page.Find("iconG")!.Children.Count);
        Assert.Equal("0 110 80 190", Place(page, "iconG/1"));
        Assert.Equal("90 210 390 240", Place(page, "infoG/2/txt"));
        Assert.Equal("400 220 500 280", Place(page, "buy2"));
        Assert.Equal("400 220 500 276", Place(page, "btnG/2"));
    }

    [Fact]
    public void An_unknown_element_is_another_layout_that_takes_what_it_is_given()
    {
        LayoutFile.Add("frame", """
            <group size="{size=100}"><label name="titleTxt" height="20">{title=Page}</label><group y="30" x="10"><inside/></group></group>
            """);
        var page = Build("""<frame size="300 200" title="Market"><picture name="map" size="50"/></frame>""");
        Assert.Equal("Market", page.Find("titleTxt")!.Get<Text>()!.Value);
        Assert.Equal("10 30 60 80", Place(page, "map"));
    }

    [Fact]
    public void Names_with_a_path_stand_below_other_elements()
    {
        var page = Build("""<group size="100"><panel name="bg"/><button name="bg/closeBtn" size="20" right="0" y="0"/></group>""");
        Assert.Equal("80 0 100 20", Place(page, "bg/closeBtn"));
    }

    [Fact]
    public void Every_literal_text_passes_the_lookup()
    {
        Layouts.Translate = (text, _) => text == "买入" ? "購入" : text;
        try
        {
            Assert.Equal("購入", Build("""<group size="200"><button name="buy">买入</button></group>""").Find("buy/txt")!.Get<Text>()!.Value);
        }
        finally
        {
            Layouts.Translate = static (text, _) => text;
        }
    }

    [Fact]
    public void Elements_hold_to_their_side_when_the_window_grows()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        var canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
        LayoutFile.Add("page", """
            <group hold="wide high" size="1920 1080"><picture name="map" size="100" right="20" y="10" hold="right top"/></group>
            """);
        var page = Layouts.Build("page", canvas);
        Screen.Resize(2400, 1080);
        Assert.Equal("2280 10 2380 110", PlaceInUnits(page, "map"));
    }

    private static string PlaceInUnits(SceneObject root, string path)
    {
        var (it, area) = (root.Find(path)!, root.Find(path)!.Rect!.Area.Around(root.Find(path)!.LocalMatrix));
        var whole = root.Rect!.Area;
        return $"{area.X - whole.X:0.#} {whole.Top - area.Top:0.#} {area.Right - whole.X:0.#} {whole.Top - area.Y:0.#}";
    }

    public sealed class Sail : Behaviour
    {
        public int Cloths { get; set; }
        public Color Dye;
    }

    [Fact]
    public void A_capital_letter_names_a_behaviour_of_the_program()
    {
        var sail = Build("""<group size="100"><Sail cloths="3" dye="#FF0000"/></group>""").Get<Sail>()!;
        Assert.Equal((3, new Color(1, 0, 0)), (sail.Cloths, sail.Dye));
    }

    [Theory]
    [InlineData("<group>\n<labl/></group>", 2, "There is no element <labl>")]
    [InlineData("<group>\n<label name='a'/>\n<label name='a'/></group>", 3, "two children \"a\"")]
    [InlineData("<group>\n<label x='left'/></group>", 2, "write a number")]
    [InlineData("<group>\n<label colour='#FF0000'/></group>", 2, "knows no \"colour\"")]
    [InlineData("<group>\n<label style='nowhere'/></group>", 2, "no style \"nowhere\"")]
    [InlineData("<group>\n<label over='nothing'/></group>", 2, "no \"nothing\" near by")]
    [InlineData("<group>\n<Rudder/></group>", 1, "no behaviour Rudder")]
    [InlineData("<group><Fade ease='wobbly'/></group>", 1, "write one of Out, In")]
    [InlineData("<group><Sail dye='reddish'/></group>", 1, "dye=\"reddish\" is no Color")]
    [InlineData("<group>\n<label></group>", 2, "label")]
    public void A_slip_of_the_pen_is_told_with_file_and_line(string layout, int line, string problem)
    {
        var fault = Assert.Single(Faults(layout));
        Assert.Equal(line, fault.Line);
        Assert.Contains(problem, fault.Problem);
        Assert.StartsWith($"page.xml({line}): error", fault.Message);
    }

    private static IReadOnlyList<LayoutFault> Faults(string layout)
    {
        try { LayoutFile.Add("page", layout); }
        catch (LayoutFault fault) { return [fault]; }
        return Layouts.Check("page");
    }
}
