using System.Numerics;

namespace Hidamari.Game.Field.Map;

/// <summary>What a piece of the floor is not meant for.</summary>
public enum MainAreaProperty { DisableNightAction = -1, None = 0, DisallowWideAction = 1 }

/// <summary>A rectangle of cells, which is a parallelogram in the world. Its edges do not belong to it.</summary>
public sealed class MapMeshArea
{
    readonly Vector2 corner, first, second;
    readonly float height;

    /// <param name="cells">Near corner and size along both sides of the floor.</param>
    public MapMeshArea(IReadOnlyList<int> cells, int level = 0, MainAreaProperty property = default)
    {
        corner = new((cells[0] - cells[1]) * GridController.SIZE_X, (cells[0] + cells[1]) * GridController.SIZE_Y);
        first = new Vector2(GridController.SIZE_X, GridController.SIZE_Y) * cells[2];
        second = new Vector2(-GridController.SIZE_X, GridController.SIZE_Y) * cells[3];
        (height, AreaProperty) = (-level, property);
    }

    public MainAreaProperty AreaProperty { get; }
    public float Area => Cross(first, second);

    public Vector3 GetRandomPosition() => new(corner + first * Random.Shared.NextSingle() + second * Random.Shared.NextSingle(), height);

    public bool Contains(Vector2 point)
    {
        var from = point - corner;
        float along = Cross(from, second), across = Cross(first, from), all = Area;
        return along > 0 && along < all && across > 0 && across < all;
    }

    static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}

/// <summary>The pieces of one area: where figures may be, and from where the camera looks at it.</summary>
public sealed class CompositeMapMeshArea(IReadOnlyList<MapMeshArea> pieces, IReadOnlyList<MapMeshArea> territory)
{
    static readonly MainAreaProperty[] usuallyExcluded = [MainAreaProperty.DisableNightAction];

    /// <param name="excluded">By default those where no cat spends its night.</param>
    public List<MapMeshArea> GetValidMeshAreaList(IReadOnlyCollection<MainAreaProperty>? excluded = null) =>
        [.. pieces.Where(piece => !(excluded ?? usuallyExcluded).Contains(piece.AreaProperty))];

    /// <summary>Anywhere on the valid pieces with equal chance; the origin when there is none.</summary>
    public Vector3 GetRandomPosition(IReadOnlyCollection<MainAreaProperty>? excluded = null)
    {
        var valid = GetValidMeshAreaList(excluded);
        var left = valid.Sum(piece => piece.Area) * Random.Shared.NextSingle();
        foreach (var piece in valid)
            if ((left -= piece.Area) <= 0) return piece.GetRandomPosition();
        return valid.Count == 0 ? default : valid[^1].GetRandomPosition();
    }

    public bool Contains(Vector2 position) => Contains(pieces, position);
    public bool ContainsTerritory(Vector2 cameraPosition) => Contains(territory, cameraPosition);

    static bool Contains(IReadOnlyList<MapMeshArea> pieces, Vector2 point)
    {
        for (var i = 0; i < pieces.Count; i++)
            if (pieces[i].Contains(point)) return true;
        return false;
    }
}
