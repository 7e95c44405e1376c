using Engine.device;

namespace Client.mainui.chat;

/// <summary>The developers' console: what is typed after a "/", on a desktop.</summary>
public sealed class ChatOrderModel : Model
{
    private const string Replay = "cmd";

    public static void Ord(string order, GmOrderModel gmPm)
    {
        if (Device.Current.Platform is not (PlatformKind.WindowsPlayer or PlatformKind.WindowsEditor)) return;
        if (order.Contains(Replay)) UsePacket(order[Math.Min(order.Length, Replay.Length + 1)..]);
        else if (order == "cc") CC();
        else if (order == "zhubao") Zhubao(gmPm);
    }

    /// <summary>The recorded message comes again, to those who listen for pushes.</summary>
    public static void UsePacket(string cmd)
    {
        if (PacketRecorder.Read(cmd) is { } recorded) conn.DispatchEvent(recorded);
    }

    private static void CC() => throw new InvalidOperationException("An error on purpose, asked for at the console.");

    private static void Zhubao(GmOrderModel gmPm)
    {
        foreach (var card in ItemData.itemList.Where(static item => item.type == ItemType.typeZhubaoCard)) gmPm.Gm("item#num:50#id:" + card.id);
    }
}
