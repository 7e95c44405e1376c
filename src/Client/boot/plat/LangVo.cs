namespace Client.boot.plat;

/// <summary>The languages of an edition; the first is the one for players whose own it doesn't have.</summary>
public sealed class LangVo
{
    public string main { get; }
    public List<string> others { get; }
    public List<string> all { get; }

    public LangVo(string main, params string[] others)
    {
        (this.main, this.others) = (main, [.. others]);
        all = main == LangType.all || others.Contains(LangType.all) ? LangType.GetAll() : [.. others.Prepend(main).Distinct()];
    }
}
