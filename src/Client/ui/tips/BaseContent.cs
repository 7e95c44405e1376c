using protobufdata;

namespace Client.ui.tips;

/// <summary>What a tooltip says of one kind of record.</summary>
public abstract class BaseContent(SceneObject node) : UIItem(node)
{
    public string nameStr { get; protected set; } = "";

    /// <summary>"": there is no picture.</summary>
    public string resid { get; protected set; } = "";
    public int quality { get; protected set; }

    public abstract void ShowContent(object? record);

    /// <summary>Whether it is the right one for a record.</summary>
    public abstract bool Shows(object? record);

    /// <summary>Whatever is neither goods nor an item nor a skill is a text.</summary>
    public static BaseContent For(object? record, SceneObject parent) => record switch
    {
        Param.Goods or down.UpdateItem => new ItemContent(Layouts.Build("other/tips/contentItem", parent)),
        Param.Kungfu => new KungfuContent(Layouts.Build("other/tips/contentKungfu", parent)),
        _ => new TextContent(Layouts.Build("other/tips/contentText", parent)),
    };

    /// <param name="title">Null: what stands there already.</param>
    protected static void ShowElementTxt(SceneObject? line, string? title, string content)
    {
        if (line is null) return;
        line.Active = true;
        if (title is not null && line.Get<Text>() is { } titleTxt) titleTxt.Value = title;
        if (line.Find("txt")?.Get<Text>() is { } contentTxt) contentTxt.Value = content;
    }
}
