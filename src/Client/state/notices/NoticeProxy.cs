namespace Client.state;

/// <summary>News from the server, put into words, for the marquee and the chat. Windows with histories have theirs worded here too.</summary>
public sealed class NoticeProxy : Model
{
    /// <summary>They would give away how the battle on the screen ends.</summary>
    private readonly List<down.Fsa> saveList = [];

    public void Init()
    {
        conn.AddEventListener(CMD.Fsa, ResultFsa);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, Forget);
    }

    private void Forget(Event _) => saveList.Clear();

    private void ResultFsa(Event e)
    {
        var record = (down.Fsa)((RecvEvent)e).param;
        if (record.isFightend && Proxies.fight.IsInFight) saveList.Add(record);
        else ShowFsa(record);
    }

    /// <summary>The battle view has closed.</summary>
    public void TouchSave()
    {
        down.Fsa[] held = [.. saveList];
        saveList.Clear();
        foreach (var record in held) ShowFsa(record);
    }

    public void ShowFsa(down.Fsa record)
    {
        if (Words(record) is not { Length: > 0 } text)
        {
            Log.C($"Notice {record.doc} has no text.");
            return;
        }
        if (record.type == NoticeType.Marquee) Notice(text);
        if (record.isChat || record.type == NoticeType.Chat) NoticeToChat(text);
    }

    public string GetFsa(down.Fsa record) => Words(record) ?? (record.doc < NoticeText.FirstUnmarked ? "doc:" + record.doc : "");

    private static string? Words(down.Fsa record)
    {
        Log.C("doc:" + record.doc);
        return new NoticeText(record).Read();
    }

    /// <summary>To the marquee.</summary>
    public void Notice(string text) => DispatchEvent(new NoticeEvent(NoticeEvent.NOTICE) { notice = text });

    /// <summary>To the chat, as a system line.</summary>
    public void NoticeToChat(string text) => DispatchEvent(new NoticeEvent(NoticeEvent.CHAT_NOTICE) { notice = text });

    public void NoticeToChat(IEnumerable<string> texts)
    {
        foreach (var text in texts) NoticeToChat(text);
    }

    // Names in the colours of their qualities. What the tables don't know has none.

    public static string GetGoods(int id) => GoodsData.GetGoodsById(id) is { } goods ? DisStyle.GetQualityName(goods.name, goods.quality) : "";

    public static string GetGoodses(IEnumerable<down.IdNum> list) => Phrases.List(list.Select(static it => Phrases.Pile(GetGoods(it.id), it.num)));

    public static string GetItemList(IEnumerable<down.IdNum> list) => ProtobufUtils.GetItemName(list);

    /// <summary>Items, then goods.</summary>
    public static string GetLoot(List<down.IdNum> items, List<down.IdNum> goods) =>
        Phrases.List(new[] { GetItemList(items), GetGoodses(goods) }.Where(static it => it.Length > 0));

    /// <summary>What a boss has dropped.</summary>
    public static string GetDrops(IEnumerable<down.IdNum> list) => C.IsEnglish ? GetItemList(list) : string.Concat(list.Select(static it => Txt.Format("{0}*{1} ", GetItem(it.id), it.num)));

    /// <summary>With two decimals and without the sign. Of nothing it is 0.</summary>
    public static string GetPercent(int part, int whole) => Txt.Format("{0:0.00}", whole == 0 ? 0 : MathF.Round(part * 10000f / whole) / 100);

    public static string GetItem(int id) => ProtobufUtils.GetName(ItemData.Shown(id));

    public static string GetItem(int id, int num) => Phrases.Pile(GetItem(id), num);

    public static string GetKungfuName(int id) => SkillData.GetSkill(id) is { } skill ? DisStyle.GetQualityName(skill.name, skill.quality) : "";

    /// <summary>Id 0: the player's own captain.</summary>
    public static string GetCaptainName(int id, int capacity, int quality)
    {
        if (id == 0) return Proxies.captain.GetMaster(true);
        return CaptainData.GetCapacityById(id) is { } risen && risen.up_capacity == capacity
            ? DisStyle.GetQualityName(risen.up_name, risen.up_quality)
            : DisStyle.GetQualityName(CaptainData.GetCommando(id)?.name ?? "", quality);
    }
}
