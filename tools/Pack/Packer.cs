using System.Collections.Concurrent;
using System.Diagnostics;
using System.Security.Cryptography;
using Engine.resources;

namespace Pack;

/// <summary>
/// Brings a folder of packed assets up to date. Bundles are made side by side; one is made only when what its steps
/// are made from has changed. An interrupted run leaves whole bundles and is taken up by the next one.
/// </summary>
/// <param name="part">The bundles whose names begin with it; the others are left as they are.</param>
public sealed class Packer(string folder, string part, IReadOnlyList<IPackStep> steps, TextWriter log)
{
    /// <summary>Bundles of the resource list lie here under their name, checksum included.</summary>
    private const string Listed = "ab";

    /// <summary>
    /// By themselves, loops whose steps wait for others begin more and more, and each holds pictures as large as a screen.
    /// A container may have many cores and little memory, so each gets half a gigabyte.
    /// </summary>
    internal static ParallelOptions AsManyAsCores { get; } = new()
    {
        MaxDegreeOfParallelism = (int)Math.Clamp(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 29, 1, Environment.ProcessorCount),
    };

    private readonly string notes = Path.Combine(folder, ".packed");

    /// <returns>False: a step failed. Everything else is up to date.</returns>
    public bool Run()
    {
        Directory.CreateDirectory(Path.Combine(folder, Listed));
        Directory.CreateDirectory(notes);
        using var turn = WaitForTurn();
        var bundles = steps.Where(step => step.Bundle.StartsWith(part, StringComparison.Ordinal)).GroupBy(step => step.Bundle).ToArray();
        var files = new ConcurrentDictionary<string, string>();
        var faults = new ConcurrentDictionary<string, string>();   // each reason, with one of the bundles that fail for it
        Parallel.ForEach(Partitioner.Create(bundles, EnumerablePartitionerOptions.NoBuffering), AsManyAsCores, bundle =>
        {
            try { files[bundle.Key] = Refresh(bundle.Key, [.. bundle]); }
            catch (Exception fault)
            {
                // A recipe that can't be read says where and why, and may have a vaguer cause; anything else is a fault of the packer.
                var told = fault;
                while (told is not (null or FormatException)) told = told.InnerException;
                faults.TryAdd(told?.Message ?? fault.ToString(), bundle.Key);
            }
        });
        // The build shows only lines that say that they are errors.
        foreach (var (why, bundle) in faults)
            foreach (var line in why.Split('\n')) log.WriteLine($"{bundle}: error : {line}");
        if (!faults.IsEmpty) return false;
        if (part != "") return true;
        ResourceList.Write(Path.Combine(folder, Listed), bundles.Select(bundle => files[bundle.Key]).Where(IsListed));
        RemoveOthers([.. files.Values]);
        return true;
    }

    /// <summary>Several programs of one build ask for the assets at the same time; the first one packs, the others find all done.</summary>
    private FileStream WaitForTurn()
    {
        while (true)
        {
            try { return new FileStream(Path.Combine(notes, "turn"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None); }
            catch (IOException) { Thread.Sleep(100); }
        }
    }

    /// <returns>The bundle's file.</returns>
    private string Refresh(string bundle, IPackStep[] steps)
    {
        var clock = Stopwatch.StartNew();
        var note = PackNote.Read(Path.Combine(notes, bundle.Replace('/', '.')));
        var inputs = new Fingerprint();
        foreach (var step in steps)
        {
            inputs.AddStep(step.GetType());
            step.Inputs(inputs);
        }
        var known = note.File.Length > 0 && File.Exists(Path.Combine(folder, note.File));
        if (known && note.Inputs == inputs.ToString()) return note.File;

        var contents = new Fingerprint();
        var foreseen = steps.All(step => step.Foresee(contents)) ? contents.ToString() : "";
        if (!known || foreseen == "" || foreseen != note.Contents)
        {
            note = note with { File = Make(bundle, steps, known ? Path.Combine(folder, note.File) : null) };
            log.WriteLine($"{bundle} packed in {clock.Elapsed.TotalSeconds:0.0} s, {new FileInfo(Path.Combine(folder, note.File)).Length / 1e6:0.0} MB");
        }
        (note with { Inputs = inputs.ToString(), Contents = foreseen }).Write();
        return note.File;
    }

    private string Make(string bundle, IPackStep[] steps, string? before)
    {
        var unfinished = Path.Combine(notes, bundle.Replace('/', '.') + ".new");
        using (var writer = new BundleWriter(unfinished, before is not null && Bundle.IsArchive(before) ? before : null))
            foreach (var step in steps) step.Pack(writer);
        var name = bundle;
        if (IsListed(bundle))
            using (var stream = File.OpenRead(unfinished)) name += ResourceList.ChecksumMark + Convert.ToHexStringLower(MD5.HashData(stream));
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(folder, name))!);
        File.Move(unfinished, Path.Combine(folder, name), overwrite: true);
        return name;
    }

    private static bool IsListed(string bundle) => bundle.StartsWith(Listed + "/", StringComparison.Ordinal);

    private void RemoveOthers(HashSet<string> wanted)
    {
        foreach (var file in Directory.EnumerateFiles(folder, "*", SearchOption.AllDirectories))
        {
            var name = Path.GetRelativePath(folder, file).Replace('\\', '/');
            if (wanted.Contains(name) || name.StartsWith(".packed/", StringComparison.Ordinal) || name == $"{Listed}/{ResourceList.Name}") continue;
            try { File.Delete(file); }
            catch (IOException) { } // a running game still reads it; the next build tries again
        }
    }
}
