using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Restaurant.Screen.Banners;

namespace Hidamari.Game.Restaurant.Screen.Promotions;

/// <summary>What is on now, told once for each start of the program.</summary>
public sealed class CurrentPromotions(IPromotionRepository repository, PromotionLocalSaveData saveData, IDialogManager dialogManager, AppDateTime dateTime)
{
    static bool wasShown;

    public bool IsOpen { get; private set; }

    /// <summary>Whoever opens the restaurant may ask for them again.</summary>
    public void ShowAgain() => wasShown = false;

    /// <summary>Who goes where one of them leads does not want to see the others.</summary>
    public async Task OpenPromoteDialog()
    {
        if (wasShown) return;
        wasShown = IsOpen = true;
        try
        {
            foreach (var promotion in repository.GetActivePromotions())
            {
                saveData.SaveLastDisplayDate(promotion.Id, dateTime.Now);
                if ((await dialogManager.ShowAsync(new PromotionDialog.Input(promotion))).IsTransition) break;
            }
        }
        finally { IsOpen = false; }
    }
}
