using System.Globalization;

namespace Client.ui.money;

/// <summary>How many of a stack to sell back, and for how much.</summary>
public sealed class MoneySlider : Panel
{
    private Action<int>? okCall;
    private Action? cancelCall;
    private string? titleLabel, okLabel;   // null: the usual words

    private XButton okBtn;
    private Icon icon;
    private MoneyLabel m, mAll;
    private Slider slider;
    private TextField input;

    /// <summary>Of one.</summary>
    public int price { get; private set; }
    public int selectedValue { get; private set; }

    /// <summary>Tell the window that it answers what is for sale, with ShowRecycle.</summary>
    public static MoneySlider Show(Action<int>? okCall, Action? cancelCall = null, string? titleLabel = null, string? okLabel = null)
    {
        var window = InitPanel<MoneySlider>("moneySliderPanel", LayerDistance.Lv2);
        window.okCall = okCall;
        window.cancelCall = cancelCall;
        window.titleLabel = titleLabel;
        window.okLabel = okLabel;
        return window;
    }

    protected override void InitFace()
    {
        icon = Object.IconAt("icon");
        okBtn = new XButton(Find("okBtn"), null, ClickOk, Find("okBtnTxt"));
        m = new MoneyLabel(Find("m0"), Find("m0Txt"));
        mAll = new MoneyLabel(Find("m1"), Find("m1Txt"));
        slider = GetChild<Slider>("slider");
        input = GetChild<TextField>("input");
        slider.Changed = SliderChanged;
        input.Ended = OnEndEdit;
        Object.Add<FormKeys>().Use(ClickOk);   // the first enter key ends the typing, and shows what it comes to
        Write("t0", C.c("回收价格"));
        Write("t1", C.c("数量"));
        Write("t2", C.c("获得银币"));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Write("titleTxt", titleLabel ?? C.c("选择"));
        okBtn.SetLabel(okLabel ?? C.c("确定"));
    }

    public void ShowRecycle(down.UpdateItem stack)
    {
        price = ProtobufUtils.GetPrice(stack);
        icon.Fill(stack);
        Write("cardNameTxt", ProtobufUtils.GetName(stack, true));
        m.ShowMoney(price);
        input.Takes = Letters.Digits;
        input.Limit = Txt.Format("{0:0}", stack.count).Length;
        slider.Min = 1;
        slider.Max = stack.count;
        slider.Value = 1;
        SliderChanged(slider.Value);   // also when the stack before left it at 1
    }

    private void SliderChanged(float value)
    {
        selectedValue = (int)value;
        mAll.ShowMoney((long)price * selectedValue);
        input.Value = Txt.Format("{0:0}", selectedValue);
    }

    /// <summary>The slider keeps what was typed within the stack.</summary>
    private void OnEndEdit(string text)
    {
        if (int.TryParse(text, CultureInfo.InvariantCulture, out var count)) slider.Value = count;
        SliderChanged(slider.Value);
    }

    private void ClickOk()
    {
        if (okCall is null) return;
        okCall(selectedValue);
        Close();
    }

    public override void ClickClose()
    {
        Close();
        cancelCall?.Invoke();
    }
}
