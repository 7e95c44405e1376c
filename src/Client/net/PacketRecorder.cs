using Engine.device;

namespace Client.net;

/// <summary>Keeps the last message of each command in the player's data folder, so that a developer can have it come again.</summary>
public static class PacketRecorder
{
    private const string recordpath = "recordPacket", recordpath_param = "_param";

    /// <summary>The commands of the payment flow begin so. Their orders and receipts belong on no disk.</summary>
    private static readonly string[] Payments = ["Purchase", "Order", "Consume"];

    private static string Folder => Path.Combine(Device.Current.DataFolder, recordpath);

    public static void Write(RecvEvent message)
    {
        if (Payments.Any(prefix => message.cmd.StartsWith(prefix, StringComparison.Ordinal))) return;
        XFile.SaveProtubfFile(Body(message.cmd), message.param);
        XFile.SaveProtubfFile(Head(message.cmd), new RecvProtoData { cmd = message.cmd, status = message.status, cid = message.cid });
    }

    /// <summary>Null: that is no command, or it has no recording that can be read.</summary>
    public static RecvEvent? Read(string cmd) =>
        // Somebody has typed it, and it becomes a path.
        CMD.IdOf(cmd) >= 0 && XFile.GetProtubfFile(CMD.AnswerType(cmd)!, Body(cmd)) is { } record && XFile.GetProtubfFile<RecvProtoData>(Head(cmd)) is { } head
            ? new RecvEvent(cmd, record, (ushort)head.status, (ushort)head.cid)
            : null;

    private static string Head(string cmd) => Path.Combine(Folder, cmd);
    private static string Body(string cmd) => Head(cmd) + recordpath_param;
}
