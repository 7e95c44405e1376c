using System.Runtime.CompilerServices;
using Engine.device;
using Engine.layouts;

// Checks the layouts of the client: Layouts FOLDER_OF_STYLES FOLDER_OF_LAYOUTS. The build calls it when one of them has changed.
RuntimeHelpers.RunModuleConstructor(typeof(Client.framework.Core).Module.ModuleHandle);   // brings the behaviours that layouts may name
Device.Current.AssetFolder = args[0];
string[] built = ["bin", "obj"];
var files = Directory.EnumerateFiles(args[1], "*.xml", SearchOption.AllDirectories)
    .Where(file => !Path.GetRelativePath(args[1], file).Split(Path.DirectorySeparatorChar).Intersect(built).Any());

var faults = Layouts.Check(files);
foreach (var fault in faults) Console.WriteLine(fault.Message);
return faults.Count == 0 ? 0 : 1;
