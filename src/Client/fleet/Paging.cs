namespace Client.fleet;

/// <summary>Lists that are shown a page at a time.</summary>
internal static class Paging
{
    /// <summary>Sets the pager to the wanted page, or to the last that the list has, and gives what stands on it.</summary>
    public static List<T> Turn<T>(this PageUI page, IReadOnlyList<T> list, int wanted, int onEach)
    {
        var pages = Math.Max(1, (list.Count + onEach - 1) / onEach);
        page.UpdatePage(Math.Min(wanted, pages), pages);
        return ObjectUtils.GetRangeList(list, (page.pagenum - 1) * onEach, onEach);
    }
}
