namespace Client.net;

/// <summary>Downloads one bundle of the resource list.</summary>
public sealed class AbLoader : Loader
{
    public readonly AbItem item;

    public AbLoader(AbItem item) : base(most: item.size)
    {
        this.item = item;
        Load(URLData.ResHost + item.res);
    }

    public string res => item.res;
    public float bytesDownloaded => progress * item.size;

    public void Dispose() => Release();
}
