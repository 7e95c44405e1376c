using Client.data;
using Client.ui.icons;
using Engine.ui;

namespace Gallery.ui;

/// <summary>How a whole window is laid out: rows with a chosen one, a sunken panel for what matters most, one red button.</summary>
public sealed class MarketLookPage : ToolkitPage
{
    [Case]
    public void A_market()
    {
        var page = Build("""
            <window title="交易所" size="1600 968">
              <label style="note" x="0" y="-88" height="40">里斯本 · 西欧</label>
              <row gap="40">
                <column width="880" gap="16">
                  <heading>城市货物</heading>
                  <rows count="5" gap="0 12">
                    <panel name="rowG" style="row" height="134">
                      <row pad="20 0 14 0" gap="24" align="left middle">
                        <icon name="icon" size="110"/>
                        <column width="298" gap="6" align="left middle"><label name="nameTxt" style="goods"/><label name="introTxt" style="note"/></column>
                        <money name="money" size="168 40"/>
                        <column align="center middle" gap="8"><label name="gainTxt" font="36" bold="true" color="green" align="center"/><bar name="gain" style="green" height="18"/></column>
                      </row>
                    </panel>
                  </rows>
                </column>
                <column gap="20">
                  <heading>舰队货仓</heading>
                  <rows count="5" columns="5" gap="11"><column gap="6"><icon name="holdG" size="108"/><label name="holdTxtG" style="count"/></column></rows>
                  <panel style="sunk" height="fill" pad="32 24">
                    <column gap="8">
                      <row height="52"><label color="quiet" width="fill" font="28">总成本</label><money name="cost"/></row>
                      <row height="52"><label color="quiet" width="fill" font="28">许可证</label><money name="permit"/></row>
                      <picture style="divider"/>
                      <label font="30" bold="true" color="gleam" align="center">预期利润</label>
                      <label name="profitTxt" font="64" bold="true" color="green" align="center"/>
                      <label style="note" align="center">运往北欧卖出，航程约 6 分钟</label>
                    </column>
                  </panel>
                  <button name="sellBtn" style="main" height="112" width="fill">购买</button>
                </column>
              </row>
            </window>
            """);
        (int Gain, string Intro)[] rows = [(68, "卑尔根紧缺 · 存货 320"), (45, "销往哥本哈根 · 存货 40"), (37, "销往不来梅 · 存货 275"), (24, "销往但泽 · 存货 60"), (12, "销往里加 · 存货 260")];
        for (var i = 0; i < rows.Length; i++)
        {
            var goods = GoodsData.goodsList[i * 3 + 20];
            var row = page.Find($"rowG/{i}")!;
            if (i == 0) row.Get<Image>()!.Picture = Pictures.Get("kit/row-on");
            new Icon(row.Find("icon")!, 100, 100).ShowData(goods);
            row.Find("nameTxt")!.Get<Text>()!.Value = DisStyle.GetQualityName(goods.name, goods.quality);
            row.Find("introTxt")!.Get<Text>()!.Value = rows[i].Intro;
            new MoneyLabel(row.Find("money")!).ShowMoney(140 * (i + 1));
            row.Find("gainTxt")!.Get<Text>()!.Value = $"+{rows[i].Gain}%";
            row.Find("gain")!.Get<Bar>()!.Value = rows[i].Gain / 70f;
            new Icon(page.Find($"holdG/{i}")!, 98, 98).ShowData(goods);
            page.Find($"holdTxtG/{i}")!.Get<Text>()!.Value = "120/120";
        }
        new MoneyLabel(page.Find("cost")!).ShowMoney(75_200);
        new MoneyLabel(page.Find("permit")!).ShowTongbao(1);
        page.Find("profitTxt")!.Get<Text>()!.Value = "+43,760";
    }
}
