/*
 * Turns rows of the master tables into Furniture records by joining each row with its place, its
 * size and the places it includes. The lookups by id and by decoration both end in
 * GetFurnitureData.
 */
namespace Hidamari.Game.Field.Furnitures;

public sealed class FurnitureFactory(MasterContainer masterContainer)
{
    /// <summary>
    /// Asked anew on each use, so the factory keeps no tables of its own.
    /// </summary>
    MemoryDatabase Masters => masterContainer.Loaded;

    public Furniture GetFurnitureDataFromFurnitureId(int id) => GetFurnitureData(Masters.FurnitureMasterTable.FindById(id) ?? throw Missing("master_furniture", id));

    /// <summary>
    /// The array is filled at once, so a single piece without a place or size row makes the whole
    /// call throw.
    /// </summary>
    public Furniture[] GetFurnitureDataFromDecorationId(int decorationId) =>
        [.. Masters.FurnitureMasterTable.FindByDecorationId(decorationId).Select(GetFurnitureData)];

    public Furniture GetFurnitureData(FurnitureMaster row)
    {
        // Place and size are required. The type below is cast unchecked; FurnitureCreator rejects
        // undefined values.
        var place = Masters.FurniturePlaceMasterTable.FindById(row.PlaceId) ?? throw Missing("master_furniture_place", row.PlaceId);
        var size = Masters.FurnitureSizeMasterTable.FindById(row.SizeId) ?? throw Missing("master_furniture_size", row.SizeId);
        return new()
        {
            Id = row.Id, FurnitureType = (FurnitureType)row.FurnitureType, IsAnimation = row.IsAnimation, ResourceId = row.ResourceId,
            PlaceId = place.Id, Position = new(place.PositionX, place.PositionY, place.PositionZ), Size = new(size.SizeX, size.SizeY, size.SizeZ),
            IsTutorialChangeVisible = Masters.TutorialChangeVisibleFurnitureMasterTable.All.Any(change => change.FurniturePlaceId == place.Id),
            IncludeFurniturePlaceIds =
                [.. Masters.IncludeFurnitureMasterTable.FindByParentFurniturePlaceId(place.Id).Select(include => include.ChildFurniturePlaceId)],
        };
    }

    /// <summary>Places of pieces that are hidden until somebody shows them.</summary>
    public int[] GetVisibleFurnitureList(int fieldId) => [.. Masters.VisibleFurnitureMasterTable.FindByFieldId(fieldId).Select(row => row.FurniturePlaceId)];

    /// <summary>
    /// The message names the table and the id that was not found.
    /// </summary>
    static KeyNotFoundException Missing(string table, int id) => new($"{table}のレコードが見つかりません。ID：{id}");
}
