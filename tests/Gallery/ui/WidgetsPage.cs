using Engine.layouts;
using Engine.ui;

namespace Gallery.ui;

/// <summary>Everything that a layout can name, in the looks of the styles.</summary>
public sealed class WidgetsPage : GalleryPage
{
    [Case]
    public void Buttons_and_letters() => Layouts.BuildText("""
        <window title="控件" size="1700 940">
          <row gap="32">
            <column gap="16" width="800">
              <heading>按钮</heading>
              <row gap="16"><button style="main">出售</button><button style="plain">详情</button><button style="quiet">取消</button></row>
              <row gap="16"><button style="main" usable="false">出售</button><button style="plain" usable="false">详情</button><button style="quiet" usable="false">取消</button></row>
              <row gap="16"><button style="small">前往</button><button style="small">很长的按钮文字也放得下</button><button style="round"/><button style="medal"/><button style="back"/></row>
              <button style="main" height="112" width="fill">购买</button>
              <heading>输入与进度</heading>
              <row gap="16"><field name="name" placeholder="船名"/><field name="port" style="search" placeholder="搜索港口"/></row>
              <row gap="16"><bar value=".9"/><bar style="green" value=".7"/><bar style="red" value=".5"/><bar style="blue" value=".2"/></row>
              <row gap="24" height="60"><slider name="amount" min="1" max="37" whole="true" value="20" width="300"/><toggle chosen="true"/><toggle/><toggle style="check" chosen="true"/><toggle style="check"/><toggle style="radio" chosen="true"/><toggle style="radio"/></row>
            </column>
            <column gap="8">
              <heading>文字</heading>
              <label style="goods">葡萄酒 &lt;color=#FF9A50>橙色&lt;/color></label>
              <label style="text">里斯本的葡萄酒最受北欧欢迎。把它装满船舱，趁着西风驶向但泽，在那里换回琥珀与毛皮，再回到温暖的南方。</label>
              <label style="note">销往哥本哈根 · 存货 320</label>
              <label style="legend">但泽</label>
              <heading>滚动</heading>
              <panel style="sunk" height="fill">
                <scroll name="list"><rows count="14" row="64" between="16" gap="8"><panel name="rowG" style="row" width="fill" height="64"><label name="txt" x="20">一行货物</label></panel></rows></scroll>
              </panel>
            </column>
          </row>
        </window>
        """, Stage);

    [Case]
    public void Question() => Layouts.BuildText("""
        <box title="强行卖出">
          <column gap="12">
            <label name="txt" style="question" height="fill">贸易许可证已经用完，
              花费金币继续卖出货物？</label>
            <row gap="26" align="center middle"><button style="quiet">取消</button><button style="main">卖出</button></row>
          </column>
        </box>
        """, Stage);

    [Case]
    public void A_field_with_a_selection()
    {
        var page = Layouts.BuildText("""<group size="600 300"><field name="name" height="56" y="0"/><field name="words" lines="true" y="80" height="200"/></group>""", Stage);
        var words = page.Find("words")!.Get<TextField>()!;
        words.Value = "第一行写得很长很长，长到必须在行末换行才能放得下。\n第二行";
        var name = page.Find("name")!.Get<TextField>()!;
        name.Value = "信天翁号";
        name.Focus();
        name.SelectAll();
    }
}
