namespace Client.ui;

/// <summary>Short ways to the parts of a layout.</summary>
public static class Reach
{
    extension(SceneObject node)
    {
        /// <summary>A missing child is a fault in the layout.</summary>
        public SceneObject At(string path) => node.Find(path) ?? throw new ArgumentOutOfRangeException(path + " 没找到");

        public void Write(string path, object? value)
        {
            var label = node.At(path).Get<Text>() ?? throw new InvalidOperationException($"\"{path}\" in {node.Path} is no label.");
            label.Value = value as string ?? Txt.Format("{0}", value);
        }

        public XButton OnTap(string path, Action tapped) => new(node.At(path), null, tapped);

        /// <summary>An icon whose picture fills the frame that the layout gives it.</summary>
        public Icon IconAt(string path)
        {
            var frame = node.At(path);
            var size = (int)(frame.Rect!.Width * .89f);
            return new Icon(frame, size, size);
        }
    }

    extension(Icon icon)
    {
        /// <summary>Null empties it; a slot then shows its plus sign.</summary>
        public void Fill(object? record)
        {
            icon.ShowNone();
            icon.ShowData(record);
            icon.Find("plus")?.Active = record is null;
        }
    }
}
