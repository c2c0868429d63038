using Hidamari.Game.Field;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Service.Figures.States;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Tables;
using static Hidamari.Game.Field.MainAreaConstant;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>One of the player's cats at work. It is busy until its work is done.</summary>
public abstract class StaffCharacter(CharacterBody body, CharacterType role) : MainCharacter(body, role)
{
    /// <param name="then">After it is free again.</param>
    protected void Work(MainCharacterStateBase state, Action? then = null, bool staysBusy = false)
    {
        IsBusy = true;
        state.Then(() =>
        {
            if (!staysBusy)
            {
                IsBusy = false;
                None();
            }
            then?.Invoke();
        });
        // The cat may just have done the same, for a batch before.
        ChangeState(state, force: true);
    }

    /// <summary>Brings the bowls of a table from the counter.</summary>
    public void ServeTanvel(MainAreaTable table, MainAreaDishUp dishUp) => Work(new MainCharacterServeState(dishUp, table));
}

/// <summary>The chef, and the cat who tops the bowls.</summary>
public sealed class MainChefCharacter(CharacterBody body, CharacterType role) : StaffCharacter(body, role)
{
    /// <summary>Cooks and leaves the bowl on the counter.</summary>
    public void CookTanvel(ChefPlaces places, MainAreaDishUp dishUp, MainMapSpeedController speed, KitchenSounds sounds, Action then) =>
        Work(new MainCharacterKitcheningState(places, speed, sounds), () => Work(new MainCharacterWindowState(dishUp), then), staysBusy: true);

    public void AddTopping(MainAreaDishUp dishUp, int tables, MainMapSpeedController speed, Action then) => Work(new MainCharacterToppingState(dishUp, tables, speed), then);

    /// <summary>For the time in which there is nothing else to do.</summary>
    public void PrepareTanvel(FurnitureModelBase? furniture, MainMapSpeedController speed, KitchenSounds sounds) => ChangeState(new MainCharacterCutState(furniture, speed, sounds));

    /// <summary>At the stall, where the bowl is at hand.</summary>
    public void ServeTanvel(MainAreaTable table, CueSoundData? voice, ISoundPlayer sounds) => Work(new MainCharacterSimpleServeState(table, voice, sounds));
}

/// <summary>The clerk, the cat at the till and the noodle maker.</summary>
public sealed class MainClerkCharacter(CharacterBody body, CharacterType role) : StaffCharacter(body, role)
{
    /// <summary>Goes to the till and waits there for guests.</summary>
    public void PaymentForClerk(Mark clerkCashier) =>
        ChangeState(new MainCharacterMoveState(MainCharacterState.Payment, clerkCashier.Position, clerkCashier.Face)).Then(Body.Rig.SetIdleAnimation);

    public void Billing() => Work(new MainCharacterBillingState());
    public void MakeNoodle(MainAreaMakeNoodleMachine machine) => Work(new MainCharacterMakeNoodleState(machine));
}
