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
              <heading>按鈕</heading>
              <row gap="16"><button style="main">出售</button><button style="plain">詳情</button><button style="quiet">取消</button></row>
              <row gap="16"><button style="main" usable="false">出售</button><button style="plain" usable="false">詳情</button><button style="quiet" usable="false">取消</button></row>
              <row gap="16"><button style="small">前往</button><button style="small">長些也行</button><button style="round"/><button style="medal"/><button style="back"/></row>
              <button style="main" height="112" width="fill">購買</button>
              <heading>輸入與進度</heading>
              <row gap="16"><field name="name" placeholder="船名"/><field name="port" style="search" placeholder="搜索港口"/></row>
              <row gap="16"><bar value=".9"/><bar style="green" value=".7"/><bar style="red" value=".5"/><bar style="blue" value=".2"/></row>
              <row gap="24" height="60"><slider name="amount" min="1" max="37" whole="true" value="20" width="300"/><toggle chosen="true"/><toggle/><toggle style="check" chosen="true"/><toggle style="check"/><toggle style="radio" chosen="true"/><toggle style="radio"/></row>
            </column>
            <column gap="8">
              <heading>文字</heading>
              <label style="goods">葡萄酒 &lt;color=#FF9A50>橙色&lt;/color></label>
              <label style="text">里斯本的葡萄酒最受北歐歡迎。把它裝滿船艙，趁著西風駛向但澤，在那裡換回琥珀與毛皮，再回到溫暖的南方。</label>
              <label style="note">銷往哥本哈根 · 存貨 320</label>
              <label style="legend">但澤</label>
              <heading>滾動</heading>
              <panel style="sunk" height="fill">
                <scroll name="list"><rows count="14" row="64" between="16" gap="8"><panel name="rowG" style="row" width="fill" height="64"><label name="txt" x="20">一行貨物</label></panel></rows></scroll>
              </panel>
            </column>
          </row>
        </window>
        """, Stage);

    [Case]
    public void Question() => Layouts.BuildText("""
        <box title="強行賣出">
          <column gap="12">
            <label name="txt" style="question" height="fill">貿易許可證已經用完，
              花費金幣繼續賣出貨物？</label>
            <row gap="26" align="center middle"><button style="quiet">取消</button><button style="main">賣出</button></row>
          </column>
        </box>
        """, Stage);

    [Case]
    public void A_field_with_a_selection() => Field("name");

    [Case]
    public void Lines_with_a_selection() => Field("words");

    private void Field(string selected)
    {
        var page = Layouts.BuildText("""<group size="600 300"><field name="name" height="56" y="0"/><field name="words" lines="true" y="80" height="200"/></group>""", Stage);
        var words = page.Find("words")!.Get<TextField>()!;
        words.Value = "第一行寫得很長很長，長到必須在行末換行才能放得下。\n\nAnother line";
        var name = page.Find("name")!.Get<TextField>()!;
        name.Value = "信天翁號";
        var field = page.Find(selected)!.Get<TextField>()!;
        field.Focus();
        field.SelectAll();
    }
}
