namespace Client.ui.tips;

/// <summary>What a tooltip says of one kind of record.</summary>
public abstract class BaseContent(TipsContentType type, SceneObject node) : UIItem(node)
{
    public TipsContentType type { get; } = type;
    public string nameStr { get; protected set; } = "";

    /// <summary>"": there is no picture.</summary>
    public string resid { get; protected set; } = "";
    public int quality { get; protected set; }

    public abstract void ShowContent(object? record);
}

public enum TipsContentType { itemAndGoods = 0, kungfu = 1, text = 2 }
