using System.Text.RegularExpressions;
using Dravenholt.developing;
using Engine.ui;

namespace Tests.voyage;

/// <summary>Labels that are on the screen without anything ever being written into them. The rows of a list count as one.</summary>
internal sealed partial class BlankLabels
{
    /// <summary>Those that no sample fills, and when they speak.</summary>
    private static readonly Dictionary<string, string> Seldom = new()
    {
        ["AlertConfirmBig/titleTxt"] = "never: its title lies lower",
        ["DamageAward/historyTxt/view/content/txt"] = "with the boss's news",
        ["actWeek/body/view/content/fuben/statusTxt"] = "before and after the activity",
        ["captainlvup/freeTxt"] = "while a captain's levels are free",
        ["caribcompose/cards/rateTxt"] = "with a known recipe in the slots",
        ["dare/cdTxt"] = "after a challenge",
        ["diaobao/alertTxt"] = "with a full hold",
        ["view/content/txtGroup/txt"] = "never: the others are copied from it",
        ["formula/formula/product/txt"] = "never: it is an icon, too",
        ["fuli/newbee/time"] = "never: only the offer beside it ends",
        ["giftbag/body0/view/content/row/txt"] = "never: it is an icon, too",
        ["siegeQueue/rows/0/body/timeTxt"] = "never: a pirate's team stays",
        ["strength/equip/terms/levelTxt"] = "when the player's level is too low",
        ["tianti/left/rankTxt"] = "in the diamond dan",
        ["tianti/matchTxt"] = "after a match",
        ["tianti/right/rankTxt"] = "in the diamond dan",
        ["tiantiDareEnd/prevRankTxt"] = "in the diamond dan",
    };

    private readonly HashSet<string> blank = [], written = [];

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number { get; }

    /// <summary>The count and the note of an icon, and what a player types.</summary>
    [GeneratedRegex(@"[iI]con\w*(/0)?/txt$|/noteTxt$|/view/(txt|placeholder)$")]
    private static partial Regex OftenBlank { get; }

    public IEnumerable<string> Faults => blank.Except(written).Where(static label => !OftenBlank.IsMatch(label) && !Seldom.Keys.Any(label.EndsWith))
        .Order().Select(static label => $"{label} is empty at every stop and in every case of the gallery");

    public void Look()
    {
        foreach (var (it, _, _) in Sight.Seen())
            if (it.Get<Text>() is { IsOn: true } text) (text.Value.Length > 0 ? written : blank).Add(Number.Replace(it.Path, "0"));
    }
}
