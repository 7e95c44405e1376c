namespace Pack;

/// <summary>Fills a bundle, or its share of one. Give it a line in Steps.cs, and the build does the rest.</summary>
public interface IPackStep
{
    /// <summary>
    /// The file that it goes to, below the packed assets. "ab/NAME" is a bundle of the resource list, which the client can
    /// also fetch from an operator; everything else comes with the program.
    /// </summary>
    string Bundle { get; }

    /// <summary>What it is made from: files, tables, the tool that makes it. While these stay the same, the step is not run.</summary>
    void Inputs(Fingerprint inputs);

    /// <summary>
    /// What will come out, for steps that can tell that in less time than making it takes; then a new tool makes anew only what it changes.
    /// </summary>
    /// <returns>False: this step can't tell.</returns>
    bool Foresee(Fingerprint contents) => false;

    void Pack(BundleWriter bundle);
}
