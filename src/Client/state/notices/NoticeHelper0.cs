namespace Client.state;

/// <summary>The words for a blow against the world boss, the one notice that a patch may put otherwise.</summary>
[Patchable]
public static class NoticeHelper0
{
    /// <summary>Null: the record is of another document.</summary>
    public static string? GetFsa(down.Fsa record) => record.doc == NoticeDoc.BossAttack ? new NoticeText(record).BossAttack() : null;
}
