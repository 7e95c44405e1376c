using Patches;

switch (args)
{
    case ["keys", var secret]:
        Console.WriteLine($"\"patchKey\": \"{Seal.MakeKeys(secret)}\"");
        return 0;
    case ["sign", var secret, var script, var patch]:
        File.WriteAllBytes(patch, Seal.Sign(secret, File.ReadAllBytes(script)));
        return 0;
    case ["slots", var assembly, var references]:
        foreach (var method in Slots.Write(assembly, File.ReadAllLines(references))) Console.WriteLine($"{method} can't be patched");
        return 0;
    default:
        Console.Error.WriteLine("""
            keys SECRET                     makes a pair of keys: writes the secret one, and prints the setting with the public one
            sign SECRET SCRIPT fix.bytes    makes a patch of a Lua script
            slots ASSEMBLY REFERENCES       used by the client's build
            """);
        return 1;
}
