namespace Client.caribbean;

/// <summary>For windows that show the region's snapshot, and can be asked for without it: by a card in the depot, or a task's guide.</summary>
public static class RegionOnly
{
    public static void Open(Action show)
    {
        if (Proxies.player.InCarib() && Proxies.carib.data is not null) show();
        else Errors.ShowGameError(Status.NotHere);
    }
}
