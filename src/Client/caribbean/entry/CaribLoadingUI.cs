using Client.boot.loading;

namespace Client.caribbean.entry;

/// <summary>The loading screen of the crossing: a ship of legend, and where the voyage leads.</summary>
public sealed class CaribLoadingUI : UIWapper
{
    private LoadingCard card;
    private Text progressText;
    private string tipsBase;

    protected override void InitAwake()
    {
        card = new LoadingCard(this);
        progressText = GetChild<Text>("txt");
        tipsBase = Proxies.player.InCarib() ? C.c("正在进入加勒比海域 {0}") : C.c("正在进入欧洲海域 {0}");
        Find("versionTxt").Active = Find("percentTxt").Active = false;
        card.ShowAnyOf(MainLoadingData.caribShipList);
        ShowProgress(0);
    }

    public void ShowProgress(int percent)
    {
        progressText.Value = Txt.Format(tipsBase, percent + "%");
        card.Stand(percent / 100f);
    }
}
