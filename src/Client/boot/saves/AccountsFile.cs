using Engine.device;

namespace Client.boot.saves;

/// <summary>
/// Who has played on this machine, and who plays next. A guest's user name stands nowhere else: without it the captain would lie in
/// the harbour, and nobody could call it. So there are two copies.
/// </summary>
public static class AccountsFile
{
    // Whoever hears a user name can play its captain, so each operator that the settings name has files of its own.
    private static string First => Settings.Current.HasOwnHarbour ? Home : $"{Home}-{ObjectUtils.MD5(Settings.Current.ServerListHost)}";
    private static string Second => First + (Settings.Current.HasOwnHarbour ? "-home" : ".copy");
    private static string Home => Path.Combine(Device.Current.DataFolder, URLData.roleNew);

    /// <summary>Older games had one file for all, and this was its copy. It serves whoever comes, until the server that knows its account has taken it.</summary>
    private static string OfAll => Home + ".copy";

    /// <summary>The newer copy counts: the last change may not have reached the other one. Null: nobody has played here yet.</summary>
    public static RegList? Read() =>
        new[] { First, Second }.OrderByDescending(File.GetLastWriteTimeUtc).Append(OfAll).Select(Read).FirstOrDefault(static it => it is not null);

    public static void Write(RegList accounts)
    {
        XFile.SaveProtubfFile(First, accounts);
        XFile.SaveProtubfFile(Second, accounts);
    }

    /// <summary>A server has taken the account in use, so no other operator hears of it any more.</summary>
    public static void Claim(RegList accounts)
    {
        Write(accounts);
        if (Read(OfAll)?.dReg?.username == accounts.dReg?.username) XFile.SaveProtubfFile(OfAll, new RegList());
    }

    // A file that a power cut has emptied reads as a list of nobody.
    private static RegList? Read(string path) =>
        XFile.GetProtubfFile<RegList>(path) is { } accounts && (accounts.dReg is not null || accounts.roleList.Count > 0) ? accounts : null;
}
