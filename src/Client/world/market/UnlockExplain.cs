namespace Client.world.market;

/// <summary>Names the ports of the Caribbean whose governors unlock a treasure for the European market.</summary>
public sealed class UnlockExplain : Panel
{
    private const int Rows = 3;

    public static void Show(int goodsid) => InitPanel<UnlockExplain>("UnlockExplain", LayerDistance.Lv10).goodsid = goodsid;

    private int goodsid;

    protected override void InitFace()
    {
        _ = new XButton(Find("btn"), null, Close);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        Log.C($"explain goods {goodsid}");
        var ports = CityData.yyGcity.Where(port => port.goods == goodsid).Select(static port => CityData.GetCityById(port.id)).ToArray();
        if (ports.Length is 0 or > Rows)
        {
            Alert.ShowNotice(C.c("出错，城市超过3个"));
            return;
        }
        for (var i = 0; i < Rows; i++)
        {
            var port = ports.ElementAtOrDefault(i);
            Find($"bg{i + 1}").Active = port is not null;
            Write($"text{i + 1}", port?.name ?? "");
            if (port is not null) GetChild<Image>($"bg{i + 1}/town").Picture = TownPicture.Of(port);
        }
    }
}
