/*
 * Turns the master rows of night actions and of their rates into the records that the cats' night
 * works with. Each call reads the loaded tables anew and builds fresh records, because nothing is
 * kept here. The rates picked for one cat are meant for NightActionRate.GetNextActions, which
 * filters them again and weighs them.
 */
namespace Hidamari.Game.Restaurant.Night;

/// <summary>What cats can do at night, and what each of them likes to do after what.</summary>
public sealed class NightActionFactory(MasterContainer masterContainer)
{
    /// <summary>Stands in the data for no movement.</summary>
    const string NoAnimation = "null";

    MemoryDatabase Masters => masterContainer.Loaded;

    /// <summary>
    /// The text "null" and a real null both become "", so AnimateAsync, which tests only for length
    /// 0, returns at once instead of looking for a movement. The enum casts check nothing: a number
    /// without a name passes through.
    /// </summary>
    public NightActionData CreateNightActionData(NightActionMaster row) => new(
        row.Id, (WalkingStyle)row.WalkingStyle, row.RequiredNumber, (NightActionStyle)row.ActionStyle, (MoveStyle)row.MoveStyle, (PhysicalState)row.PhysicalState,
        (NightActionAnimationStyle)row.AnimationStyle, (NightActionRoomType)row.ActionRoomType, row.MinSeconds,
        row.AnimationName == NoAnimation ? "" : row.AnimationName ?? "", row.AnimationName2 ?? "", row.VoiceName ?? "");

    public NightActionRate CreateNightActionRate(NightActionRateMaster row) =>
        new(row.Id, row.CharacterId, row.TargetActionId, row.NextActionId, row.NextActionWeight, row.CurrentActionWeight);

    /// <summary>
    /// An id without a row throws, so callers need no null check.
    /// </summary>
    public NightActionData GetNightActionData(int actionId) => CreateNightActionData(
        Masters.NightActionMasterTable.FindById(actionId) ?? throw new KeyNotFoundException($"master_night_actionのレコードが見つかりません。ID：{actionId}"));

    public List<NightActionData> GetAllNightActionData() => [.. Masters.NightActionMasterTable.All.Select(CreateNightActionData)];
    public List<NightActionRate> GetAllNightActionRate() => [.. Masters.NightActionRateMasterTable.All.Select(CreateNightActionRate)];

    /// <summary>The cat's own tastes after the previous action, and everybody's after the current one.</summary>
    public List<NightActionRate> GetRelatedNightActionRate(int characterId, int previousActionId, int currentActionId) => GetAllNightActionRate().FindAll(
        rate => rate.CharacterId == characterId && rate.TargetActionId == previousActionId || rate.TargetActionId == currentActionId);

    /// <summary>
    /// Evaluated only when enumerated; each voice comes once, however many actions share it.
    /// </summary>
    public IEnumerable<string> GetActionVoiceList() =>
        Masters.NightActionMasterTable.All.Select(row => row.VoiceName).Where(name => !string.IsNullOrEmpty(name)).Distinct()!;
}
