using System.Globalization;
using Protocol.rules;

namespace Client.caribbean.army;

/// <summary>The player names the fee for their own fleet, within the bounds that its power sets.</summary>
[Patchable]
public sealed class ArmySellMe : Panel
{
    public static void Show(Action<int> callback) => InitPanel<ArmySellMe>("armySellMe", LayerDistance.Lv2).callback = callback;

    private Action<int>? callback;
    private TextField input = null!;
    private Slider slider = null!;

    private static HireFee Fees => new(VariableData.hireCoef(), VariableData.Hire_coef_max(), VariableData.hirePriceMax());
    private static int Power => Proxies.carib.GetMaxPower();
    private static int minPrice => Fees.Lowest(Power);

    protected override void InitFace()
    {
        input = GetChild<TextField>("input");
        input.Limit = Txt.Format("{0:0}", Fees.Cap).Length;
        input.Ended = OnEndEdit;
        slider = GetChild<Slider>("slider");
        slider.Changed = SliderChanged;
        new ScrollText(Find("rule")).SetText(TextData.GetTxt(TextData.Army));
        _ = new XButton(Find("btn"), null, Click);
        Object.Add<FormKeys>().Use(Click);   // the first enter key ends the typing, and shows the fee that it comes to
    }

    protected override void OnLive()
    {
        Write("powerTxt", Txt.Format(C.c("你的当前最高战力:{0}"), Power));
        slider.Value = 0;
        Write(minPrice);
        SetVisible(true);
    }

    private void SliderChanged(float v) => Write(Fees.Clamp(Fees.Highest(Power, v), Power));

    private void OnEndEdit(string text) => Write(Fees.Clamp(Read(text), Power));

    private void Click() => callback?.Invoke(Read(input.Value));

    private void Write(int fee) => input.Value = Txt.Format("{0:0}", fee);

    /// <summary>What is no number counts as nothing.</summary>
    private static int Read(string text) => int.TryParse(text, CultureInfo.InvariantCulture, out var fee) ? fee : 0;
}
