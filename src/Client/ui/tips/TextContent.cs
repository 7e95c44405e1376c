using protobufdata;

namespace Client.ui.tips;

/// <summary>A few words, without a picture.</summary>
public sealed class TextContent(SceneObject node) : BaseContent(node)
{
    private readonly Text? txt = node.Get<Text>();

    public override bool Shows(object? record) => record is not (Param.Goods or Param.Kungfu or down.UpdateItem);

    public override void ShowContent(object? record)
    {
        if (txt is not null) txt.Value = record?.ToString() ?? "";
    }
}
