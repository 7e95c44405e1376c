using Engine.device;

namespace Client.boot.saves;

/// <summary>
/// Who has played on this machine, and who plays next. A guest's user name stands nowhere else: without it the captain would lie in
/// the harbour, and nobody could call it. So there are two copies.
/// </summary>
public static class AccountsFile
{
    // Whoever hears a user name can play its captain, so each operator that the settings name has files of its own.
    private static string First => Settings.Current.HasOwnHarbour ? Older : $"{Older}-{ObjectUtils.MD5(Settings.Current.ServerListHost)}";
    private static string Second => Settings.Current.HasOwnHarbour ? Older + "-home" : First + ".copy";

    /// <summary>Home's. Once it was the file for all, and its copy had another name.</summary>
    private static string Older => Path.Combine(Device.Current.DataFolder, URLData.roleNew);

    /// <summary>Null: nobody has played here yet.</summary>
    public static RegList? Read() => Read(First) ?? Read(Second) ?? ReadOlder();

    /// <summary>The file for all serves whoever comes, until a server takes an account and files of its own are written.</summary>
    private static RegList? ReadOlder() =>
        (Read(Older) ?? Read(Older + ".copy")) is { } all && Directory.GetFiles(Device.Current.DataFolder, URLData.roleNew + "-*").Length == 0 ? all : null;

    public static void Write(RegList accounts)
    {
        XFile.SaveProtubfFile(First, accounts);
        XFile.SaveProtubfFile(Second, accounts);
    }

    // A file that a power cut has emptied reads as a list of nobody.
    private static RegList? Read(string path) =>
        XFile.GetProtubfFile<RegList>(path) is { } accounts && (accounts.dReg is not null || accounts.roleList.Count > 0) ? accounts : null;
}
