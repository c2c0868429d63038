using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>Has the chef cook what the hall orders, and keeps all staff moving.</summary>
public sealed class KitchenMainAreaManager(
    RestaurantStaff staff, ServicePlaces places, MainAreaHallNotifier hallNotifier, MainAreaOrderNotifier orderNotifier, MainMapSpeedController speed, KitchenSounds sounds)
{
    /// <summary>Every frame of the day.</summary>
    public void UpdateArea()
    {
        if (staff.Chef is { IsBusy: false } chef)
        {
            if (orderNotifier.HasOrder) Cook(chef);
            else if (chef.State is not (MainCharacterState.Wait or MainCharacterState.Move)) Rest(chef);
        }
        if (staff.Washer is { State: not MainCharacterState.Wash } washer) washer.Wash(places.WashFurniture.FurnitureModelBase, useMask: Random.Shared.Next(2) == 0);
        foreach (var character in staff.All) character.OnUpdate();
    }

    void Rest(MainChefCharacter chef) => chef.Move(places.ChefWait).Then(() => chef.Wait(-1));

    void Cook(MainChefCharacter chef)
    {
        var tables = orderNotifier.DequeueOrder();
        hallNotifier.IsKitchenBusy = true;
        chef.CookTanvel(places.Chef, places.DishUp, speed, sounds, () =>
        {
            hallNotifier.AddToppingRequest(tables);
            hallNotifier.IsKitchenBusy = false;
        });
    }

    public void OnTimeCycleChange(TimeCycle timeCycle)
    {
        orderNotifier.Clear();
        hallNotifier.Reset();
        staff.OnTimeCycleChange(timeCycle);
    }
}
