namespace Client.boot.guide;

/// <summary>
/// Which buttons the player has used. A guide waits for those that are new, and only speaks of the others. They are kept beside the
/// lines heard, as numbers below 0: what nobody says.
/// </summary>
public static class Practice
{
    private const int EachTime = 1000;

    /// <summary>The story's card claims, sets courses and opens windows, and is new each time.</summary>
    private const int WaysOfTheCard = 3;

    /// <summary>One lesson has it tapped again and again.</summary>
    private const int PlusSign = 143;

    public static bool Knows(int btnId) => btnId != PlusSign && Kept.Contains(Mark(btnId, TimesToLearn(btnId)));

    /// <summary>Only the opening points at buttons, so nobody counts afterwards.</summary>
    public static void Note(int btnId)
    {
        if (btnId == 0 || !Proxies.isLogin || !Proxies.player.IsNewbie()) return;
        for (var time = 1; time <= TimesToLearn(btnId); time++)
        {
            if (Kept.Contains(Mark(btnId, time))) continue;
            Proxies.save.AddUsedDialog(Mark(btnId, time));
            return;
        }
    }

    private static List<int> Kept => Proxies.save.GetUsedDialog();
    private static int TimesToLearn(int btnId) => btnId == DialogBtn.Card ? WaysOfTheCard : 1;
    private static int Mark(int btnId, int time) => -(time * EachTime + btnId);
}
