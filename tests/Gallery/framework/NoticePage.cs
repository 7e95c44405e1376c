using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;

namespace Gallery.framework;

/// <summary>What comes up over everything and goes by itself.</summary>
public sealed class NoticePage : ClientPage
{
    [Case] public void One_notice() => Alert.ShowNotice("获得贸易许可证 ×2,今天还可以进行更多的贸易");

    [Case]
    public void Several_notices()
    {
        foreach (var text in new[] { "银币不足,需要先卖出一些货物才能继续购买", "该港口现在没有这种货物,请到其他港口看看", "仓库已满,请先整理仓库再领取今天的奖励" })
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
