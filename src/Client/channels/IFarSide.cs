namespace Client.channels;

/// <summary>What stands behind the bridge: the classes that drive the channels' kits. It answers through <see cref="Bridge.Answer"/>.</summary>
public interface IFarSide
{
    void SetStatic(string className, string field, string value);

    /// <returns>Null: the method has no result.</returns>
    object? Call(BridgeCall call);
}

public enum Callee { Class, Instance, Activity }

/// <param name="ClassName">"" for the activity.</param>
public sealed record BridgeCall(Callee On, string ClassName, string Method, params object?[] Values);
