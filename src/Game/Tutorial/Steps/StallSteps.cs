/*
 * Runs the steps in which the stall works: guests sit and pay, the report opens, coins reach the
 * purse and a facility is improved. Each step fetches its services in PrepareAsync and keeps them
 * in fields, so that must come before RunAsync. Several only subscribe or start an animation in
 * RunAsync and return at once; the event or callback later leads to CompleteStep. The customer
 * manager's EnableOperation outlasts a single step: one step switches it on, and a later one reads
 * it to see whether guests are already coming.
 */
using System.Numerics;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Facilities;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.SalesReport;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Tutorial.Area;
using Hidamari.Game.Tutorial.Guides;

namespace Hidamari.Game.Tutorial.Steps;

/// <summary>Lets guests come until the first one sits.</summary>
public sealed class MainTutorialStepWaitStoreOperation(MainTutorialStepData data) : MainTutorialStepBase(data)
{
    TutorialCustomerAreaManager customers = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        customers = container.Resolve<TutorialCustomerAreaManager>();
        return Task.CompletedTask;
    }

    public override Task RunAsync()
    {
        customers.EnableOperation = true;
        // Later guests raise this too, but CompleteStep ignores every call after the first.
        customers.OnSitCustomer.Subscribe(_ => CompleteStep()).AddTo(Subscriptions);
        return Task.CompletedTask;
    }
}

/// <summary>The stall works until so many guests have paid; then the evening is over.</summary>
public sealed class MainTutorialStepViewStoreOperation(MainTutorialStepData data, int target) : MainTutorialStepBase(data)
{
    TutorialCustomerAreaManager customers = null!;
    TutorialKitchenAreaManager kitchen = null!;
    TurnChangeAnimator turnChange = null!;
    DailySalesManager dailySales = null!;
    /// <summary>
    /// Set when the night begins. IsCompleted cannot do this work, as it stays false until the
    /// night animation has ended and guests may still leave meanwhile.
    /// </summary>
    bool isTargetReached;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (customers, kitchen) = (container.Resolve<TutorialCustomerAreaManager>(), container.Resolve<TutorialKitchenAreaManager>());
        (turnChange, dailySales) = (container.Resolve<TurnChangeAnimator>(), container.Resolve<DailySalesManager>());
        return Task.CompletedTask;
    }

    public override Task RunAsync()
    {
        // When guests are already coming, the kitchen opens at once. Otherwise the morning plays
        // first, and both start when it ends.
        if (customers.EnableOperation) Open();
        else turnChange.PlayMorning(new(TimeCycleData.NightDefault, IsBlur: true, IsLoopWait: false, OnEndAnimation: _ => Open()));
        // Both counts are cleared before the subscription, so guests from before this step do not
        // count towards the target.
        customers.ResetCustomerCount();
        dailySales.Reset(0, 0);
        customers.OnCustomerExit.Subscribe(Count).AddTo(Subscriptions);
        return Task.CompletedTask;
    }

    void Open() => (customers.EnableOperation, kitchen.EnableOperation) = (true, true);

    void Count(int paid)
    {
        // With a target of 5, a count of 4 returns here, 5 starts the night, and 6 returns because
        // the flag is set.
        if (isTargetReached || paid < target) return;
        isTargetReached = true;
        turnChange.PlayNight(new(TimeCycleData.DayDefault, IsBlur: true, IsLoopWait: false, OnEndAnimation: _ =>
        {
            // Guests are stopped only after the animation, and the kitchen's switch is left as it
            // is.
            customers.EnableOperation = false;
            CompleteStep();
        }));
    }
}

/// <summary>The first report.</summary>
public sealed class MainTutorialStepShowSales(MainTutorialStepData data, int customers, int[] likesAndEffect) : MainTutorialStepBase(data)
{
    const int TutorialMenuId = 1;
    const float Duration = 30;

    IDialogManager dialogs = null!;
    IMainSceneRepository repository = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (dialogs, repository) = (container.Resolve<IDialogManager>(), container.Resolve<IMainSceneRepository>());
        return Task.CompletedTask;
    }

    public override async Task RunAsync()
    {
        var menu = repository.GetMainMenu(TutorialMenuId);
        // Worked out from the step's own number and not from the recorded sales, with one dish for
        // each guest: 5 guests at a price of 120 make 600.
        decimal sales = customers * menu.Price;
        // Needs at least two entries in likesAndEffect, which the step factory checks when it
        // reads the row. The step is over when the dialog's task is.
        await dialogs.ShowAsync(new SalesReportDialog.Input(customers, [new(menu, customers)], sales, likesAndEffect[0], likesAndEffect[1], sales, Duration) { Hours = SceneText.MainTutorial.Evening });
        CompleteStep();
    }
}

/// <summary>The first coins fly into the purse.</summary>
public sealed class MainTutorialStepCountUpCurrency(MainTutorialStepData data, int currency) : MainTutorialStepBase(data)
{
    /// <summary>Seconds after which the purse is full, whatever became of the coins.</summary>
    const float MaxAnimationDuration = 7;

    ITutorialHeaderController header = null!;
    TutorialHeaderAnimator animator = null!;

    public override Task PrepareAsync(ILifetimeScope container)
    {
        (header, animator) = (container.Resolve<ITutorialHeaderController>(), container.Resolve<TutorialHeaderAnimator>());
        return Task.CompletedTask;
    }

    /// <summary>
    /// Finish is called twice, by the animation and after the wait, and whichever comes first ends
    /// the step. This task itself lasts the full 7 seconds even when the coins land sooner.
    /// </summary>
    public override async Task RunAsync()
    {
        animator.PlayCoinGetAnimation(Finish);
        await Wait.Seconds(MaxAnimationDuration);
        Finish();
    }

    void Finish()
    {
        // Also true after Dispose, so a late callback no longer writes to the header.
        if (IsCompleted) return;
        header.SetCoin(currency);
        CompleteStep();
    }
}

/// <summary>Shows by the hand how something is made better.</summary>
public sealed class MainTutorialStepFacilityLevelUp(MainTutorialStepData data, int facilityId, int level) : MainTutorialStepBase(data)
{
    FacilityLevelManager facilities = null!;
    TutorialArrowController arrow = null!;
    Facility facility = null!;

    /// <summary>
    /// Finds the facility among those of the stall to learn its position, then makes one at the
    /// level the step asks for. An unknown id fails here, before the step runs.
    /// </summary>
    public override Task PrepareAsync(ILifetimeScope container)
    {
        (facilities, arrow) = (container.Resolve<FacilityLevelManager>(), container.Resolve<TutorialArrowController>());
        var repository = container.Resolve<IFacilityRepository>();
        var place = repository.CreateFieldFacilities((int)FieldId.Stall).Find(one => one.FacilityId == facilityId)
            ?? throw new InvalidOperationException($"The stall has no facility {facilityId}.");
        facility = repository.CreateFacility(facilityId, level, place.Position.X, place.Position.Y);
        return Task.CompletedTask;
    }

    public override Task RunAsync()
    {
        facilities.ShowMarker();
        // Each popup that opens is given the level and cost of the facility made in PrepareAsync.
        facilities.OnOpenPopUp.Subscribe(popup => popup.Model.UpdateTutorial(facility.Level, facility.NextUpgradeCost)).AddTo(Subscriptions);
        facilities.OnAnyFacilityLevelUpped.Subscribe(_ => Finish()).AddTo(Subscriptions);
        PointAsync().Forget();
        return Task.CompletedTask;
    }

    /// <summary>
    /// Runs beside the step and sets the hand anew each frame, because the popup can open or close
    /// at any time and the hand changes between pill and card with it. It ends when the step is
    /// completed or disposed, or when the arrow is gone.
    /// </summary>
    async Task PointAsync()
    {
        while (!IsCompleted && arrow.Exists())
        {
            arrow.SetTapPosition(facility.Position.AsVector2(), facilities.IsOpenedPopup);
            await Wait.NextFrame();
        }
    }

    void Finish()
    {
        if (IsCompleted) return;
        facilities.HideMarker();
        facilities.ClosePopup();
        // SetTapPosition would show the hand again, so CompleteStep must follow in the same call:
        // the loop then finds IsCompleted set at its next frame and stops.
        arrow.ResetTapPosition();
        CompleteStep();
    }
}
