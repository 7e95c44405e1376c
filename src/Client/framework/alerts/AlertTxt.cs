namespace Client.framework.alerts;

/// <summary>Rules and other long texts to scroll through.</summary>
public sealed class AlertTxt : Panel
{
    private string msg = "", titleStr = "";

    public static void Show(string title, string msg, LayerDistance layer = LayerDistance.Lv10)
    {
        var alert = InitPanel<AlertTxt>("AlertTxt", layer);
        (alert.titleStr, alert.msg) = (title, msg);
    }

    protected override void OnLive()
    {
        Write("scroll/view/content/txt", msg);
        Write("titleTxt", titleStr);
        GetChild<ScrollView>("scroll").ToStart();
        SetVisible(true);
    }
}
