/*
 * Drives the kitchen frame by frame: the chef cooks a waiting batch or goes to rest, the washer is
 * kept washing, and then the whole staff is updated. Batches come from the hall through the order
 * notifier and go back to it as topping requests. Prepare must run first for the pots to steam.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Overlays;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>Has the chef cook what the hall orders, and keeps all staff moving.</summary>
public sealed class KitchenMainAreaManager(
    FloorPlan plan, RestaurantStaff staff, ServicePlaces places, MainAreaHallNotifier hallNotifier, MainAreaOrderNotifier orderNotifier, MainMapSpeedController speed, KitchenSounds sounds)
{
    readonly SceneObject steam = new("Steam");
    readonly List<ParticleRenderer> pots = [];
    /// <summary>
    /// The chef's animation in the frame before, so that the burst of steam comes once, when the
    /// lifting begins, and not in every frame of it.
    /// </summary>
    string chefDoes = "";

    /// <summary>Once the field has its furniture.</summary>
    public void Prepare(SceneObject area)
    {
        const float Size = 1.5f;
        foreach (var pot in plan.Service?.Pots ?? []) pots.Add(Steam.Over(steam, pot.Place, Size));
        foreach (var pot in pots) pot.Order = int.MaxValue;
        steam.Place(area);
    }

    /// <summary>The strainer comes out of the hot water.</summary>
    void SteamWithTheChef(MainChefCharacter chef)
    {
        const string Lifts = "yugiri2";
        var before = chefDoes;
        chefDoes = chef.Body.View.CurrentMainRig.GetAnimationName();
        if (chefDoes == Lifts && before != Lifts && pots.Count > 0) Steam.Burst(pots[^1]);
    }

    /// <summary>Every frame of the day.</summary>
    public void UpdateArea()
    {
        if (staff.Chef != null) SteamWithTheChef(staff.Chef);
        if (staff.Chef is { IsBusy: false } chef)
        {
            if (orderNotifier.HasOrder) Cook(chef);
            else if (chef.State is not (MainCharacterState.Wait or MainCharacterState.Move)) Rest(chef);
        }
        if (staff.Washer is { State: not MainCharacterState.Wash } washer) washer.Wash(places.WashFurniture.FurnitureModelBase, useMask: Random.Shared.Next(2) == 0);
        // Comes last, so that work given out above is already under way in this frame.
        foreach (var character in staff.All) character.OnUpdate();
    }

    /// <summary>
    /// Negative seconds wait without end; only a new batch calls the chef away.
    /// </summary>
    void Rest(MainChefCharacter chef) => chef.Move(places.ChefWait).Then(() => chef.Wait(-1));

    void Cook(MainChefCharacter chef)
    {
        var tables = orderNotifier.DequeueOrder();
        // The queue is empty again after the dequeue, so this flag alone keeps the hall from
        // sending another batch while the chef cooks.
        hallNotifier.IsKitchenBusy = true;
        chef.CookTanvel(places.Chef, places.DishUp, speed, sounds, () =>
        {
            hallNotifier.AddToppingRequest(tables);
            hallNotifier.IsKitchenBusy = false;
        });
    }

    /// <summary>
    /// Orders and requests are dropped before the staff changes over. Reset also lowers
    /// IsKitchenBusy, as a batch that was cut short would otherwise hold up the next one.
    /// </summary>
    public void OnTimeCycleChange(TimeCycle timeCycle)
    {
        steam.Active = timeCycle == TimeCycle.Day;
        orderNotifier.Clear();
        hallNotifier.Reset();
        staff.OnTimeCycleChange(timeCycle);
    }
}
