using Engine.device;

namespace Client.boot.saves;

/// <summary>
/// Who has played on this machine, and who plays next. A guest's user name stands nowhere else: without it the captain would lie in
/// the harbour, and nobody could call it. So there are two copies.
/// </summary>
public static class AccountsFile
{
    private const float Pause = 5;   // seconds until the disk is asked again

    // Whoever hears a user name can play its captain, so each operator that the settings name has files of its own.
    private static string First => Settings.Current.HasOwnHarbour ? Home : $"{Home}-{ObjectUtils.MD5(Settings.Current.ServerListHost)}";
    private static string Second => First + (Settings.Current.HasOwnHarbour ? "-home" : ".copy");
    private static string Home => Path.Combine(Device.Current.DataFolder, URLData.roleNew);

    /// <summary>Older games had one file for all, and this was its copy. It serves whoever comes, until the server that knows its account has taken it.</summary>
    private static string OfAll => Home + ".copy";

    private static RegList? last;   // whatever is written late must not undo what came after it

    /// <summary>Null: nobody has played here yet, or nobody can say.</summary>
    public static RegList? Read() => TryRead(out var accounts) ? accounts : null;

    /// <summary>False: nobody can say who has played here, since another program holds the files.</summary>
    /// <param name="accounts">Those of the newer copy: the last change may not have reached the other one. Null: nobody has played here yet.</param>
    public static bool TryRead(out RegList? accounts)
    {
        var isHeld = false;
        foreach (var path in new[] { First, Second }.OrderByDescending(File.GetLastWriteTimeUtc).Append(OfAll))
        {
            if (isHeld && path == OfAll) break;
            accounts = XFile.GetProtubfFile<RegList>(path);
            // A file that a power cut has emptied reads as a list of nobody, and a damaged one has been set aside.
            if (accounts is { dReg: not null } or { roleList.Count: > 0 }) return true;
            isHeld |= accounts is null && File.Exists(path);
        }
        accounts = null;
        return !isHeld;
    }

    public static void Write(RegList accounts)
    {
        last = accounts;
        if (XFile.SaveProtubfFile(First, accounts) & XFile.SaveProtubfFile(Second, accounts)) return;
        Core.delay.SetTimeOut(() => { if (last == accounts) Write(accounts); }, Pause);
    }

    /// <summary>A server has taken the account in use, so no other operator hears of it any more.</summary>
    public static void Claim(RegList accounts)
    {
        Write(accounts);
        if (XFile.GetProtubfFile<RegList>(OfAll)?.dReg?.username == accounts.dReg?.username) XFile.SaveProtubfFile(OfAll, new RegList());
    }
}
