using System.Diagnostics;
using Pack;

if (args is not [var folder, .. { Length: <= 1 } part])
{
    Console.Error.WriteLine("Pack FOLDER [PART]    draws, plays and packs what has changed into the folder, or only into that one in it");
    return 2;
}

// Tunes wait for their notes, pages for their pictures: both need threads beside those that wait.
ThreadPool.SetMinThreads(Environment.ProcessorCount * 4, 1);

// Whoever builds goes on working meanwhile.
Process.GetCurrentProcess().PriorityClass = ProcessPriorityClass.BelowNormal;

var clock = Stopwatch.StartNew();
var whole = new Packer(folder, part.FirstOrDefault(""), Steps.All(), Console.Out).Run();
Console.WriteLine($"Assets {(whole ? "are up to date" : "are not complete")}: {clock.Elapsed.TotalSeconds:0.0} s, {Process.GetCurrentProcess().TotalProcessorTime.TotalSeconds:0} s of processor time");
return whole ? 0 : 1;
