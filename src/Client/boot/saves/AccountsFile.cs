using Engine.device;

namespace Client.boot.saves;

/// <summary>
/// Who has played on this machine, and who plays next. A guest's user name stands nowhere else: without it the captain would lie in
/// the harbour, and nobody could call it. So there are two copies.
/// </summary>
public static class AccountsFile
{
    private static string First => Path.Combine(Device.Current.DataFolder, URLData.roleNew);
    private static string Second => First + ".copy";

    /// <summary>Null: nobody has played here yet.</summary>
    public static RegList? Read()
    {
        var accounts = Read(First);
        if (accounts is not null && File.Exists(Second)) return accounts;
        // One of them is lost, or has never been made.
        accounts ??= Read(Second);
        if (accounts is not null) Write(accounts);
        return accounts;
    }

    public static void Write(RegList accounts)
    {
        XFile.SaveProtubfFile(First, accounts);
        XFile.SaveProtubfFile(Second, accounts);
    }

    // A file that a power cut has emptied reads as a list of nobody.
    private static RegList? Read(string path) =>
        XFile.GetProtubfFile<RegList>(path) is { } accounts && (accounts.dReg is not null || accounts.roleList.Count > 0) ? accounts : null;
}
