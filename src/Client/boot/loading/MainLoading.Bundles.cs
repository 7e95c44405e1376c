using System.Globalization;
using Client.boot.exit;

namespace Client.boot.loading;

// The game's data, and bundles that an operator offers.
public sealed partial class MainLoading
{
    private const int MB = 1024 * 1024;

    private readonly MainLoadingPM pm = new();

    public void ProcessData() => pm.ProcessData();

    /// <summary>Asks, and downloads. MAIN_LOADED tells the end.</summary>
    public void ShowLoading(List<AbItem> list)
    {
        pm.InitLoading(list);
        pm.AddEventListener(Event.COMPLETE, Loaded);
        pm.AddEventListener(LoadingEvent.PROGRESS, ProgressHandler);
        ShowIntro();
        SetVisible(true);
        Alert.Show(Txt.Format(C.c("资源包大小:{0}"), SizeText(pm.totalBytes)), pm.Begin, ExitGame.QuitGame, C.c("发现更新"), C.c("更新"), layer: LayerDistance.Lv1);
        ShowPart(0);
    }

    internal static string SizeText(long bytes) => bytes > MB
        ? ((double)bytes / MB).ToString("0.0", CultureInfo.InvariantCulture) + "MB"
        : (bytes + 1023) / 1024 + "KB";

    private void ProgressHandler(Event e) => ShowPart(((LoadingEvent)e).progress);

    private void ShowPart(float part)
    {
        ShowTips(Txt.Format(C.c("正在加载资源包{0}"), $"{MathF.Round(part * 100)}%"));
        card.Stand(part);
    }

    private void Loaded(Event _)
    {
        pm.RemoveAllListener();
        DispatchEvent(LoadingEvent.MAIN_LOADED);
    }
}
