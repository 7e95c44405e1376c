using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;

namespace Gallery.framework;

/// <summary>What comes up over everything and goes by itself.</summary>
public sealed class NoticePage : ClientPage
{
    [Case] public void One_notice() => Alert.ShowNotice("獲得貿易許可證 ×2,今天還可以進行更多的貿易");

    [Case]
    public void Several_notices()
    {
        foreach (var text in new[] { "銀幣不足,需要先賣出一些貨物才能繼續購買", "該港口現在沒有這種貨物,請到其他港口看看", "倉庫已滿,請先整理倉庫再領取今天的獎勵" })
            Alert.ShowNotice(text);
    }

    [Case]
    public void Waiting_for_an_answer()
    {
        Core.useWaiting = true;
        Core.FetchBegin();
    }

    [Case] public void Scene_curtain() => Core.delay.SetTimeOut(() => SceneChangeAni.Play(), 1.2f);
}
