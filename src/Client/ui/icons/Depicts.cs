namespace Client.ui.icons;

/// <summary>Gives a layout's picture one of those that tables name, such as "item_map". Their bundles are only opened on demand.</summary>
public sealed class Depicts : Behaviour
{
    public string Resid { get; set; } = "";

    protected override void OnAwake() => Object.GetOrAdd<Image>().Picture = Proxies.res.GetRes(Resid);
}
