using System.Numerics;

namespace Hidamari.Engine.Graphics;

/// <summary>What effects may know of a thing in the world. The interface and other layers have none.</summary>
public readonly record struct PlaceMark
{
    /// <summary>Pixels; faster things count as fast as this.</summary>
    public const int FastestMove = 127;

    /// <param name="distance">From 0, nearest to the player, to 1; none for the ground, each point of which is as far as it is high on the picture.</param>
    /// <param name="move">Pixels since the last frame.</param>
    public PlaceMark(float? distance, Vector2 move)
    {
        var x = (uint)(Math.Clamp(move.X, -FastestMove, FastestMove) + 128.5f);
        var y = (uint)(Math.Clamp(move.Y, -FastestMove, FastestMove) + 128.5f);
        var far = distance is { } known ? (uint)(Math.Clamp(known, 0, 1) * 254 + 1.5f) : 0;
        Bits = far | x << 8 | y << 16;
    }

    /// <summary>A byte for each number; 0 is no mark.</summary>
    internal uint Bits { get; }
}
