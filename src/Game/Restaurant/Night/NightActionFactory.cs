using Hidamari.Masters;
using Hidamari.Masters.Codes;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>What cats can do at night, and what each of them likes to do after what.</summary>
public sealed class NightActionFactory(MasterContainer masterContainer)
{
    /// <summary>Stands in the data for no movement.</summary>
    const string NoAnimation = "null";

    MemoryDatabase Masters => masterContainer.Loaded;

    public NightActionData GetNightActionData(int actionId) => CreateNightActionData(
        Masters.NightActionMasterTable.FindById(actionId) ?? throw new KeyNotFoundException($"master_night_actionのレコードが見つかりません。ID：{actionId}"));

    static NightActionData CreateNightActionData(NightActionMaster row) => new(
        row.Id, (WalkingStyle)row.WalkingStyle, (NightActionStyle)row.ActionStyle, (MoveStyle)row.MoveStyle, (PhysicalState)row.PhysicalState,
        (NightActionAnimationStyle)row.AnimationStyle, (NightActionRoomType)row.ActionRoomType, row.MinSeconds,
        row.AnimationName == NoAnimation ? "" : row.AnimationName ?? "", row.AnimationName2 ?? "", row.VoiceName ?? "");

    /// <summary>
    /// What may come next, with its weight. Tastes follow from the action before the last one; only when a cat did the same twice, the others'
    /// tastes count too, each a little more.
    /// </summary>
    public List<(int ActionId, int Weight)> GetNextActions(int characterId, int previousActionId, int currentActionId)
    {
        var isRepeated = previousActionId == currentActionId;
        var rates = Masters.NightActionRateMasterTable.All
            .Where(rate => rate.TargetActionId == previousActionId && (isRepeated || rate.CharacterId == characterId)).ToList();
        var extra = isRepeated && rates.Count > 0 ? rates[0].CurrentActionWeight : 0;
        return [.. rates.Select(rate => (rate.NextActionId, Weight: rate.NextActionWeight + extra)).Where(next => next.Weight > 0)];
    }

    public IEnumerable<string> GetActionVoiceList() =>
        Masters.NightActionMasterTable.All.Select(row => row.VoiceName).Where(name => !string.IsNullOrEmpty(name)).Distinct()!;
}
