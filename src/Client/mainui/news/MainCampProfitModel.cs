namespace Client.mainui.news;

/// <summary>Hears who has just added to a camp's profit.</summary>
public sealed class MainCampProfitModel(Action<down.CampProfitToast> profitToast) : Model
{
    public void OnActive() => conn.AddEventListener(CMD.CampProfitToast, ResultCampProfitToast);
    public void Disabled() => conn.RemoveEventListener(CMD.CampProfitToast, ResultCampProfitToast);

    private void ResultCampProfitToast(Event e) => profitToast((down.CampProfitToast)((RecvEvent)e).param);
}
