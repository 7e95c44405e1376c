using System.Numerics;
using Client.state.events;

namespace Client.world;

/// <summary>Where the fleet is and wants to go. Routes come with the sea map, in a later round.</summary>
public sealed class MapProxy : Model
{
    /// <summary>A guided voyage ends in the market.</summary>
    public bool autoOpenExchange;

    /// <summary>The fleet's cell of the map.</summary>
    public Vector2 currPos { get; private set; }

    public void SetCurrPos(float x, float y)
    {
        currPos = new Vector2(x, y);
        DispatchEvent(new MapEvent(MapEvent.POS_CHANGE));
    }

    /// <summary>How far the player sees on open water, from 0 to 1.</summary>
    public void UpdateHorizon(float value) => DispatchEvent(new MapEvent(MapEvent.UPDATE_HORIZON) { f = value });
}
