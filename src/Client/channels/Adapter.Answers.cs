using Engine.device;

namespace Client.channels;

// What a channel answers. It may do so at any time, unasked or twice.
public sealed partial class Adapter
{
    private const int Done = 0;

    private Dictionary<string, Action<string>> Answers()
    {
        (string Step, Action<SharedInfo> Take)[] steps = channel.IsStore
            ? [("SignIn", SignedIn), ("SignOut", SignedOut), ("Pay", Paid), ("Consume", Consumed)]
            : [("SignIn", SignedIn), ("SignOut", SignedOut), ("Pay", Paid), ("Exit", Exited), ("RealName", RealNameChecked), ("Share", static _ => { })];
        var methods = new Dictionary<string, Action<string>> { [$"On{channel.Word}Message"] = Say };
        foreach (var (step, take) in steps) methods[$"On{channel.Word}{step}"] = text => take(Read(step, text));
        return methods;
    }

    /// <summary>The text itself may be a token or a receipt, so it stays out of the log.</summary>
    private SharedInfo Read(string step, string text)
    {
        var answer = SharedInfo.CreateFromJSON(text);
        answer.message ??= "";
        Say($"{step} status {answer.status}");
        return answer;
    }

    private void SignedIn(SharedInfo answer)
    {
        if (answer.status != Done && !channel.TellsFailedSignIn) return;
        var account = new SignInVo
        {
            openid = Ask("GetOpenId"), nickname = Ask("GetNickname"), accessToken = Ask("GetAccessToken"),
            status = answer.status, message = answer.message, accountInfo = channel.HasAccountInfo ? Ask("GetAccountInfo") : "",
        };
        onSignIn?.Invoke(account);
    }

    private void SignedOut(SharedInfo _)
    {
        if (channel.TellsSignOut) onSignOut?.Invoke();
    }

    /// <summary>The goods come from the game server, whatever is said here.</summary>
    private void Paid(SharedInfo answer)
    {
        var isPaid = answer.status == Done;
        if (isPaid && channel.PaidLine is { } line) EngineLog.Info(line);
        if ((isPaid || channel.NamesFailedOrders) && channel.OrderNo != Logged.Never) Say(channel.OrderNo, "orderNo: " + Ask("GetOrderNo"));
        if (channel.PassesOn == PayAnswers.All || isPaid && channel.PassesOn == PayAnswers.Paid) onPayHandler?.Invoke(answer);
        if (!isPaid || !channel.IsStore && !channel.HandsOverPurchase) return;
        var purchaseData = Ask("GetPurchaseData");
        var signature = channel.IsStore ? Ask("GetSignature") : "";
        onPayDone?.Invoke(purchaseData, signature, answer.message);
    }

    private void Consumed(SharedInfo answer)
    {
        if (answer.status != Done) return;
        EngineLog.Info(channel.Word + " Consume Success");
        onConsumeDone?.Invoke(answer.message);
    }

    private void Exited(SharedInfo answer)
    {
        if (channel.ExitSignsOut) onSignOut?.Invoke();
        if (answer.status != Done) Say(channel.ExitCancel, "exit cancel");
        else
        {
            exitCall?.Invoke();
            Say(channel.ExitOk, "exit ok");
        }
    }

    private void RealNameChecked(SharedInfo answer) => Say(Logged.Twice, answer.status switch
    {
        Done => "已实名且已成年，尽情玩游戏吧",
        12 => "已实名但未成年，开始处理防沉迷",
        13 => "实名认证失败，但还可以继续玩游戏",
        14 => "实名认证失败，不允许继续游戏，CP需自己处理退出游戏",
        _ => "实名认证失败",
    });
}
