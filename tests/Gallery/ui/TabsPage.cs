using Client.ui;

namespace Gallery.ui;

/// <summary>Ways through a window: tabs, pages, and texts that change by themselves.</summary>
public sealed class TabsPage : ToolkitPage
{
    [Case]
    public void Tabs_and_pages()
    {
        var page = Build("""
            <window title="仓库" size="1300 800">
              <rows count="3" columns="3" row="64" width="552" height="64" gap="6" y="0">
                <tab name="tabG" txt="tabTxtG" dot="dotG"/>
              </rows>
              <panel style="sunk" y="62" right="0" x="0" bottom="84"/>
              <pager name="page" at="center bottom" bottom="0"/>
              <label name="time" style="note" at="right bottom" right="0" bottom="16" width="300" align="right"/>
              <group name="roll" x="0" bottom="8" size="380 50"><label name="txt0" style="note" y="0" height="50"/><label name="txt1" style="note" y="0" height="50"/></group>
            </window>
            """);
        var tabs = new TabGroup(page.Find("tabG")!, null, page.Find("tabTxtG"), page.Find("dotG"));
        tabs.SetData(["船只", "裝備", "材料", "船長卡"], 186);
        tabs.Select(1);
        tabs.btns[2].ShowAlert(true);
        new PageUI(page.Find("page")!).UpdatePage(3, 10);
        new TimerTxt(page.Find("time")!).ShowLefttime(3725, "{0} 后刷新");
        new TurnTextUI(page.Find("roll")!).ShowStr(["里斯本的葡萄酒正在漲價", "但泽急需橙子"]);
    }

    [Case]
    public void Camps_and_long_texts()
    {
        var page = Build("""
            <window title="势力" size="1000 700">
              <row gap="32">
                <column width="300" gap="16">
                  <rows count="4" row="72" gap="8"><row gap="16"><picture name="flagG" size="72" keeps-shape="true"/><label name="campG" style="goods" width="fill"/></row></rows>
                  <group name="expand" size="240 72"><button name="open" style="plain" y="0">展開</button><button name="close" style="quiet" y="0" shown="false">收起</button></group>
                </column>
                <panel style="sunk"><scroll name="scroll" grows="true"><label name="txt" style="text" hugs="height"/></scroll></panel>
              </row>
            </window>
            """);
        for (var camp = 0; camp < 3; camp++) new CampUI(page.Find($"flagG/{camp}")!, page.Find($"campG/{camp}")!).ShowCamp(camp + 1);
        new CampUI(page.Find("flagG/3")!, page.Find("campG/3")!).ShowServer("七海黎明");
        _ = new ExpandBtn(page.Find("expand")!);
        var text = new ScrollText(page.Find("scroll")!);
        for (var i = 0; i < 8; i++) text.AddText("北歐的船隊在波羅的海裝上琥珀與毛皮，西歐的船隊帶著葡萄酒與絲綢北上，兩邊都說自己才是海的主人。\n\n");
    }
}
