/*
 * Rewrites a compiled assembly in place with Mono.Cecil so that a hook object can answer in place
 * of a method. Write reads the program and its symbols into memory, goes through the marked
 * classes and saves the module under the same path. For each class it first adds the missing
 * overrides, built by CallOf, and only then walks the methods, so that these overrides get a slot
 * and a test too. SlotOf finds or makes the field, and Prepend puts the test before the first
 * instruction.
 */
using Mono.Cecil;
using Mono.Cecil.Cil;

namespace Patches;

/// <summary>
/// Gives each method of a class marked [Patchable], and each virtual one that it inherits, a static field "Class.Method", and begins it with:
/// <code>if (slot != null &amp;&amp; slot.Run(this, [arguments], typeof(result)) is var result &amp;&amp; result != Hook.AsBuilt) return result;</code>
/// The test stands in the method itself, so it also holds wherever a compiler has inlined that method.
/// </summary>
internal static class Slots
{
    /// <returns>The methods whose arguments no script could take.</returns>
    public static List<string> Write(string assembly, IEnumerable<string> references)
    {
        var symbols = Path.ChangeExtension(assembly, ".pdb");
        using var resolver = new DefaultAssemblyResolver();
        foreach (var folder in references.Select(Path.GetDirectoryName).Distinct()) resolver.AddSearchDirectory(folder);
        // Both files are read whole into memory, so no open handle stands in the way when they are
        // deleted and written again below.
        using var module = ModuleDefinition.ReadModule(new MemoryStream(File.ReadAllBytes(assembly)),
            new ReaderParameters { AssemblyResolver = resolver, ReadSymbols = true, SymbolStream = new MemoryStream(File.ReadAllBytes(symbols)) });

        var hook = module.Types.Single(static type => type.FullName == "Client.boot.patch.Hook");
        var unserved = new List<string>();
        // GetTypes also yields nested classes, which module.Types leaves out.
        foreach (var type in module.GetTypes().Where(static type => type.CustomAttributes.Any(static mark => mark.AttributeType.Name == "PatchableAttribute")))
        {
            foreach (var method in Inherited(type).ToList()) type.Methods.Add(CallOf(method));
            // Abstract methods have no body to begin, and a name with '<' belongs to what the
            // compiler made, such as a lambda. Property accessors do take part.
            foreach (var method in type.Methods.Where(static method => method is { HasBody: true, IsConstructor: false } && !method.Name.StartsWith('<')))
                if (method.Parameters.Select(static it => it.ParameterType).Append(method.ReturnType).All(CanBeBoxed)) Prepend(method, SlotOf(method, hook), hook);
                else unserved.Add($"{type.Name}.{method.Name}");
        }

        // The build's outputs are hard links to these two: writing into them would change the programs built before.
        File.Delete(assembly);
        File.Delete(symbols);
        module.Write(assembly, new WriterParameters { WriteSymbols = true, SymbolWriterProvider = new PortablePdbWriterProvider() });
        return unserved;
    }

    /// <summary>What the class could still override, of the program's own classes.</summary>
    private static IEnumerable<MethodDefinition> Inherited(TypeDefinition type)
    {
        var methods = new List<MethodDefinition>();
        // The cast gives null for a base class from another assembly, which is only a reference
        // here, and the walk ends there. The nearest class comes first in the list.
        for (var above = type.BaseType as TypeDefinition; above is not null; above = above.BaseType as TypeDefinition) methods.AddRange(above.Methods);
        // DistinctBy keeps the nearest version of a method, and only then are the sealed ones
        // dropped. In the other order, an override sealed in the parent would be skipped and the
        // grandparent's open version taken, which the class may not override.
        return methods.Where(static it => it.IsVirtual).DistinctBy(Signature).ExceptBy(type.Methods.Select(Signature), Signature)
            .Where(static it => it is { IsFinal: false, HasGenericParameters: false });
    }

    /// <summary>
    /// The return type takes no part: a method gives, for example,
    /// "Sail(System.Int32,System.String)".
    /// </summary>
    private static string Signature(MethodDefinition method) => $"{method.Name}({string.Join(',', method.Parameters.Select(static it => it.ParameterType.FullName))})";

    /// <summary>An override that only calls what it overrides.</summary>
    private static MethodDefinition CallOf(MethodDefinition inherited)
    {
        // Without NewSlot the runtime takes the method as an override of the inherited one instead
        // of a new method that hides it. Abstract goes because this one has a body.
        var it = new MethodDefinition(inherited.Name, inherited.Attributes & ~(MethodAttributes.NewSlot | MethodAttributes.Abstract), inherited.ReturnType);
        foreach (var argument in inherited.Parameters) it.Parameters.Add(new ParameterDefinition(argument.Name, argument.Attributes, argument.ParameterType));
        var il = it.Body.GetILProcessor();
        il.Emit(OpCodes.Ldarg_0);
        foreach (var argument in it.Parameters) il.Emit(OpCodes.Ldarg, argument);
        // Call, not Callvirt: a virtual call would land in this override again and never end.
        il.Emit(OpCodes.Call, inherited);
        il.Emit(OpCodes.Ret);
        return it;
    }

    /// <summary>
    /// Arguments travel in an object[] and the result comes back as object, so the return type must
    /// pass as well. A required modifier stands, for example, on the return type of an init
    /// accessor, which therefore ends up among the unserved.
    /// </summary>
    private static bool CanBeBoxed(TypeReference type) => type is { IsByReference: false, IsPointer: false, IsRequiredModifier: false, Name: not ("Span`1" or "ReadOnlySpan`1") };

    /// <summary>Overloads share one.</summary>
    private static FieldDefinition SlotOf(MethodDefinition method, TypeDefinition hook)
    {
        var fields = method.DeclaringType.Fields;
        var name = $"{method.DeclaringType.Name}.{method.Name}";
        // The first overload adds the field and later ones find it, so Sail(int) and Sail(string)
        // of a class Ship share "Ship.Sail". C# allows no dot in a field's name, so no field from
        // the source can clash.
        if (fields.All(field => field.Name != name)) fields.Add(new FieldDefinition(name, FieldAttributes.Private | FieldAttributes.Static, hook));
        return fields.Single(field => field.Name == name);
    }

    private static void Prepend(MethodDefinition method, FieldDefinition slot, TypeDefinition hook)
    {
        var il = method.Body.GetILProcessor();
        // The old first instruction stays the target of jumps within the body, so a loop back to
        // it doesn't ask the hook again.
        var asBuilt = method.Body.Instructions[0];
        // After the comparison one copy of the result is still on the stack. It must go before the
        // old body begins, which expects an empty stack. The branch for an empty slot jumps past
        // this, having left nothing there.
        var declined = il.Create(OpCodes.Pop);
        // Box does nothing to a reference, so the same five instructions store an argument of
        // either kind, and two arguments make a head of 24 instructions. Ldtoken hands Run a
        // RuntimeTypeHandle, not a Type. Beq compares references, so only the very object in
        // AsBuilt means "go on". Unbox_Any casts a reference and unpacks a value.
        Instruction[] head =
        [
            il.Create(OpCodes.Ldsfld, slot), il.Create(OpCodes.Brfalse, asBuilt),
            il.Create(OpCodes.Ldsfld, slot), il.Create(method.IsStatic ? OpCodes.Ldnull : OpCodes.Ldarg_0),
            il.Create(OpCodes.Ldc_I4, method.Parameters.Count), il.Create(OpCodes.Newarr, method.Module.TypeSystem.Object),
            .. method.Parameters.SelectMany(argument => (Instruction[])
            [
                il.Create(OpCodes.Dup), il.Create(OpCodes.Ldc_I4, argument.Index), il.Create(OpCodes.Ldarg, argument),
                il.Create(OpCodes.Box, argument.ParameterType), il.Create(OpCodes.Stelem_Ref),
            ]),
            il.Create(OpCodes.Ldtoken, method.ReturnType), il.Create(OpCodes.Callvirt, hook.Methods.Single(static it => it.Name == "Run")),
            il.Create(OpCodes.Dup), il.Create(OpCodes.Ldsfld, hook.Fields.Single(static it => it.Name == "AsBuilt")), il.Create(OpCodes.Beq, declined),
            method.ReturnType.MetadataType == MetadataType.Void ? il.Create(OpCodes.Pop) : il.Create(OpCodes.Unbox_Any, method.ReturnType), il.Create(OpCodes.Ret),
            declined,
        ];
        // Each step goes directly before the old first instruction and so after the step inserted
        // last, which keeps the order of the list.
        foreach (var step in head) il.InsertBefore(asBuilt, step);
    }
}
