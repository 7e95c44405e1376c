using System.IO.Compression;
using Dravenholt.Sound;

namespace Pack.steps;

/// <summary>All sounds, played by the orchestra. A clip is called as the game asks for it, such as "开炮.wav".</summary>
public sealed class SoundStep : IPackStep
{
    public string Bundle => "ab/music";

    public void Inputs(Fingerprint inputs)
    {
        inputs.AddTool("Orchestra");
        inputs.AddFolder(Repository.Assets("sounds"), "*.txt");
    }

    public void Pack(BundleWriter bundle) => Parallel.ForEach(Repertoire.Names, name =>
    {
        var wav = new MemoryStream();
        WavFile.Write(wav, Repertoire.Play(name));
        bundle.Add(name + ".wav", wav.ToArray(), CompressionLevel.NoCompression); // deflating saves next to nothing
    });
}
