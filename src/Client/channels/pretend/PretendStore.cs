using Client.boot.signin;
using Engine.device;
using Protocol.shop;

namespace Client.channels.pretend;

/// <summary>
/// A store that takes no money. It has the harbour mark an order as paid, and keeps the receipt in a file until the game has had
/// its goods, so that they come even if the program ends in between.
/// </summary>
/// <param name="pay">Takes an order's id to the harbour, and brings back what it says. Null: nothing.</param>
public sealed class PretendStore(Action<string, Action<Payment?>> pay)
{
    public const string FileName = "receipts";

    private static string path => Path.Combine(Device.Current.DataFolder, FileName);

    /// <summary>The newest receipt that isn't consumed, so that one which no harbour knows can't hold up the others. "": none.</summary>
    public string Held => Receipts.LastOrDefault("");

    private static string[] Receipts => XFile.LoadFile(path)?.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries) ?? [];

    public static void PayAtHarbour(string order, Action<Payment?> answered) =>
        _ = new Question<Payment>(BinaryCodec.ProcessUrl(Address.Of("{0}" + Payment.Path + "?order={1}", Settings.Current.WebHost, order), order), answered, form: []);

    /// <param name="ended">Gets a status and the receipt, which is empty where the harbour credits by itself.</param>
    public void Offer(string order, Action<int, string> ended)
    {
        if (OrderSlip.Read(order) is not { } slip)
        {
            ended(PretendSide.Failed, "");
            return;
        }
        Alert.Show(
            Txt.Format("{0}  {1}\n{2}", slip.name, Style.SetColor(slip.price, Style.prominent), C.c("这是演示商店，\n不会收取任何真实费用。")),
            () => pay(slip.id, payment => Paid(payment, ended)), () => ended(PretendSide.Cancelled, ""), C.c("演示商店"), C.c("确认支付"));
    }

    public void Consume(string receipt) => Keep(Receipts.Where(held => held != receipt));

    private static void Paid(Payment? payment, Action<int, string> ended)
    {
        if (payment is not { status: Status.OK })
        {
            Errors.ShowGameError(payment?.status ?? Status.ServerFailed);
            ended(PretendSide.Failed, "");
            return;
        }
        if (payment.receipt.Length > 0) Keep(Receipts.Union([payment.receipt]));
        ended(PretendSide.Done, payment.receipt);
    }

    private static void Keep(IEnumerable<string> receipts) => XFile.CreateFile(path, null, string.Join('\n', receipts));
}
