namespace Client.state;

// The documents that are put together from several sentences.
internal sealed partial class NoticeText
{
    private const int Draw = 0, Won = 1;   // in num; anything else is lost
    private const int NoPlayer = 1;        // in foo
    private const int Finalist = 8;

    private static readonly string Rule = new('=', 22);

    private string FightAtSea()
    {
        var attacker = r.foo == NoPlayer ? Boss : Actor;
        var defender = r.player2 is { foo: NoPlayer } npc ? InQuality(Npc(npc.fooId)) : Other;
        var (result, spoils) = r.num switch { Won => ("胜利", "获得{0}!"), Draw => ("平局", ""), _ => ("失败", "失去{0}!") };
        var taken = NoticeProxy.GetLoot(r.itemlist, r.goodslist);
        return Say("{0}攻击{1},{2}!{3}", attacker, defender, C.c(result, "report"), taken.Length > 0 ? Say(spoils, taken) : "");
    }

    private string FightInCarib(string template)
    {
        var (result, spoils) = r.num == Won ? ("胜利", "获得") : ("失败", "失去");
        return Say(template, Date(), r.foo == NoPlayer ? Npc(r.id) : ShortActor, C.c(result, "report"), r.itemlist.Count > 0 ? C.c(spoils, "report") + Items : "");
    }

    public string BossAttack() => Say(
        r.itemlist.Count == 0 ? "{0}对{1}BOSS{2}舰队造成{3}伤害！累计伤害比例{4}%！" : "{0}对{1}BOSS{2}舰队造成{3}伤害！累计伤害比例{4}%！并获得BOSS掉出的{5}！",
        TitledActor, Camp, Boss, Green(r.foo), Share, Drops);

    private string Challenged() => r.num switch
    {
        Draw => Say("你挑战{0},平局!排名不变", Actor),
        Won => Say("你挑战{0},获胜!", Actor) + NewRank("排名升至{0}"),
        _ => Say("你挑战{0},失败!排名不变", Actor),
    };

    private string WasChallenged() => r.num switch
    {
        Draw => Say("{0}挑战你,平局!排名不变", Actor),
        Won => Say("{0}将你战败!", Actor) + NewRank("排名降至{0}"),
        _ => Say("{0}挑战你,你获胜了!排名不变", Actor),
    };

    private string NewRank(string template) => r.rank == 0 ? Say("排名不变") : Say(template, r.rank);

    private string Finalists()
    {
        var eight = Enumerable.Range(0, Finalist).Select(i => i < r.ranklist.Count ? Titled(r.ranklist[i]) : C.c("空"));
        var template = Framed(16, "{0}加勒比争霸赛八强已正式产生！对战如下：", "{2}vs{3}", "{4}vs{5}", "{6}vs{7}", "{8}vs{9}", "八强赛将在周六晚{1}开赛！");
        return Txt.Format(template, [Camp, VariableData.Zhengba_start(), .. eight]);
    }

    private string FinalMatch()
    {
        var outcome = r.rank switch
        {
            4 => "{2}最终战胜{3}，进入四强！",
            2 => "{2}最终战胜{3}，进入决赛！",
            1 => "{2}最终战胜{3}，获得冠军！",
            _ => null,
        };
        if (outcome is null) return "";
        var striker = r.sid == r.player2?.name ? Titled(r.player2) : r.sid == r.rolename ? TitledActor : "";
        var template = Framed(21, "{0}争霸赛第{1}场：", "{4}的{5}仅一击就造成{6}伤害！重创了对手的{7}！", outcome);
        return Txt.Format(template, Camp, r.num, TitledActor, Titled(r.player2), striker, CaptainOr(r.sid), Green(r.foo), Ship(r.fooId));
    }

    /// <summary>The blanks push the sentences off the rules' lines in the chat.</summary>
    private static string Framed(int blanks, params string[] sentences) =>
        Rule + new string(' ', blanks) + string.Concat(sentences.Select(C.c)) + new string(' ', 19) + Rule;
}
