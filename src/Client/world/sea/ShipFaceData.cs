using System.Numerics;
using System.Text.Json;

namespace Client.world.sea;

/// <summary>The text "shipdata" of a bundle of ships.</summary>
public sealed class ShipFaceDataWapper
{
    private static readonly JsonSerializerOptions Fields = new() { IncludeFields = true, PropertyNameCaseInsensitive = true };

    public ShipFaceData[] data = [];

    /// <summary>By ship type; of two records for one type the later holds.</summary>
    public static Dictionary<int, ShipFaceData> Read(string? json)
    {
        var byType = new Dictionary<int, ShipFaceData>();
        if (json is null) return byType;
        foreach (var ship in JsonSerializer.Deserialize<ShipFaceDataWapper>(json, Fields)?.data ?? []) byType[ship.shipid] = ship;
        return byType;
    }
}

/// <summary>Where things belong on the picture of a ship type, in world units.</summary>
public sealed class ShipFaceData
{
    public int shipid;

    /// <summary>Together they keep the ships of a column apart.</summary>
    public float width, height;

    public FightData fight = new();

    /// <summary>One for each heading, clockwise from the north.</summary>
    public WaveData[] wave = [];

    /// <summary>Of the name plate at sea, and of what battles show.</summary>
    public Vector3 uiPos, ui1Pos;

    /// <summary>Lays a view's child "wave" where it belongs at this heading.</summary>
    public void PlaceWake(SceneObject waveFace, int direction)
    {
        var at = wave[direction];
        waveFace.Position = at.pos;
        waveFace.Scale = at.scale;
        waveFace.Turn = float.RadiansToDegrees(2 * MathF.Atan2(at.rotation.Z, at.rotation.W));
    }
}

public sealed class WaveData
{
    public Vector3 pos, scale = Vector3.One;
    public Quaternion rotation = Quaternion.Identity;
}

/// <summary>Muzzles, the place of effects, and where a ship is hit.</summary>
public sealed class FightData
{
    public float4[] firePos_Scale = [];
    public float4 eftPos_Scale, sufferPos_Size;
}

public record struct float4(float x, float y, float w, float h);
