using Client.boot.loading;
using Client.framework.text;
using Gallery.framework;

namespace Gallery.boot;

public sealed class LoadingPage : ClientPage
{
    [Case] public void Carrack() => Show(0);
    [Case] public void Roman_galley() => Show(1);
    [Case] public void Treasure_ship() => Show(2);
    [Case] public void Floating_castle() => Show(3);
    [Case] public void Airship() => Show(4);

    private static void Show(int ship)
    {
        var screen = MainLoading.Init();
        screen.ShowIntro(MainLoadingData.shipList[ship]);
        screen.ShowTips(C.c("正在连接服务器..."), .69f);
    }
}
