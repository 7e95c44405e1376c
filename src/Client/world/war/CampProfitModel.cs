namespace Client.world.war;

/// <summary>Asks about the trade war, and keeps the pages of past days, which no longer change.</summary>
public sealed class CampProfitModel : Model
{
    public Action<down.CampProfitChampion>? championDone;
    public Action? championRefused;
    public Action<down.CampProfitWatch>? watchDone;

    private readonly Dictionary<(int Camp, int Page, int Day), down.CampProfitWatch> dict = [];

    /// <summary>Pages are kept by "days ago", which means another day after midnight.</summary>
    public void Dispose() => dict.Clear();

    public void CampProfitChampion() => conn.Ask(new up.CampProfitChampion(), championDone, championRefused);

    public void CampProfitWatch(int campid, int page, int day)
    {
        if (dict.TryGetValue((campid, page, day), out var known)) watchDone?.Invoke(known);
        else conn.Ask<down.CampProfitWatch>(new up.CampProfitWatch { campid = campid, pagenum = page, day = day }, ResultCampProfitWatch);
    }

    private void ResultCampProfitWatch(down.CampProfitWatch page)
    {
        if (page.day != 0) dict[(page.campid, page.pagenum, page.day)] = page;
        watchDone?.Invoke(page);
    }
}
