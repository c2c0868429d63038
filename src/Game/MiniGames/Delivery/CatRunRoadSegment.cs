using System.Numerics;
using Hidamari.Client.Ui.Tiles;
using Hidamari.Engine.Rendering;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>A piece of road. Pieces follow each other without a seam when each start lies on the end before it.</summary>
public sealed class CatRunRoadSegment : Component
{
    public required TileMap[] TileMaps { get; set; }

    /// <summary>From one cell of the tile maps to the next across both axes; the road runs along that diagonal.</summary>
    public required Vector2 CellSize { get; init; }
    public (int X, int Y) StartCellPosition { get; init; }

    /// <summary>In cells of the road, which are half as long as those of the tile maps.</summary>
    public int Length { get; init; } = 3;

    Vector2 LocalStart => (new Vector2(StartCellPosition.X, StartCellPosition.Y) + new Vector2(.5f)) * CellSize - CellSize * .25f;

    public Vector2 StartPoint => InWorld(LocalStart);
    public Vector2 EndPoint => InWorld(LocalStart + CellSize * .5f * Length);

    Vector2 InWorld(Vector2 local) => Vector2.Transform(local, Transform.Flat);

    /// <param name="distance">In cells of the road.</param>
    public Vector2 CalculatePointByDistance(float distance) => Vector2.Lerp(StartPoint, EndPoint, Math.Clamp(distance / Length, 0, 1));

    public void AlignStartPointTo(Vector2 point) => Transform.Position += new Vector3(point - StartPoint, 0);

    /// <summary>Holds all that is seen of it.</summary>
    public Rect CalculateBounds() => Rect.Around(TileMaps.Select(map => map.Bounds));

    public void ReplaceTiles(SpriteAtlasTileReplacer replacer)
    {
        foreach (var map in TileMaps) replacer.ReplaceTiles(map);
    }
}
