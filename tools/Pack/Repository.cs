namespace Pack;

/// <summary>Finds the project's own files, wherever the packer was built to.</summary>
public static class Repository
{
    public static string Folder { get; } = Find();

    public static string Assets(string name) => Path.Combine(Folder, "assets", name);

    private static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "assets", "art"))) return at.FullName;
        throw new DirectoryNotFoundException($"There is no assets/art in any folder above {AppContext.BaseDirectory}");
    }
}
