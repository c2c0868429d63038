using System.Numerics;
using Hidamari.Client.Domain.Users;

namespace Hidamari.Client.Domain.Facilities;

/// <summary>An installation of the restaurant at one level.</summary>
/// <param name="NextUpgradeCost">Coins from this level to the next; the highest level has a cost too, which nobody can pay.</param>
public sealed record Facility(
    int FacilityId, string FacilityName, int LevelLimit, int Level, decimal NextUpgradeCost, int GoodIncreaseCoefficient, Vector3 Position, int ItemId);

public sealed class FacilityFactory(MasterContainer masterContainer, UserData userData)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public Facility CreateFacility(int facilityId, int level, float positionX, float positionY)
    {
        var row = Masters.FacilityMasterTable.FindById(facilityId).Found(facilityId);
        var item = Masters.ItemMasterTable.FindById(row.ItemId).Found(row.ItemId);
        var levelRow = Masters.FacilityLevelMasterTable.FindByFacilityId(facilityId).FirstOrDefault(other => other.Level == level)
            ?? throw new KeyNotFoundException($"Facility {facilityId} has no level {level}.");
        return new(row.Id, item.Name, row.LevelLimit, level, levelRow.NextUpgradeCost, levelRow.GoodIncreaseCoefficient, new(positionX, positionY, 0), item.Id);
    }

    public Facility CreateUserFacility(int facilityId) => userData.TryGetFacility(facilityId, out var record) ? CreateFacility(facilityId, record.Level, 0, 0)
        : throw new ArgumentOutOfRangeException(nameof(facilityId), "ユーザーはこの施設を所持していません");

    /// <summary>The store levels that bring the facilities which the player doesn't have yet, lowest first.</summary>
    public int[] GetLevelsToCome()
    {
        var missing = Masters.FacilityMasterTable.All.Where(row => !userData.TryGetFacility(row.Id, out _)).Select(row => row.ItemId).ToHashSet();
        return [.. Masters.StoreRewardMasterTable.All.Where(row => missing.Contains(row.ItemId)).Select(row => row.Level).Order()];
    }

    public Facility[] CreateUserFacilities() => [.. userData.UserFacilities.CreateEach(record => CreateFacility(record.FacilityId, record.Level, 0, 0))];

    /// <summary>How much of the way to the next level of the restaurant is done, for which the levels of all facilities count together; 1 at the last one.</summary>
    public float GetStoreProgress()
    {
        var (level, levels) = (userData.StoreLevel.CurrentValue, userData.UserFacilities.Sum(facility => facility.Level));
        var from = Math.Max(LevelsFor(level), Masters.InitFacilityMasterTable.All.Sum(row => row.Level));
        var to = LevelsFor(level + 1);
        return to <= from ? 1 : Math.Clamp((levels - from) / (float)(to - from), 0, 1);
    }

    int LevelsFor(int storeLevel) => Masters.StoreUpgradeConditionMasterTable.All.Where(row => row.Level == storeLevel).Sum(row => row.FacilityLevel);

    /// <summary>Where they stand on the floor; the player's levels play no part.</summary>
    public List<Facility> CreateFieldFacilities(int fieldId) =>
        [.. Masters.FieldFacilityMasterTable.FindByFieldId(fieldId).CreateEach(row => CreateFacility(row.FacilityId, 1, row.PositionX, row.PositionY))];
}
