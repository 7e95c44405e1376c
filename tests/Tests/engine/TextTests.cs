using System.Numerics;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.engine;

/// <summary>Measured by the even ruler: a Chinese letter is as wide as it is high, a Latin one half.</summary>
public sealed class TextTests : EngineTest
{
    private static Text Write(string value, float width = 0, bool wraps = false) =>
        Write(new Text { Value = value, Size = 20, Wraps = wraps }, width);

    private static Text Write(Text text, float width)
    {
        var it = new SceneObject("text");
        it.MakeRect().Size = new Vector2(width, 100);
        return it.Add(text);
    }

    /// <summary>What the painter is asked to write, a line of the list for each piece.</summary>
    private static List<string> Drawn(Text text)
    {
        var painter = new TracingPainter();
        text.Draw(new Brush(painter, Matrix3x2.Identity, 1));
        return painter.Texts;
    }

    [Theory]
    [InlineData("里<color=#CC2200>斯<size=30><b>本</b></size></color>", "里 #FFFFFF 20|斯 #CC2200 20|本 #CC2200 30 bold")]
    [InlineData("<color=\"#22CC00\">+3</color>%", "+3 #22CC00 20|% #FFFFFF 20")]
    [InlineData("a<b", "a<b #FFFFFF 20")]
    [InlineData("<color=#FF0000>open", "<color=#FF0000>open #FFFFFF 20")]
    [InlineData("<color=#FF0000>0</color>/4", "0 #FF6A5C 20|/4 #FFFFFF 20")]   // the styles have an ink for pure red
    [InlineData("x</b>", "x</b> #FFFFFF 20")]
    [InlineData("<color=nothing>x</color>", "<color=nothing>x</color> #FFFFFF 20")]
    public void Markup_colours_sizes_and_thickens_and_is_drawn_as_text_when_broken(string text, string drawn) =>
        Assert.Equal(drawn, string.Join("|", Drawn(Write(text))));

    /// <summary>Bright on lacquer, they would be pale on paper.</summary>
    [Theory]
    [InlineData("<color=#FFFFFF>a</color>", "a #1C2230 20")]
    [InlineData("<color=#FFF0C2>a</color>", "a #8A241A 20")]
    [InlineData("<color=#2244AA>a</color>", "a #2244AA 20")]
    public void Coloured_words_are_inks_among_letters_of_ink(string text, string drawn) =>
        Assert.Equal(drawn, Assert.Single(Drawn(Write(new Text { Value = text, Size = 20, Tint = Color.Parse("#1C2230") }, 0))));

    [Fact]
    public void A_typed_text_cannot_colour_itself_even_inside_markup()
    {
        var name = Markup.Plain("<color=#FF155D>GM</color><");
        Assert.Equal("<color=#FF155D>GM</color>< #2288CC 20", Assert.Single(Drawn(Write($"<color=#2288cc>{name}</color>"))));
    }

    [Theory]
    [InlineData("一\n二", 2)]
    [InlineData("一\r\n二", 2)]
    [InlineData("一\n\r二", 2)]
    [InlineData("一\n\n二", 3)]
    public void Every_kind_of_line_end_breaks_once(string text, int lines) => Assert.Equal(lines, Write(text).LineCount);

    [Theory]
    [InlineData("葡萄酒，丝绸", 60, "葡萄|酒，|丝绸")]            // no line begins with a comma
    [InlineData("买入 the velvet now", 110, "买入 the |velvet now")]
    [InlineData("Sankt-Petersburg", 100, "Sankt-|Petersburg")]   // a word wider than the line breaks behind its hyphen
    [InlineData("Sankt-Petersburg", 80, "Sankt-Pe|tersburg")]   // or, if that isn't enough, anywhere
    [InlineData("the <color=#2288CC>Nina</color>, home", 80, "the |Nina|, |home")]   // colours don't part a word from its comma
    [InlineData("北欧", 10, "北|欧")]
    [InlineData("雪白的帆。", 80, "雪白|的帆。")]                  // nor is one character left alone at the end
    [InlineData("until the sun has set.", 180, "until the sun |has set.")]   // or one short word
    public void Lines_break_where_a_reader_expects_it(string text, float width, string lines) =>
        Assert.Equal(lines, string.Join("|", Drawn(Write(text, width, wraps: true)).Select(l => l[..l.IndexOf(" #")])));

    [Fact]
    public void Preferred_size_follows_the_text_and_its_markup()
    {
        var text = Write("<size=40>里</size>斯本", 45, wraps: true);
        Assert.Equal(80, text.PreferredWidth);
        Assert.Equal(75, text.PreferredHeight);   // 40 * 1.25, then 20 * 1.25
        text.Value = "";
        Assert.Equal(0, text.PreferredWidth);
    }

    [Fact]
    public void A_text_that_shrinks_stays_inside_its_area_while_it_can_be_read()
    {
        var painter = new TracingPainter();
        var text = Write("六个字的按钮", 90);
        text.Shrinks = true;
        text.Draw(new Brush(painter, Matrix3x2.Identity, 1));
        Assert.InRange(painter.Sizes.Single(), 12, 15);
    }
}
