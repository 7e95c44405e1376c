using Client.boot.exit;

namespace Client.boot.version;

/// <summary>Asks the player what to do when the operator can't be reached while the game starts.</summary>
internal static class Reconnect
{
    public static void Ask(Action again) => Alert.Show(C.c("无法连接服务器"), again, ExitGame.QuitGame, okLabel: C.c("重连"));
}
