namespace Client.boot.exit;

/// <summary>Leaving the game.</summary>
public static class ExitGame
{
    /// <summary>The back key with nothing left to close.</summary>
    public static void ShowExit()
    {
        Core.FetchDone();
        AlertGlobla.Show(C.c("确定退出游戏?"), QuitGame);
    }

    public static void QuitGame() => Proxies.plat.ExitGame();
}
