using Tables;
using Tables.texts;

// Says what is wrong with the tables: dotnet run --project tools/Tables [FOLDER]
// Or which texts have no English line yet: dotnet run --project tools/Tables -- english
IReadOnlyList<object> faults = args is ["english"] ? English.Faults() : Packing.Check(args is [var folder] ? folder : Packing.Source).Mistakes;
foreach (var fault in faults) Console.Error.WriteLine(fault);
return faults.Count == 0 ? 0 : 1;
