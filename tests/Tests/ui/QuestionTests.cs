using Client.framework;
using Client.framework.gui;
using Client.ui.money;
using Engine.ui;

namespace Tests.ui;

public sealed class QuestionTests : WidgetTest
{
    private static SlotOf<T> Window<T>() where T : Panel => new(Core.uiCanvas.gameObject.GetBelow<T>().Single());

    private readonly record struct SlotOf<T>(T Panel) where T : Panel
    {
        public string Text(string path) => Panel.GetChild<Text>(path).Value;
        public bool IsSeen(string path) => Panel.Find(path).ActiveInTree;
    }

    [Fact]
    public void A_new_question_replaces_text_price_and_answer_together()
    {
        var answers = new List<string>();
        MoneyAlert.Show("修船?", () => answers.Add("repair"), null, null, 120, 3);
        Play(.2);
        MoneyAlert.Show("换帆?", () => answers.Add("sail"), null, "换", 500, 5);
        var window = Window<MoneyAlert>();
        Assert.Equal(("修船?", "120"), (window.Text("txt"), window.Text("money/txt")));

        Play(.2);
        Assert.Equal(("换帆?", "500", "换"), (window.Text("txt"), window.Text("money/txt"), window.Text("btn0/txt")));
        Tap(window.Panel.Find("btn0"));
        Assert.Equal(["sail"], answers);
        Assert.False(window.Panel.isLiving);
    }

    [Fact]
    public void A_price_returns_after_one_in_an_unknown_currency()
    {
        MoneyAlert.Show("?", null, null, null, 1, 99);
        Play(.2);
        var window = Window<MoneyAlert>();
        Assert.False(window.IsSeen("money"));
        Tap(window.Panel.Find("btn0"));
        MoneyAlert.Show("?", null, null, null, 30, 3);
        Play(.2);
        Assert.True(window.IsSeen("money") && window.IsSeen("money/txt"));
    }

    [Fact]
    public void Without_auto_close_the_one_who_asked_closes()
    {
        var cancels = 0;
        MoneyAlert.Show("?", null, () => cancels++, null, 1, 3, autoClose: false);
        Play(.2);
        var window = Window<MoneyAlert>();
        Tap(window.Panel.Find("btn0"));
        Assert.True(window.Panel.isLiving);
        Tap(window.Panel.Find("bg/closeBtn"));
        Assert.Equal((false, 1), (window.Panel.isLiving, cancels));
    }

    [Fact]
    public void Each_of_two_choices_has_its_price()
    {
        var answers = new List<int>();
        MoneyAlert2.Show("?", () => answers.Add(0), () => answers.Add(1), "慢", "快", 10, 20, 1, 3);
        Play(.2);
        var window = Window<MoneyAlert2>();
        Assert.Equal(("10", "20", "快"), (window.Text("money0/txt"), window.Text("money1/txt"), window.Text("btn1/txt")));
        Tap(window.Panel.Find("btn1"));
        Assert.Equal([1], answers);
    }

    [Fact]
    public void Slider_and_typing_agree_on_the_number_and_the_total_never_overflows()
    {
        var sold = 0;
        var window = MoneySlider.Show(count => sold = count);
        window.ShowRecycle(Samples.Stack(Samples.Cannon, 37));
        Play(.2);
        var (slider, input) = (window.GetChild<Slider>("slider"), window.GetChild<TextField>("input"));
        slider.Value = 20;
        Assert.Equal(("20", "3000"), (input.Value, window.GetChild<Text>("m1Txt").Value));

        Tap(input.Object);
        Engine.input.Keys.Type("99");
        Play(.1);
        Press(Engine.input.Key.Enter);
        Assert.Equal((37, "37"), (window.selectedValue, input.Value));

        window.ShowRecycle(Samples.Stack(Samples.Cannon, 100_000_000));
        slider.Value = slider.Max;
        Assert.Equal("15,000M", window.GetChild<Text>("m1Txt").Value);
        window.ShowRecycle(Samples.Stack(Samples.Cannon, 10));
        Assert.Equal(2, input.Limit);
        Tap(window.Find("okBtn"));
        Assert.Equal(1, sold);
    }
}
