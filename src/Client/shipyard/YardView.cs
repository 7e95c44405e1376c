namespace Client.shipyard;

/// <summary>A yard that fills the screen. It gives way when the fleet comes elsewhere, as on a voyage that was begun for its materials.</summary>
public abstract class YardView : FullScreenView
{
    /// <summary>For as long as the view is up.</summary>
    protected Listening listening { get; } = new();

    protected override void OnActive()
    {
        base.OnActive();
        listening.To(Proxies.player, _ => Close(), PlayerEvent.ZONE_CHANGE);
    }

    protected override void Disabled()
    {
        base.Disabled();
        listening.Stop();
    }
}
