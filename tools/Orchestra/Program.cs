using Dravenholt.Sound;

if (args is [])
{
    Console.Error.WriteLine("sound OUTDIR [NAME…]       writes the sounds\nsound proofread [SCORE…]   lists clashing notes");
    return 1;
}

if (args[0] == "proofread")
{
    foreach (var name in args.Length > 1 ? args[1..] : Repertoire.Scores)
        Proofreader.Read(name, Repertoire.Score(name), Console.Out);
    return 0;
}

// Each tune waits for its notes; the notes need threads of their own meanwhile.
ThreadPool.SetMinThreads(Environment.ProcessorCount * 4, 1);

Directory.CreateDirectory(args[0]);
var names = args.Length > 1 ? args[1..] : [.. Repertoire.Names];
var rows = await Task.WhenAll(names.Select(name => Task.Run(() =>
{
    var stage = Repertoire.Play(name);
    using (var file = new BufferedStream(File.Create(Path.Combine(args[0], name + ".wav")))) WavFile.Write(file, stage);
    return Measure.Row(name, stage);
})));
Console.WriteLine("| file | seconds | peak dBFS | RMS dBFS |\n|---|---:|---:|---:|");
foreach (var row in rows)
    Console.WriteLine(row);
return 0;
