/*
 * Runs the hall frame by frame: it passes table orders on to the kitchen, hands at most one other
 * request to a cat, and then gives idle cats something to do. The notifiers link it to
 * KitchenMainAreaManager, which cooks the batches queued here and answers with a topping request.
 * Finished toppings come back into the same list as serving requests.
 */
using Hidamari.Client.Core.Values;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;
using static Hidamari.Game.Field.MainAreaConstant;
using static Hidamari.Game.Restaurant.Service.Hall.MainAreaHallRequestContent;

namespace Hidamari.Game.Restaurant.Service.Hall;

/// <summary>Hands work to whoever of the hall is free, and gives the others something to do.</summary>
public sealed class HallMainAreaManager(
    RestaurantStaff staff, ServicePlaces places, MainAreaHallNotifier hallNotifier, MainAreaOrderNotifier orderNotifier, MainMapSpeedController speed, KitchenSounds sounds,
    IMainSceneRepository repository)
{
    /// <summary>While a new day is being planned.</summary>
    public bool SkipUpdate { get; set; }

    /// <summary>Every frame of the day.</summary>
    public void UpdateArea()
    {
        if (SkipUpdate) return;
        ReceiveOrder();
        // A request for which nobody is free stays and is passed over, so a later one for another
        // cat may overtake it. The loop ends at the first success, since RemoveAt shifts the rest.
        for (var i = 0; i < hallNotifier.OrderList.Count; i++)
        {
            if (!DoOrder(hallNotifier.OrderList[i])) continue;
            hallNotifier.RemoveAt(i);
            break;
        }
        StayIdle();
    }

    void ReceiveOrder()
    {
        // The next batch waits until the chef has taken and finished the last one. HasOrder counts
        // requests of any type, so the batch can still be empty. A capacity of 2.25 allows three
        // tables when the draw is .2, and two when it is .6.
        if (!hallNotifier.HasOrder || orderNotifier.HasOrder || hallNotifier.IsKitchenBusy) return;
        var batch = hallNotifier.TakeOrders(repository.GetMaxCookingCapacity(), Random.Shared.NextSingle());
        if (batch.Count > 0) orderNotifier.AddOrderRequest(batch);
    }

    /// <summary>False when nobody is free for it. Orders go through the kitchen.</summary>
    bool DoOrder(MainAreaHallRequestContent request)
    {
        switch (request.Type)
        {
            // Counts as done even when there is no cashier, so a payment does not stay in the
            // list.
            case RequestType.Payment:
                staff.Cashier?.Billing();
                return true;
            case RequestType.Topping when staff.Topping is { IsBusy: false } topping:
                AddTopping(topping, request.TableList);
                return true;
            case RequestType.ServeNormal when staff.Clerk is { IsBusy: false } clerk:
                clerk.ServeTanvel(request.MainTable, places.DishUp);
                return true;
            case RequestType.ServeCounter when staff.Topping is { IsBusy: false } topping:
                topping.ServeTanvel(request.MainTable, places.DishUp);
                return true;
            default:
                return false;
        }
    }

    /// <summary>
    /// The batch is topped as one and splits into a request per table only when that is done.
    /// </summary>
    void AddTopping(MainChefCharacter topping, IReadOnlyList<MainAreaTable> tables) => topping.AddTopping(places.DishUp, tables.Count, speed, () =>
    {
        foreach (var table in tables)
        {
            if (table.TableData.IsCounter) hallNotifier.AddServeCounterRequest(table);
            else hallNotifier.AddServeNormalRequest(table);
        }
    });

    /// <summary>
    /// The states left out are those of the idle work itself, which would otherwise begin anew
    /// every frame. A strolling clerk can still be given a request, since DoOrder asks only for
    /// IsBusy.
    /// </summary>
    void StayIdle()
    {
        if (staff.Clerk is { IsBusy: false, State: not (MainCharacterState.Move or MainCharacterState.WaitServing) } clerk) Stroll(clerk);
        if (staff.Topping is { IsBusy: false, State: not (MainCharacterState.Move or MainCharacterState.Cut) } topping) Prepare(topping);
        if (staff.Cashier is { IsBusy: false, State: not MainCharacterState.Payment } cashier) cashier.PaymentForClerk(places.Cashier.ClerkCashier);
        if (staff.NoodleMaker is { IsBusy: false } noodleMaker) noodleMaker.MakeNoodle(places.NoodleMachine);
    }

    /// <summary>It looks over the tables while it waits, so that the player sees its face.</summary>
    void Stroll(MainClerkCharacter clerk) => clerk.Move(places.ClerkWaitArea.GetRandomPosition(), AppRandom.NextBool() ? Direction.SW : Direction.SE)
        .Then(() => clerk.Wait(repository.GetWaitMotionDuration(), MainCharacterState.WaitServing).Then(clerk.None));

    void Prepare(MainChefCharacter topping) =>
        topping.Move(places.ToppingWait).Then(() => topping.PrepareTanvel(places.PrepareFurniture.FurnitureModelBase, speed, sounds));

    /// <summary>
    /// The requests themselves are reset by KitchenMainAreaManager.
    /// </summary>
    public void OnTimeCycleChange() => places.DishUp.Clear();
}
