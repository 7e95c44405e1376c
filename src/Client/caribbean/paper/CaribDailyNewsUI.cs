namespace Client.caribbean.paper;

/// <summary>The front page. Each look shows the next headline.</summary>
public sealed class CaribDailyNewsUI(SceneObject node) : UIItem(node)
{
    private int idx;

    public void Show(List<down.Fsa> text)
    {
        idx = idx + 1 < text.Count ? idx + 1 : 0;
        var (title, body, picture) = new Article(text[idx]).GetNotice();
        Write("titleTxt", title);
        Write("introTxt", body);
        if (picture is null) return;
        var img = GetChild<Image>("img/img")!;
        img.Picture = picture;
        img.Object.Active = true;
    }
}

/// <summary>The player's own last fights in the region.</summary>
public sealed class CaribDailyReportUI(SceneObject node) : UIItem(node)
{
    public void Show(down.YuanyangDailyReport answer)
    {
        Write("roll/view/content/txt", string.Concat(answer.text.Select(static doc => Proxies.notice.GetFsa(doc) + "\n")));
        Find("none")!.Active = answer.text.Count == 0;
    }
}
