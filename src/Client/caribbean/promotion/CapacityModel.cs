namespace Client.caribbean.promotion;

public sealed class CapacityModel : Model
{
    /// <summary>The large picture of a captain. The player's own has no template.</summary>
    public static string BodyOf(down.CaptainInfo captain) =>
        CaptainData.GetCommando(captain.id)?.bodyresid is { Length: > 0 } body ? body : ResidData.GetLead(captain.sex);

    /// <summary>How many more cards a step takes for those who have made it.</summary>
    public static int Surcharge(Param.Upcapacity step) => (Proxies.carib.GetCaptainMaster(step.id)?.num ?? 0) * VariableData.UpcapacityMore();

    public void UpCapacity(int captainid) => conn.Ask<down.UpCapacity>(new up.UpCapacity { captainid = captainid }, static answer =>
    {
        if (answer.updateCaptain is not null) Proxies.captain.UpdateCaptain(answer.updateCaptain);
        if (answer.upCapacityInfo is not null) Proxies.carib.UpdateCaptainMaster(answer.upCapacityInfo);
        Proxies.player.TakeAssets(answer);
        if (answer.updateCaptain is not null) Proxies.ani.ShowUpCapacity(BodyOf(answer.updateCaptain));
    });
}
