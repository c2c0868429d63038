using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Field.Map;

/// <summary>A part of the house with its number in the master data.</summary>
public sealed record MainMapArea(int AreaId, CompositeMapMeshArea MapMeshArea, MainMapAreaData MainMapAreaData);

/// <param name="IsSharedSpace">Every cat may go there.</param>
public sealed record MainMapAreaData(int AreaId, bool IsSharedSpace);

/// <summary>All areas of the floor.</summary>
public sealed class MainMapAreaAllocator(FloorPlan plan, MainAreaFactory mainAreaFactory)
{
    readonly List<MainMapArea> areas = [.. plan.Areas.Select(area => new MainMapArea(area.Id,
        new([.. area.Pieces.Select(piece => new MapMeshArea(piece.Cells, piece.Level, (MainAreaProperty)piece.Property))],
            [.. area.Territory.Select(cells => new MapMeshArea(cells))]),
        mainAreaFactory.GetMainMapArea(area.Id)))];

    public IReadOnlyList<MainMapArea> GetAllMainMapArea() => areas;
    public MainMapArea? GetMainMapArea(int areaId) => areas.Find(area => area.AreaId == areaId);
}
