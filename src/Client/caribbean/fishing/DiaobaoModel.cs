namespace Client.caribbean.fishing;

/// <summary>Tells the server of each cast, and stows what it brought in the treasure hold.</summary>
public sealed class DiaobaoModel : Model
{
    /// <summary>The hold without the cast's new entries; the gains, whose volume is what was won; whether they are rare; the counter.</summary>
    public Action<List<down.Booty>, List<down.Booty>, bool, int> diaobaoDone = static (_, _, _, _) => { };

    public Action diaobaoRefused = static () => { };

    public void DiaobaoStart(Action<int, down.DiaobaoStart?> func) =>
        conn.AskQuietly<down.DiaobaoStart>(new up.DiaobaoStart(), answer => func(Status.OK, answer), refusal =>
        {
            func(refusal.status, null);
            Errors.ShowGameError(refusal.status);
        });

    public void DiaobaoYY(bool isDouble, bool isSlow, int ending, bool dualSucc) => conn.Claim<down.DiaobaoYY>(
        new up.DiaobaoYY { dualOpt = isDouble, slowOpt = isSlow, ending = ending, dualSucc = dualSucc }, ResultDiaobaoYY, () => diaobaoRefused());

    public void DiaobaoStop() => conn.Ask<down.DiaobaoStop>(new up.DiaobaoStop(), isReport: true);

    private void ResultDiaobaoYY(down.DiaobaoYY answer)
    {
        if (Proxies.carib.data is { } region)
        {
            region.freeDiaonum = answer.freeDiaonum;
            region.diaoTongbao = answer.diaoTongbao;
            region.diaoMoney = answer.diaoMoney;
        }

        List<down.Booty> before = [.. Proxies.player.vo.treasure];
        diaobaoDone(before, answer.updateTreasure.ConvertAll(Stow), answer.isRareTreasure, answer.rareNum);
    }

    /// <param name="news">Of an item that stacks, it has the new total.</param>
    private static down.Booty Stow(down.Booty news)
    {
        var hold = Proxies.player.vo.treasure;
        var gain = new down.Booty { itemsn = news.itemsn, count = news.count, volume = news.count };
        var stacks = ItemData.Shown(news.itemsn).overlap ? hold.FindAll(stack => stack.itemsn == news.itemsn) : [];
        foreach (var stack in stacks)
        {
            gain.volume = news.count - stack.count;
            stack.count = news.count;
        }
        if (stacks.Count == 0) hold.Add(news);
        return gain;
    }
}
