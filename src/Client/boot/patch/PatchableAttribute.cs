namespace Client.boot;

/// <summary>The operator's patch script may replace the methods of this class. The build gives each a slot: tools/Patches.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class PatchableAttribute : Attribute;
