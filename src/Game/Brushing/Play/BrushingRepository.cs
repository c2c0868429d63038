/*
 * Supplies the rules and the liked places for a brushing, and reports its end to the server. The
 * settings and areas come from local factories and are read before the game; the finish request is
 * sent after it, and its answer is turned into a BrushingResultData for the result screen.
 */
using Hidamari.Client.Core.GameSettings;
using Hidamari.Client.Domain.Brushing;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Brushing.Play;

public sealed class BrushingRepository(
    IRequestRunnerManager requestRunnerManager, BrushingFactory brushingFactory, ItemFactory itemFactory, GameSettingFactory gameSettingFactory)
{
    /// <summary>
    /// The values are passed by position, so their order has to match the constructor of
    /// BrushingSetting.
    /// </summary>
    public BrushingSetting GetBrushingSetting() => new(
        Setting(BrushingConstant.BRUSHING_TIME), Setting(BrushingConstant.BRUSHING_TARGET_POINT), Setting(BrushingConstant.BRUSHING_POINT_TAP),
        Setting(BrushingConstant.BRUSHING_POINT_DRAG), Setting(BrushingConstant.BRUSHING_LIKE_EFFECT_GOOD), Setting(BrushingConstant.BRUSHING_LIKE_EFFECT_NORMAL),
        Setting(BrushingConstant.BRUSHING_LIKE_EFFECT_BAD), Setting(BrushingConstant.BRUSHING_BRUSH_EFFECT));

    float Setting(string key) => gameSettingFactory.GetFloat(key, 0);

    /// <summary>Places that can be reached in the posture. Each game shuffles what the cat likes among them, so that there is something to find out.</summary>
    public LikeArea[] GetLikeAreas(BrushingPose posture, int playableCharacterId)
    {
        var possible = brushingFactory.GetPossibleAreaList(posture);
        // Filters before shuffling, so only likes of reachable places are dealt out, and none is
        // lost to a place that the posture hides.
        LikeArea[] areas = [.. brushingFactory.GetDefaultLikeAreaList(playableCharacterId).Where(area => possible.Contains(area.Area))];
        BrushingLike[] likes = [.. areas.Select(area => area.Like)];
        // Shuffles a separate array of likes while the places keep their order. Places A, B, C
        // with Good, Normal, Bad may become Bad, Good, Normal: how often each like occurs stays
        // the same, only its place changes.
        Random.Shared.Shuffle(likes);
        return [.. areas.Zip(likes, (area, like) => new LikeArea(area.Area, like))];
    }

    /// <summary>Uses up the right to the brushing and tells what it did to the friendship.</summary>
    public async Task<BrushingResultData> RequestBrushingFinishAsync(BrushingScene.Input brushing, int acquiredFriendshipPoint)
    {
        // The ticket is sent only when it pays for the brushing, else null. The posture goes out
        // as the number of its type, not as the PostureId of the input.
        var answer = await requestRunnerManager.PostAsync<BrushingFinishRequest, BrushingFinishResponse>(Endpoints.BrushingFinish, new(
            NameOf(brushing.ConsumeType), acquiredFriendshipPoint, brushing.PlayableCharacterId, brushing.ConsumeType == ConsumeType.Ticket ? brushing.TicketId : null,
            brushing.BrushId, (int)brushingFactory.GetPostureType(brushing.PostureId)));
        // Required points are at least 1, so they can serve as a divisor. If the answer has no
        // next requirement, the former one stands in: 0 after 300 gives 300, and 0 after 0 gives
        // 1.
        return new()
        {
            BeforeLv = answer.BeforeFriendshipLv, AfterLv = answer.AfterFriendshipLv, MaxLv = gameSettingFactory.GetInt(GameSettingConstant.FRIENDSHIP_LEVEL_MAX, 0),
            BeforePoint = answer.BeforeFriendshipPoint, AfterPoint = answer.AfterFriendshipPoint,
            RequiredPoint = Math.Max(1, answer.BeforeRequiredPoint),
            NextRequiredPoint = Math.Max(1, answer.AfterRequiredPoint > 0 ? answer.AfterRequiredPoint : answer.BeforeRequiredPoint),
            RewardItem = ItemOf(answer.BeforeRewardItemId, answer.BeforeRewardCount), NextRewardItem = ItemOf(answer.AfterRewardItemId, answer.AfterRewardCount),
        };
    }

    /// <summary>
    /// Id 0 means that there is no reward; the null is what BrushingModel checks before it loads a
    /// picture.
    /// </summary>
    IItem? ItemOf(int itemId, int count) => itemId == 0 ? null : itemFactory.CreateItemData(itemId, count);

    /// <summary>
    /// Spelled out instead of taken from the enum, so renaming a member does not change what is
    /// sent.
    /// </summary>
    static string NameOf(ConsumeType right) => right switch
    {
        ConsumeType.Daily => "daily", ConsumeType.Ticket => "ticket", ConsumeType.Ad => "ad", ConsumeType.Subscription => "subscription", _ => "",
    };
}
