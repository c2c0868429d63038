/*
 * Hall work written as sequences of awaited walks, movements and pauses. The base class starts
 * WorkAsync on entry and reports completion when it returns, while Left breaks off the waits if
 * another state takes over. Both serving states split their movement in two, so that the table
 * gets the bowl between the halves.
 */
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures.States;

/// <summary>Fetches a finished bowl and brings it to a table; a tray goes with side dishes.</summary>
public sealed class MainCharacterServeState(MainAreaDishUp dishUp, MainAreaTable table) : MainCharacterWorkState(MainCharacterState.Serving)
{
    const double PickingUp = .15, Serving = 1.4;

    protected override async Task WorkAsync()
    {
        await WalkAsync(dishUp.ClerkDishUp);
        await Wait.Seconds(PickingUp, Left);
        dishUp.RemoveTanvel(TanvelType.Tanvel);
        var hasSideDish = table.MainMenuList.Any(menu => menu.IsSide);
        // Must precede the walk, since SetWalkAnimation picks its movement by what is carried at
        // that moment.
        Body.Rig.Carry(hasSideDish ? BetweenSpriteType.Tray : BetweenSpriteType.Tanvel);
        await WalkAsync(table.ClerkPosition);

        // Started before the movements and awaited after them, so serving lasts at least 1.4
        // seconds, and longer if the movements do.
        var over = Wait.Seconds(Serving, Left);
        // The counter is asked first: a counter table with a side dish gets serve3, although the
        // tray is carried.
        var movement = table.TableData.IsCounter ? "serve3" : hasSideDish ? "serve2" : "serve1";
        await PlayAtAsync(table.TableData.IsCounter ? null : table.FurnitureArea?.FurnitureModelBase, MainMapSpeedController.DefaultSpeed, movement + "_1");
        // HeldAt is read while the bowl is still in the paws; PutDown then hides it there.
        table.OnServed(Body.View.HeldAt);
        Body.Rig.PutDown();
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, movement + "_2");
        await over;
    }
}

/// <summary>Brings a bowl to the only table of the stall, with a few words.</summary>
public sealed class MainCharacterSimpleServeState(MainAreaTable table, CueSoundData? voice, ISoundPlayer sounds) : MainCharacterWorkState(MainCharacterState.Serving)
{
    const double Serving = 1.4;

    protected override async Task WorkAsync()
    {
        Body.Rig.Carry(BetweenSpriteType.Tanvel);
        await WalkAsync(table.ClerkPosition);
        // The same lower limit as at other tables: short movements are filled up to 1.4 seconds,
        // and long ones are not cut.
        var over = Wait.Seconds(Serving, Left);
        if (voice != null) sounds.Play(voice);
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "tutorial_serve_1");
        table.OnServed(Body.View.HeldAt);
        Body.Rig.PutDown();
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "tutorial_serve_2");
        await over;
    }
}

/// <summary>Listens to what a table wants.</summary>
public sealed class MainCharacterReceiveOrderState(Mark place) : MainCharacterWorkState(MainCharacterState.ReceiveOrder)
{
    const double Listening = 1.5;

    protected override async Task WorkAsync()
    {
        await WalkAsync(place);
        // WalkAsync leaves the walk looping on arrival, so without this the cat would step on the
        // spot while it listens.
        Body.Rig.SetIdleAnimation();
        await Wait.Seconds(Listening, Left);
    }
}

/// <summary>Takes the money.</summary>
public sealed class MainCharacterBillingState() : MainCharacterWorkState(MainCharacterState.Billing)
{
    /// <summary>
    /// There is no walk here, so the cat must already stand at the till, where PaymentForClerk
    /// sends it.
    /// </summary>
    protected override Task WorkAsync() => PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "bill");
}
