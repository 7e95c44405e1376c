namespace Pack;

/// <summary>What the packer remembers of a bundle: where it is, and what it was made from.</summary>
public sealed record PackNote(string Path, string File, string Inputs, string Contents)
{
    public static PackNote Read(string path) =>
        System.IO.File.Exists(path) && System.IO.File.ReadAllLines(path) is [var file, var inputs, var contents, ..] ? new(path, file, inputs, contents) : new(path, "", "", "");

    public void Write() => System.IO.File.WriteAllLines(Path, [File, Inputs, Contents]);
}
