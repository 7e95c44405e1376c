namespace Client.contests.boss;

/// <summary>A pager that goes round, with a page for each boss or each handful of prizes.</summary>
internal sealed class Carousel
{
    private readonly PageUI page;
    private readonly Action<int> show;

    /// <param name="show">Gets the page, counted from 0.</param>
    public Carousel(SceneObject node, Action<int> show)
    {
        this.show = show;
        page = new PageUI(node, () => Step(-1), () => Step(1)) { useloop = true };
    }

    public void Open(int index, int count)
    {
        page.UpdatePage(Math.Min(index + 1, count), count);
        show(page.pagenum - 1);
    }

    private void Step(int by) => Open((page.pagenum - 1 + by + page.pagecount) % page.pagecount, page.pagecount);
}
