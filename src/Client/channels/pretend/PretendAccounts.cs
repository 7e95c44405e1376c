using Client.boot.signin;
using Engine.device;

namespace Client.channels.pretend;

/// <summary>The player's one account at each pretend channel. The harbour knows only names of its own, so it is asked for each once.</summary>
/// <param name="ask">Takes a channel's name to the harbour, and brings back a new user name. Null: none came.</param>
public sealed class PretendAccounts(Action<string, Action<string?>> ask)
{
    private static string PathOf(Channel channel) => Path.Combine(Device.Current.DataFolder, "account-" + channel.Name);

    /// <summary>"": the player has never signed in there.</summary>
    public static string IdAt(Channel channel) => XFile.LoadFile(PathOf(channel))?.Trim() ?? "";

    public static string NameAt(Channel channel) => Txt.Format(C.c("{0}演示账号"), Label(channel));

    /// <summary>The harbour knows that account no more: the next sign-in there makes a new one. Not deleted: where that fails, the player would be stuck.</summary>
    public static void Forget(string signKey)
    {
        if (Channels.All.FirstOrDefault(it => it.SignKey == signKey) is { } channel) XFile.CreateFile(PathOf(channel), null, "");
    }

    /// <summary>What players call it.</summary>
    public static string Label(Channel channel) => C.c((channel.SignKey ?? channel.Name).Replace("登录", "").Trim());

    public static void AskHarbour(string channel, Action<string?> answered) => _ = new Question<RegDown>(
        BinaryCodec.ProcessUrl(Address.Of("{0}/pretend/account?channel={1}", Settings.Current.WebHost, channel), channel), answer => answered(answer?.username));

    /// <param name="ended">Gets a status.</param>
    public void Offer(Channel channel, Action<int> ended) => Alert.Show(
        Txt.Format(C.c("这是演示渠道，不需要密码。\n以“{0}”登录？"), NameAt(channel)),
        () => Find(channel, ended), () => ended(PretendSide.Cancelled), C.c("演示渠道"), C.c("确认登录"));

    private void Find(Channel channel, Action<int> ended)
    {
        if (IdAt(channel).Length > 0) ended(PretendSide.Done);
        else ask(channel.Name, id =>
        {
            if (string.IsNullOrEmpty(id)) Alert.ShowNotice(Outage.Text);
            // Of two requests that were under way, the first has named the account.
            else if (IdAt(channel).Length == 0) XFile.CreateFile(PathOf(channel), null, id);
            ended(IdAt(channel).Length > 0 ? PretendSide.Done : PretendSide.Failed);
        });
    }
}
