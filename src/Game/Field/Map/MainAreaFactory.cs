using Hidamari.Client.Domain.Users;

namespace Hidamari.Game.Field.Map;

/// <param name="FurniturePlaceId">Where the piece stands that is the wall.</param>
public sealed record MainMapWall(int WallId, int AreaId, int FurniturePlaceId);

/// <summary>Areas, walls and the speed of the kitchen, from the master data.</summary>
public sealed class MainAreaFactory(MasterContainer masterContainer, UserData userData)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public MainMapAreaData CreateMainMapArea(MainMapAreaMaster row) => new(row.Id, row.IsSharedSpace);

    public MainMapAreaData GetMainMapArea(int areaId) => CreateMainMapArea(
        Masters.MainMapAreaMasterTable.FindById(areaId) ?? throw new KeyNotFoundException($"master_main_map_areaのレコードが見つかりません。ID：{areaId}"));

    public List<MainMapAreaData> GetMainMapArea(IEnumerable<int> areaIdList) => [.. areaIdList.Select(GetMainMapArea)];

    public List<MainMapAreaData> GetSharedSpaceAreaDataList() => [.. Masters.MainMapAreaMasterTable.All.Where(row => row.IsSharedSpace).Select(CreateMainMapArea)];

    public MainMapWall CreateMainMapWall(MainMapWallMaster row) => new(row.Id, row.AreaId, row.FurniturePlaceId);

    public List<MainMapWall> GetAllMainMapWall() => [.. Masters.MainMapWallMasterTable.All.Select(CreateMainMapWall)];

    /// <summary>How fast the kitchen works at the level of the restaurant; beyond the last level, the highest speed.</summary>
    public float GetCurrentStoreSpeed()
    {
        var levels = Masters.StoreMasterTable.All;
        return levels.FirstOrDefault(row => row.Level == userData.StoreLevel.CurrentValue)?.CookingSpeed ?? levels.Max(row => row.CookingSpeed);
    }
}
