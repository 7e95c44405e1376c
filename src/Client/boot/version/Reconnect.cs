using Client.boot.exit;

namespace Client.boot.version;

/// <summary>Asks the player what to do when the operator can't be reached while the game starts.</summary>
internal static class Reconnect
{
    public static void Ask(Action again)
    {
        if (Settings.Current.WhatAilsHarbour() is { IsClosed: true }) AlertConfirm.Show(Outage.Text, ExitGame.QuitGame);
        else Alert.Show(Outage.Text, again, ExitGame.QuitGame, okLabel: C.c("重连"));
    }
}
