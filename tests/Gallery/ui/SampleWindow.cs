using Client.data;
using Client.framework;
using Client.framework.gui;
using Client.ui;
using Client.ui.icons;
using Client.ui.money;
using Engine.layouts;
using Engine.ui;

namespace Gallery.ui;

/// <summary>A small window with everything that a large one has: things to look at, pages, and a question before money is spent.</summary>
public sealed class SampleWindow : Panel
{
    private const int Gold = 3;

    private const string Layout = """
        <window title="貨物圖鑑" size="1100 560">
          <column gap="20">
            <rows count="8" columns="8" gap="12"><column gap="4"><icon name="iconG" size="110"/><label name="nameG" style="count" shrinks="true" height="32"/></column></rows>
            <row align="center" height="fill"><pager name="page"/></row>
            <row align="center"><button name="buyBtn" style="main">全部購買</button></row>
          </column>
        </window>
        """;

    private Icon[] icons;
    private Text[] names;
    private PageUI pages;

    public static void Show()
    {
        Layouts.Add("sampleWindow", Layout);
        InitPanel<SampleWindow>("sampleWindow", LayerDistance.Lv1);
    }

    protected override void InitFace()
    {
        icons = [.. Find("iconG").Children.Select(static node => new Icon(node, 98, 98))];
        names = [.. Find("nameG").Children.Select(static node => node.Get<Text>()!)];
        pages = new PageUI(Find("page"), () => Turn(-1), () => Turn(1));
        _ = new XButton(Find("buyBtn"), null, ClickBuy);
    }

    protected override void OnLive()
    {
        ShowPage(1);
        SetVisible(true);
    }

    private void Turn(int way) => ShowPage(pages.pagenum + way);

    private void ShowPage(int page)
    {
        pages.UpdatePage(page, GoodsData.goodsList.Count / icons.Length);
        for (var i = 0; i < icons.Length; i++)
        {
            var goods = GoodsData.goodsList[(page - 1) * icons.Length + i];
            icons[i].ShowData(goods);
            names[i].Value = goods.name;
        }
    }

    private void ClickBuy() => MoneyAlert.Show("這一頁的貨物都要買下嗎？", null, null, "購買", 120, Gold);
}

public sealed class SampleWindowPage : ToolkitPage
{
    [Case]
    public void A_whole_window()
    {
        Core.InitLogicUI();   // from the log-in on, the back key closes windows
        SampleWindow.Show();
    }
}
