using Hidamari.Game.Shops.Promotions;

namespace Hidamari.Game.Restaurant.Screen;

/// <summary>What is on now, once for each start of the program.</summary>
public sealed partial class MainModel
{
    static bool hasPromotion;
    bool isOpenPromotionPopup;

    /// <summary>Who goes where one of them leads does not want to see the others.</summary>
    public async Task OpenPromoteDialog()
    {
        if (hasPromotion || IsTutorial) return;
        hasPromotion = isOpenPromotionPopup = true;
        try
        {
            foreach (var promotion in promotionRepository.GetActivePromotions())
            {
                promotionSaveData.SaveLastDisplayDate(promotion.Id, dateTime.Now);
                if ((await dialogManager.ShowAsync(new PromotionDialog.Input(promotion))).IsTransition) break;
            }
        }
        finally { isOpenPromotionPopup = false; }
    }
}
