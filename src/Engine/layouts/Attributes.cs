namespace Engine.layouts;

/// <summary>
/// The attributes of an element. It has few of them, but thousands of elements are kept: dictionaries would take several times as
/// much memory.
/// </summary>
internal sealed class Attributes
{
    private struct Attribute
    {
        public string Name, Value;
        public bool WasRead;
    }

    private Attribute[] all = [];

    /// <summary>Null: the element doesn't say it.</summary>
    public string? Find(string name) => IndexOf(name) is >= 0 and var at ? all[at].Value : null;

    /// <summary>Finds an attribute, and notes that somebody wanted to know it. Null: the element doesn't say it.</summary>
    public string? Read(string name)
    {
        var at = IndexOf(name);
        if (at < 0) return null;
        all[at].WasRead = true;
        return all[at].Value;
    }

    public void Set(string name, string value)
    {
        var at = IndexOf(name);
        if (at < 0)
        {
            at = all.Length;
            Array.Resize(ref all, at + 1);
            all[at].Name = name;
        }
        all[at].Value = value;
    }

    public IEnumerable<string> Unread => all.Where(static it => !it.WasRead).Select(static it => it.Name);

    private int IndexOf(string name)
    {
        for (var i = 0; i < all.Length; i++)
            if (all[i].Name == name) return i;
        return -1;
    }
}
