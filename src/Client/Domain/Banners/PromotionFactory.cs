/*
 * Picks the promotions that may come up now and builds them from their master rows. A row must be
 * within its period, suit the restaurant's level and have waited out its interval since the last
 * display date in the local save data. That date is only read here; showing a promotion has to
 * record it elsewhere.
 */
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Shops;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Banners;

public sealed class PromotionFactory(MasterContainer masterContainer, UserData userData, PromotionLocalSaveData promotionLocalSaveData)
{
    /// <summary>
    /// The interval counts full days from the last display time: with 3 days and a last display on
    /// Monday at 10:00, it is due from Thursday at 10:00. Higher priority comes first, and among
    /// equals the one that ends sooner.
    /// </summary>
    public List<Promotion> GetActivePromotions(DateTime now) => [.. masterContainer.Loaded.PromotionMasterTable.All
        .Where(row => Period.Read(row.StartAt, row.EndAt).Contains(now) && row.InitiationStoreLevel <= userData.StoreLevel.CurrentValue
            && promotionLocalSaveData.GetLastDisplayDate(row.Id).AddDays(row.IntervalDayCount) <= now)
        .CreateEach(row => CreatePromotion(row.Id)).OrderByDescending(promotion => promotion.Priority).ThenBy(promotion => promotion.EndAt)];

    /// <summary>
    /// Checks neither period, level nor interval, so a promotion can be built by id even when it is
    /// not due.
    /// </summary>
    public Promotion CreatePromotion(int promotionId)
    {
        var row = masterContainer.Loaded.PromotionMasterTable.FindById(promotionId).Found(promotionId);
        var (type, period) = ((PromotionTransitionType)row.TransitionType, Period.Read(row.StartAt, row.EndAt));
        return new()
        {
            Id = row.Id,
            ImageName = AssetPath.Promotion.GetPromotionDialogImagePath(row.ImageName),
            PromotionTransitionType = type,
            TransitionParam = row.TransitionParam,
            TransitionButtonLabel = GetTransitionButtonLabel(type),
            IntervalDayCount = row.IntervalDayCount,
            InitiationStoreLevel = row.InitiationStoreLevel,
            Priority = row.Priority,
            StartAt = period.StartAt,
            EndAt = period.EndAt,
        };
    }

    /// <summary>
    /// A type not listed gets an empty label instead of an exception.
    /// </summary>
    public string GetTransitionButtonLabel(PromotionTransitionType transitionType) => transitionType switch
    {
        PromotionTransitionType.Shop => SceneText.Common.TransitionShop.ToText(),
        PromotionTransitionType.Event => SceneText.Common.TransitionEvent.ToText(),
        PromotionTransitionType.Deco => SceneText.Common.TransitionDeco.ToText(),
        PromotionTransitionType.Gacha => SceneText.Common.TransitionGacha.ToText(),
        PromotionTransitionType.Mission => SceneText.Common.TransitionMission.ToText(),
        PromotionTransitionType.MiniGame => SceneText.Common.TransitionMinigame.ToText(),
        _ => "",
    };
}
