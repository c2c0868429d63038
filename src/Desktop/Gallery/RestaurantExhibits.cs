/*
 * Shows the restaurant's main screen at chosen moments, each with a fresh player on a server of
 * its own. The base class opens the scene, takes the scene's container, waits a second and calls
 * Begin. An exhibit overrides Begin to start an animation, open a dialog or set a value, using
 * services resolved from that container; one that only needs time to pass leaves it empty and
 * differs by name and seconds. Begin is synchronous, so what it starts runs on after the build has
 * ended.
 */
using Hidamari.Client.Domain.Banners;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen;
using Hidamari.Game.Restaurant.Screen.AwayReport;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Masters;
using R3;

namespace Hidamari.Desktop.Gallery;

/// <summary>The restaurant's screen at some moment of its day.</summary>
abstract class RestaurantExhibit(string name, double seconds) : IExhibit
{
    public string Name => name;
    public double Seconds => seconds;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        // This is the scene's own container, not the one that all screens share: Begin resolves
        // the parts of the restaurant from it.
        var services = host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container;
        await Wait.Seconds(1);
        Begin(services);
    }

    /// <summary>
    /// Called once, a second after the scene has opened.
    /// </summary>
    protected virtual void Begin(ILifetimeScope services) { }

    /// <summary>
    /// The dialog's result is dropped and its task not awaited, since nobody closes it here.
    /// </summary>
    protected static void Show<TOutput>(ILifetimeScope services, IDialogInput<TOutput> input) => services.Resolve<IDialogManager>().ShowAsync(input).Forget();
}

/// <summary>Guests have come, and the till has rung.</summary>
sealed class RestaurantScreenExhibit() : RestaurantExhibit("restaurant", 90);

/// <summary>The card of a diner that has grown: its star holds two digits.</summary>
sealed class GrownRestaurantExhibit() : RestaurantExhibit("restaurant-grown", 1)
{
    /// <summary>
    /// Only the indicator's model is told; the player's data is left as it is.
    /// </summary>
    protected override void Begin(ILifetimeScope services) => services.Resolve<IndicatorModel>().SetStoreLevel(20);
}

/// <summary>The report was closed, and the cats have the house to themselves.</summary>
sealed class RestaurantAtNightExhibit() : RestaurantExhibit("restaurant-night", 560);

sealed class NightfallExhibit() : RestaurantExhibit("turn-change", 3.5)
{
    /// <summary>
    /// The animator is played directly, with the scheduler's current cycle, so the exhibit need not
    /// wait for evening.
    /// </summary>
    protected override void Begin(ILifetimeScope services) =>
        services.Resolve<TurnChangeAnimator>().PlayNight(new(services.Resolve<DayNightScheduler>().CurrentTimeCycleData, IsBlur: true, IsLoopWait: true));
}

sealed class MorningExhibit() : RestaurantExhibit("turn-change-morning", 5)
{
    /// <summary>
    /// The same input as at nightfall; only the method called makes it morning.
    /// </summary>
    protected override void Begin(ILifetimeScope services) =>
        services.Resolve<TurnChangeAnimator>().PlayMorning(new(services.Resolve<DayNightScheduler>().CurrentTimeCycleData, IsBlur: true, IsLoopWait: true));
}

sealed class StoreLevelUpExhibit() : RestaurantExhibit("store-level-up", 4)
{
    protected override void Begin(ILifetimeScope services)
    {
        // The first row of the reward table serves as a sample, so that the item exists in the
        // loaded data. Its id and count are repacked as a reward item, the form the factory takes.
        var gem = services.Resolve<MasterContainer>().Loaded.StoreRewardMasterTable.All.First;
        services.Resolve<IndicatorAnimator>().Play(
            new(13, DisableBlur: false, services.Resolve<ItemFactory>().CreateItemDataByRewardItems([new() { ItemId = gem.ItemId, Count = gem.ItemCount }]), []));
    }
}

sealed class SalesReportExhibit() : RestaurantExhibit("sales-report", 3)
{
    protected override void Begin(ILifetimeScope services)
    {
        // The counts fall by three from dish to dish: 24, 21, 18, 15, 12, 9. With fewer than six
        // menus the list is just shorter.
        var sold = services.Resolve<MainMenuFactory>().GetAllMainMenuData().Take(6).Select((menu, i) => new SalesReportDialog.Order(menu, 24 - 3 * i)).ToList();
        // The sums agree: 11,340 plus 86 times 13, which is 1,118, gives 12,458. Change them
        // together.
        Show(services, new SalesReportDialog.Input(52, sold, 11_340, 86, 13, 12_458, 30));
    }
}

/// <summary>Of the very first evening: three bowls of one soup.</summary>
sealed class FirstReportExhibit() : RestaurantExhibit("first-report", 3)
{
    /// <summary>
    /// The count of 3 stands both in the input and in its only order, and 900 returns as the total
    /// because nothing is added to it.
    /// </summary>
    protected override void Begin(ILifetimeScope services) =>
        Show(services, new SalesReportDialog.Input(3, [new(services.Resolve<MainMenuFactory>().GetAllMainMenuData().First(), 3)], 900, 0, 0, 900, 30) { Hours = SceneText.MainTutorial.Evening });
}

sealed class AwayReportExhibit() : RestaurantExhibit("away-report", 10)
{
    /// <summary>
    /// The dialog takes a reactive value, so a plain number has to be wrapped; it stays at 8,640
    /// here.
    /// </summary>
    protected override void Begin(ILifetimeScope services) =>
        Show(services, new LeavingReportDialog.Input(new ReactiveProperty<decimal>(8_640), 30));
}

/// <summary>The pots have just been raised.</summary>
sealed class FacilityExhibit() : RestaurantExhibit("facility", .8)
{
    protected override void Begin(ILifetimeScope services)
    {
        // The click has to come first: it opens the popup that the next line reads without a check
        // for null. No pointer data is passed.
        services.Resolve<FacilityLevelManager>().FacilityButtonParent.GetBelow<FacilityButton>()!.Button.OnPointerClick(null!);
        services.Resolve<FacilityLevelManager>().OpenedPopup!.Model.OnHoldLevelUpButton();
    }
}

sealed class PromotionExhibit() : RestaurantExhibit("promotion", 1)
{
    /// <summary>
    /// Any promotion would do, so the first of the table is taken and built by its id.
    /// </summary>
    protected override void Begin(ILifetimeScope services) =>
        Show(services, new PromotionDialog.Input(services.Resolve<PromotionFactory>().CreatePromotion(services.Resolve<MasterContainer>().Loaded.PromotionMasterTable.All.First.Id)));
}
