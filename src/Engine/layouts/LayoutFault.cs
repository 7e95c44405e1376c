namespace Engine.layouts;

/// <summary>What is wrong in a layout, where, and what to do about it, in the form that builds and editors understand.</summary>
public sealed class LayoutFault(string file, int line, string problem) : Exception($"{file}({line}): error LAYOUT: {problem}")
{
    public int Line => line;
    public string Problem => problem;
}
