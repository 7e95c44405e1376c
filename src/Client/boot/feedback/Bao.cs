namespace Client.boot.feedback;

/// <summary>Tell the operator what went wrong. The log goes along.</summary>
public sealed class Bao : Panel
{
    private TextField input = null!;

    public static void Show() => InitPanel<Bao>("bao", LayerDistance.Lv2);

    protected override void InitFace()
    {
        SetTitle(C.c("反馈问题"));
        _ = new XButton(Find("btn"), C.c("提交"), ClickBtn, Find("btnTxt"));
        input = GetChild<TextField>("input");
        input.Placeholder = C.c("请输入您遇到的问题");
        SetVisible(true);
    }

    private void ClickBtn()
    {
        if (input.Value.Length == 0)
        {
            Alert.ShowNotice(C.c("请填写您的问题!"));
            return;
        }
        var words = input.Value;
        Proxies.log.Report(words, true, hasArrived => Sent(words, hasArrived));
        input.Value = "";
    }

    private void Sent(string words, bool hasArrived)
    {
        if (hasArrived && isLiving) Alert.Show(string.Join("\n", C.c("发送成功！"), C.c("我们会第一时间进行处理，"), C.c("并尽力做到最好！")), Close, titleLabel: C.c("反馈问题"));
        if (!hasArrived && input.Value.Length == 0) input.Value = words;
    }
}
