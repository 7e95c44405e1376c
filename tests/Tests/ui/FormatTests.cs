using Client.framework.text;
using Client.ui.format;
using Client.ui.icons;
using Engine.frames;
using Engine.ui;

namespace Tests.ui;

public sealed class FormatTests : WidgetTest
{
    [Theory]
    [InlineData(3725, "01:02", "62:05", "01:02:05", "01:02")]
    [InlineData(90_000, "25:00", "1500:00", "25:00:00", "25:00")]
    [InlineData(172_799, "47:59", "2879:59", "47:59:59", "47:59")]
    [InlineData(172_800, "48:00", "2880:00", "48:00:00", "2")]
    public void Durations_run_on_beyond_a_day(int seconds, string hhmm, string mmss, string hhmmss, string days) =>
        Assert.Equal((hhmm, mmss, hhmmss, days),
            (TimeFormatter.hhmm(seconds), TimeFormatter.mmss(seconds), TimeFormatter.hhmmss(seconds), TimeFormatter.DayOrHM(seconds)));

    [Theory]
    [InlineData(10_000, "10000")]
    [InlineData(10_001, "10K")]
    [InlineData(999_999_999, "999,999K")]
    [InlineData(1_234_567_890, "1,234M")]
    [InlineData(-25_000, "-25000")]
    public void Large_numbers_are_shortened(long number, string shown) => Assert.Equal(shown, DisStyle.GetSimpleNum(number));

    [Fact]
    public void A_float_has_seven_digits() => Assert.Equal("30% 0.1 1.50", Txt.Format("{0}% {1} {2:0.00}", .3f * 100, .1f, 1.5f));

    [Theory]
    [InlineData("君士坦丁堡大巴扎", "君士坦丁\n堡大巴扎")]
    [InlineData("Chronometer", "Chronometer")]
    [InlineData("<color=#04D1FF>君士坦丁堡大巴扎</color>", "<color=#04D1FF>君士坦丁堡大巴扎</color>")]
    public void A_long_name_takes_a_second_line_but_no_word_is_torn(string name, string shown)
    {
        var text = Build("<label font='22' shrinks='true' width='60' height='50'/>").Get<Text>()!;
        text.ShowName(name);
        Assert.Equal(shown, text.Value);
    }

    private sealed class Berlin : TimeProvider
    {
        public override TimeZoneInfo LocalTimeZone { get; } = TimeZoneInfo.CreateCustomTimeZone("Berlin", TimeSpan.FromHours(1), "", "", "",
        [
            TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(new(1980, 1, 1), new(2099, 12, 31), TimeSpan.FromHours(1),
                TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 3, 29), TimeZoneInfo.TransitionTime.CreateFixedDateRule(default, 10, 25)),
        ]);
    }

    [Theory]
    [InlineData(1, 13)]
    [InlineData(7, 14)]
    public void Local_time_follows_the_summer(int month, int hour)
    {
        Loop.Reset(new Berlin(), new Random(1));
        var noon = new DateTimeOffset(2026, month, 1, 12, 0, 0, TimeSpan.Zero).ToUnixTimeMilliseconds();
        var local = new DateTime(2026, month, 1, hour, 0, 0);
        Assert.Equal((local, noon), (TimeFormatter.ConvertIntDateTime(noon), (long)TimeFormatter.ConvertDateTimeInt(local)));
    }

    [Fact]
    public void A_format_takes_an_objects_properties_and_leaves_the_others()
    {
        var ship = new { name = "信天翁号", load = 1.5f };
        Assert.Equal("信天翁号: 1.5 {captain}", ObjectUtils.ToString(ship, "{name}: {load} {captain}"));
    }

    [Theory]
    [InlineData(3, 10, "4,5")]
    [InlineData(5, 10, "")]
    [InlineData(6, 10, "")]
    public void A_range_ends_with_its_list(int from, int count, string range) =>
        Assert.Equal(range, ObjectUtils.Log(ObjectUtils.GetRangeList([1, 2, 3, 4, 5], from, count)));

    [Fact]
    public void Players_cannot_colour_their_names()
    {
        var name = DisStyle.GetRoleName("<color=#FF155D>GM</color>", "里斯本", true, titleid: 7);
        Assert.Equal("里斯本-<color=#FF155D>GM</color>[总督]", Markup.Strip(name));
    }

    [Theory]
    [InlineData("老船长", 1, "<color=#FF00FF>老船长</color>")]
    [InlineData("老船长", 2, "老船长")]
    [InlineData("", 3, "<color=#FF00FF>传奇汉斯</color>")]
    [InlineData("", 0, "<color=#FF00FF>汉斯</color>")]
    public void Captains_carry_their_own_name_or_that_of_their_rank(string name, int capacity, string shown) =>
        Assert.Equal(shown, ProtobufUtils.GetCaptainName(name, 5, capacity, 4, html: true));

    [Fact]
    public void Strengthening_raises_the_stat_that_a_piece_is_made_for()
    {
        var (plain, strong) = (Samples.Stack(Samples.Cannon), Samples.Stack(Samples.Cannon, strength: 3));
        Assert.Equal("攻击:20-30\n暴击:4\n命中:9", DisStyle.GetEquipIntro(plain));
        Assert.Equal("攻击:32-42\n暴击:4\n命中:9", DisStyle.GetEquipIntro(strong));
        Assert.Equal((24, 36), (DisStyle.GetEquipNum(plain), DisStyle.GetEquipNum(strong)));
        Assert.Equal((200, "赤铜炮+3"), (ProtobufUtils.GetPrice(strong), ProtobufUtils.GetName(strong, false)));
        Assert.Equal([0, 32, 42, 0, 0], ProtobufUtils.Get4Prop(strong));
    }
}
