using System.Text;
using Protocol.texts;

namespace Harbour.boot;

/// <summary>What a captain may be called.</summary>
public static class RoleName
{
    private const char Dot = '·';    // 约翰·霍金斯

    /// <summary>Why not; <see cref="Status.OK"/> if nothing speaks against it.</summary>
    public static int Check(string name, IEnumerable<string> badWords)
    {
        if (string.IsNullOrWhiteSpace(name)) return Status.NameEmpty;
        if (name.EnumerateRunes().Count() > Rules.LongestRoleName) return Status.NameTooLong;
        if (!IsWritten(name)) return Status.NameHasSigns;

        // "b·a d" reads as the word, too.
        var read = string.Concat(Key(name).Where(c => c is not (' ' or Dot)));
        return badWords.Any(word => word != "" && read.Contains(Key(word), StringComparison.Ordinal)) ? Status.NameHasBadWord : Status.OK;
    }

    /// <summary>Names that look alike share a key, and only one captain has it.</summary>
    public static string Key(string name) => string.Concat(name.Select(Narrow)).ToUpperInvariant();

    /// <summary>Of a name that somebody types who has only read it: in either script, and with any dot, blank or nothing between its parts.</summary>
    public static string Typed(string name) => string.Concat(Key(Traditional.Of(name)).Where(char.IsLetterOrDigit));

    /// <summary>Chinese input methods also write Latin letters and digits as wide as a character.</summary>
    private static char Narrow(char sign) => sign is >= '！' and <= '～' ? (char)(sign - '！' + '!') : sign;

    /// <summary>Unicode counts these as letters: Hangul's fillers, which show nothing, and the Latin alphabets of mathematics.</summary>
    private static bool IsMask(Rune sign) => sign.Value is 0x115F or 0x1160 or 0x3164 or 0xFFA0 or (>= 0x1D400 and <= 0x1D7FF);

    /// <summary>Letters and digits of any script, with single blanks and dots between them.</summary>
    private static bool IsWritten(string name)
    {
        var between = true;    // a name neither begins nor ends with a blank
        foreach (var sign in name.EnumerateRunes())
        {
            var isBetween = sign.Value is ' ' or Dot;
            if (isBetween ? between : !Rune.IsLetterOrDigit(sign) || IsMask(sign)) return false;
            between = isBetween;
        }
        return !between;
    }
}
