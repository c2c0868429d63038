/*
 * Builds what the cooking game needs from the master data: the setting, the stage with its phases,
 * the medal for a score, the costumes and the decorations. The stage comes first, since it is
 * given the costume and decoration group ids that GetCostumeList and GetChangeDecorationList ask
 * for. Phases, costumes and changed decorations are sorted by row id, so those ids settle their
 * order.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.MiniGames.Cooking;

public sealed class CookingFactory(MasterContainer masterContainer, GameSettingFactory gameSettingFactory, AppDateTime dateTime, DecorationFactory decorationFactory)
{
    MemoryDatabase Masters => masterContainer.Loaded;

    public Setting CreateSetting() => new(gameSettingFactory.GetInt(GameSettingConstant.MINI_GAME_COOKING_MAX_SCORE, 0));

    /// <summary>
    /// A mini game without a stage row throws, while a phase set without rows gives a stage with no
    /// phases.
    /// </summary>
    public Stage CreateStage(int miniGameId)
    {
        var row = Masters.MiniGameCookingStageMasterTable.FindByMiniGameId(miniGameId).Found(miniGameId);
        return new(
            [.. Masters.MiniGameCookingPhaseSetMasterTable.FindByPhaseSetId(row.PhaseSetId).OrderBy(phase => phase.Id).Select(phase => new Phase(
                (PhaseType)phase.PhaseType, phase.MinSpeed, phase.MaxSpeed, phase.TimingTolerance, phase.MinScore, phase.MaxScore))],
            row.CostumeGroupId, row.DecorationGroupId);
    }

    /// <summary>
    /// The highest medal whose score is reached, by the number of its type. With type 1 at 100
    /// points and type 2 at 200, a score of 150 gives 1 and 200 gives 2. When none is reached,
    /// DefaultIfEmpty supplies the type numbered 0, as Max would throw on an empty sequence.
    /// </summary>
    public MedalType GetMedalTypeByScore(int miniGameId, int score) => Masters.MiniGameMedalMasterTable.FindByMiniGameId(miniGameId)
        .Where(medal => medal.Score <= score).Select(medal => (MedalType)medal.MedalType).DefaultIfEmpty().Max();

    /// <summary>
    /// The costume's own row is read to learn which character it belongs to. One missing costume
    /// fails the whole list, since CreateEach is not used here.
    /// </summary>
    public List<CookingCostume> GetCostumeList(int costumeGroupId) => [.. Masters.CookingCostumeMasterTable.FindByGroupId(costumeGroupId).OrderBy(row => row.Id)
        .Select(row => new CookingCostume(
            row.Id, row.GroupId, row.CostumeId, Masters.CostumeMasterTable.FindById(row.CostumeId).Found(row.CostumeId).PlayableCharacterId))];

    /// <summary>What stands in the restaurant only while the game is played.</summary>
    public List<Decoration> GetChangeDecorationList(int decorationGroupId) => [.. Masters.CookingChangeDecorationMasterTable.FindByGroupId(decorationGroupId)
        .OrderBy(row => row.Id).Select(row => decorationFactory.GetDecorationDataFromDecorationId(row.DecorationId, dateTime.Now))];

    /// <summary>A place without a furnishing of its own is left out.</summary>
    public List<DefaultDecoration> GetDefaultDecorationList() => [.. Masters.CookingDefaultDecorationMasterTable.All
        .Select(row => Masters.DefaultDecorationMasterTable.FindByPlaceId(row.PlaceId).MinBy(furnishing => furnishing.Id)).OfType<DefaultDecorationMaster>()
        .Select(decorationFactory.GetDefaultDecorationData)];
}
