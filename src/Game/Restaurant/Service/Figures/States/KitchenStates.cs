/*
 * Kitchen work, from cooking to the finished bowls. The chef's cooking state ends with the bowl in
 * its paws, and the window state puts it on the counter as Noodle; topping takes one such bowl
 * away and adds Tanvel bowls, which the serving state fetches. Movements at the stations follow
 * the kitchen's speed, while those at the counter and the noodle maker's keep the default. Cutting
 * differs from the rest: it loops until another state takes over.
 */
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Restaurant.Service.Kitchen;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures.States;

/// <summary>Soup into the bowl, then the noodles out of the water. Ends with the bowl in the chef's paws.</summary>
public sealed class MainCharacterKitcheningState(ChefPlaces places, MainMapSpeedController speed, KitchenSounds sounds) : MainCharacterWorkState(MainCharacterState.Kitchening)
{
    protected override async Task WorkAsync()
    {
        await WalkAsync(places.Soup);
        // The speed is read anew for each call, so a change during the work takes hold at the next
        // station, not in the middle of a movement.
        await PlayAtAsync(places.SoupFurniture.FurnitureModelBase, speed.Speed, "pour1", "pour2");
        Body.Rig.Carry(BetweenSpriteType.Soup);
        await WalkAsync(places.Drain);
        Body.Rig.PutDown();
        await PlayAtAsync(places.DrainFurniture.FurnitureModelBase, speed.Speed, "yugiri1");
        // The draining movements are split into two calls so that this sound starts exactly
        // between yugiri1 and yugiri2.
        sounds.PlayDrainage(speed.Speed);
        await PlayAtAsync(places.DrainFurniture.FurnitureModelBase, speed.Speed, "yugiri2", "yugiri3");
        // There is no PutDown here on purpose: the window state comes next and walks to the
        // counter still carrying this.
        Body.Rig.Carry(BetweenSpriteType.Noodle);
    }
}

/// <summary>The chef puts what he cooked onto the counter.</summary>
public sealed class MainCharacterWindowState(MainAreaDishUp dishUp) : MainCharacterWorkState(MainCharacterState.Kitchening)
{
    protected override async Task WorkAsync()
    {
        await WalkAsync(dishUp.ClerkDishUp);
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "serve1_1");
        // Added between the halves of the movement, at the point where the paws hold it, and
        // before PutDown hides the carried one.
        dishUp.AddTanvel(TanvelType.Noodle, Body.View.HeldAt);
        Body.Rig.PutDown();
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "serve1_2");
    }
}

/// <summary>One bowl of noodles leaves the counter and a finished one comes back for every table.</summary>
public sealed class MainCharacterToppingState(MainAreaDishUp dishUp, int tables, MainMapSpeedController speed) : MainCharacterWorkState(MainCharacterState.Topping)
{
    const double PuttingDown = 1.4;

    protected override async Task WorkAsync()
    {
        await WalkAsync(dishUp.ClerkDishUp);
        dishUp.RemoveTanvel(TanvelType.Noodle);
        Body.Rig.Carry(BetweenSpriteType.Noodle);
        await WalkAsync(dishUp.ToppingPosition);
        Body.Rig.PutDown();
        await PlayAtAsync(dishUp.DishUpFurniture.FurnitureModelBase, speed.Speed, "topping");
        Body.Rig.Carry(BetweenSpriteType.Tanvel);
        await WalkAsync(dishUp.ClerkDishUp);
        // Runs alongside both halves of putting down, so the cat stays at least 1.4 seconds even
        // if they are shorter.
        var over = Wait.Seconds(PuttingDown, Left);
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "serve1_1");
        // One noodle bowl serves the whole batch: with tables at 3, three bowls are added from the
        // same held point; with 0, none.
        for (var i = 0; i < tables; i++) dishUp.AddTanvel(TanvelType.Tanvel, Body.View.HeldAt);
        Body.Rig.PutDown();
        await PlayAtAsync(null, MainMapSpeedController.DefaultSpeed, "serve1_2");
        await over;
    }
}

/// <summary>Cuts vegetables until another order comes, as fast as the kitchen works.</summary>
public sealed class MainCharacterCutState(FurnitureModelBase? furniture, MainMapSpeedController speed, KitchenSounds sounds) : MainCharacterWorkState(MainCharacterState.Cut)
{
    /// <summary>Seconds until the knife meets the board.</summary>
    const double SoundDelay = 1.8;

    /// <summary>
    /// Null until the work has begun, hence the null check in OnExit.
    /// </summary>
    IDisposable? following;

    /// <summary>
    /// Never returns normally, so this state does not report completion; it ends when a wait on
    /// Left is cancelled. It has no walk either, so the cat cuts where it stands.
    /// </summary>
    protected override async Task WorkAsync()
    {
        // Lets a new kitchen speed reach a cut already under way, not only the next one.
        following = speed.SpeedProperty.Subscribe(Body.Rig.SetSpeed);
        Character.SetIncludeFurniture(furniture);
        while (true)
        {
            Body.Rig.SetSpeed(speed.Speed);
            var pass = Body.Rig.PlayAsync("cut");
            // The delay shrinks with the speed to stay in step with the knife: at speed 1.5 it is
            // 1.8 / 1.5 = 1.2 seconds.
            await Wait.Seconds(SoundDelay / speed.Speed, Left);
            // The player may have gone to another screen since the knife went up.
            if (Body.View.Object.IsActiveInTree) sounds.PlayCut(speed.Speed);
            await pass;
            // The pass also ends when another movement displaces it; this wait lets Left stop the
            // loop before a new cut starts over that movement.
            await Wait.NextFrame(Left);
        }
    }

    protected override void OnExit()
    {
        // Ended before the base call sets the default speed; a subscription left alive would go on
        // changing the figure's speed during its next work.
        following?.Dispose();
        sounds.StopCut();
        base.OnExit();
    }
}

/// <summary>Dough, noodles, and the machine that cuts them.</summary>
public sealed class MainCharacterMakeNoodleState(MainAreaMakeNoodleMachine machine) : MainCharacterWorkState(MainCharacterState.Noodle)
{
    protected override async Task WorkAsync()
    {
        await WalkAsync(machine.TablePoint);
        // Put on only after the walk to the table, so that walk is still without it, while the one
        // to the machine uses the _Mask variant.
        Body.Rig.HasMask = true;
        await PlayAtAsync(machine.TableFurniture.FurnitureModelBase, MainMapSpeedController.DefaultSpeed, "knead_Mask", "make_noodle_Mask", "cut_noodle_Mask", "put2_Mask");
        await WalkAsync(machine.MachinePoint);
        await PlayAtAsync(machine.MachineFurniture.FurnitureModelBase, MainMapSpeedController.DefaultSpeed, "use_machine1_Mask");
    }

    protected override void OnExit()
    {
        // Cleared here and not at the end of WorkAsync, so that the mask also comes off when the
        // work is broken off half way.
        Body.Rig.HasMask = false;
        base.OnExit();
    }
}
