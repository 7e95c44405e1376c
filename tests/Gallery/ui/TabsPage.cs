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
        tabs.SetData(["船只", "装备", "材料", "船长卡"], 186);
        tabs.Select(1);
        tabs.btns[2].ShowAlert(true);
        new PageUI(page.Find("page")!).UpdatePage(3, 10);
        new TimerTxt(page.Find("time")!).ShowLefttime(3725, "{0} 后刷新");
        new TurnTextUI(page.Find("roll")!).ShowStr(["里斯本的葡萄酒正在涨价", "但泽急需橙子"]);
    }
}
