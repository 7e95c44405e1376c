namespace Client.world.war;

/// <summary>Asks about the trade war, and keeps the pages of past days, which no longer change.</summary>
public sealed class CampProfitModel : Model
{
    public Action<down.CampProfitChampion>? championDone;
    public Action? championRefused;
    public Action<down.CampProfitWatch>? watchDone;

    private readonly KeptAnswers pastDays = new();

    public void CampProfitChampion() => conn.Ask(new up.CampProfitChampion(), championDone, championRefused);

    public void CampProfitWatch(int campid, int page, int day)
    {
        var question = new up.CampProfitWatch { campid = campid, pagenum = page, day = day };
        if (day == 0) conn.Ask(question, watchDone);
        else pastDays.Ask(question, watchDone);
    }
}
