/*
 * Turns the rows of the tutorial data into steps that can be run, sorted by step number. Create
 * reads a row's two text parameters in the way its type demands, then either makes a step class of
 * its own or wraps a small action through Once, Valued, Dialog, Speech or LevelUp. Services are
 * not needed at this point: the actions resolve them from the scope that the step receives in
 * PrepareAsync. A new kind of step therefore needs an arm in Create and, if no helper fits, a
 * class.
 */
using System.Globalization;
using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Domain.Users;
using Hidamari.Game.Field;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Tutorial.Area;
using Hidamari.Game.Tutorial.Dialogs;
using Hidamari.Game.Tutorial.Guides;
using static Hidamari.Masters.Codes.MainTutorialStepType;

namespace Hidamari.Game.Tutorial.Steps;

/// <summary>Makes the steps of the first evening from their rows. A parameter that makes no sense fails the whole list.</summary>
public sealed class TutorialStepFactory(TutorialFactory tutorialFactory)
{
    /// <summary>In their order, and new ones each time.</summary>
    public List<IMainTutorialStep> GetAllTutorialSteps() => [.. tutorialFactory.GetAllStepData().OrderBy(data => data.Step).Select(Create)];

    /// <summary>
    /// What the parameters mean depends on the type. Numbers are read here, while the list is made,
    /// but the flags inside the lambdas are read only when their step runs.
    /// </summary>
    static IMainTutorialStep Create(MainTutorialStepData data)
    {
        var (first, second) = (data.Parameter1, data.Parameter2);
        // A type without an arm of its own falls to the last one, a step that does nothing and is
        // over at once, so the evening goes on. For ShowDialog the second parameter is the number
        // of a TutorialUiPlaceType: "1" points at the level, "2" at the purse, and an empty one at
        // nothing.
        return data.MainTutorialStepType switch
        {
            InputPlayerName => new MainTutorialStepInputPlayerName(data),
            WaitGorClickOrTime => new MainTutorialStepWaitForClickOrTime(data, Number(first)),
            ShowMessage => Speech(data),
            ViewStoreOperation => new MainTutorialStepViewStoreOperation(data, Number(first)),
            ShowDialog => Dialog(data, new TutorialTextDialog.Input(first, second.Length == 0 ? TutorialUiPlaceType.None : (TutorialUiPlaceType)Number(second))),
            ShowDialogWithImage => Dialog(data, new TutorialImageDialog.Input(first, second)),
            ShowSales => new MainTutorialStepShowSales(data, Number(first), Numbers(second, 2)),
            CountUpCurrency => new MainTutorialStepCountUpCurrency(data, Number(first)),
            MainTutorialStepType.FacilityLevelUp => new MainTutorialStepFacilityLevelUp(data, Number(first), Number(second)),
            WaitStoreOperation => new MainTutorialStepWaitStoreOperation(data),
            ChangeTimeCycle => Once(data, services => services.Resolve<DayNightScheduler>().SetCurrentCycleTime(Flag(first) ? TimeCycleData.DayDefault : TimeCycleData.NightDefault)),
            DisplayHeader => Once(data, services =>
            {
                if (Flag(first)) services.Resolve<ITutorialHeaderController>().Show(HeaderAlignment.AlignRight);
                else services.Resolve<ITutorialHeaderController>().Hide();
            }),
            DisplayIndicator => Once(data, services => services.Resolve<IIndicatorController>().SetDisplayIndicator(Flag(first))),
            UpdateCurrency => Valued(data, (services, coin) => services.Resolve<ITutorialHeaderController>().SetCoin(coin)),
            UpdateStoreLevel => Valued(data, (services, level) => services.Resolve<IIndicatorController>().SetStoreLevel(level)),
            VisibleFurniture => Once(data, services => services.Resolve<FieldObjectModel>().ChangeVisibleTutorialFurnitureImmediate(Flag(first))),
            MoveToRestaurant => new MainTutorialStepMoveToRestaurant(data),
            VisibleCharacter => Valued(data, (services, cat) => Show(services.Resolve<FieldObjectModel>(), cat, Flag(second))),
            EnablePasserby => Once(data, services => services.Resolve<TutorialCustomerAreaManager>().EnablePasserby = true),
            PlaySecondDayAnimation => new MainTutorialStepCelebrate(data, (animator, complete) => animator.PlayTutorial(new(1, DisableBlur: true, null, null, complete))),
            PlayStoreLevelUpEffect => LevelUp(data, Number(first)),
            SetRestaurant => Once(data, Clear),
            PlayMotionComicMovie => new MainTutorialStepPlayMotionComicMovie(data, Number(first)),
            End => Once(data, services => services.Resolve<DayNightScheduler>().Pause(false)),
            _ => Once(data, _ => { }),
        };
    }

    /// <summary>
    /// The action is not awaited: the step is over as soon as it returns, so work that takes time
    /// belongs in a MainTutorialStepUntilDone.
    /// </summary>
    static MainTutorialStepOnce Once(MainTutorialStepData data, Action<ILifetimeScope> work) => new(data, work);

    /// <summary>Reads the number at once, so that a bad row is found before the evening begins.</summary>
    static MainTutorialStepOnce Valued(MainTutorialStepData data, Action<ILifetimeScope, int> work)
    {
        var value = Number(data.Parameter1);
        return new(data, services => work(services, value));
    }

    /// <summary>
    /// The step lasts as long as the task of ShowAsync, and the dialog's output is dropped.
    /// </summary>
    static MainTutorialStepUntilDone Dialog<TOutput>(MainTutorialStepData data, IDialogInput<TOutput> input) =>
        new(data, services => services.Resolve<IDialogManager>().ShowAsync(input));

    /// <summary>A {0} in the words is the player's name.</summary>
    static MainTutorialStepUntilDone Speech(MainTutorialStepData data)
    {
        // The second parameter holds three parts: "3,voices,hello" gives speaker 3, sheet "voices"
        // and cue "hello". Further parts are ignored; fewer than three throw while the list is
        // made.
        if (data.Parameter2.Split(',') is not [var cat, var sheet, var cue, ..]) throw new FormatException($"Step {data.Step} needs a cat, a cue sheet and a cue.");
        var speaker = int.Parse(cat, CultureInfo.InvariantCulture);
        return new(data, services =>
        {
            // The name is looked up when the step runs, because the player may only have entered
            // it in an earlier step. Without a user the placeholder is simply removed.
            var words = data.Parameter1.Replace("{0}", services.Resolve<UserData>().User?.Name, StringComparison.Ordinal);
            return services.Resolve<IDialogManager>().ShowAsync(new TutorialSpeechDialogDialog.Input(words, speaker, sheet, cue));
        });
    }

    /// <summary>
    /// The animator gets the step's CompleteStep as its callback, so the step lasts until the
    /// animator calls it.
    /// </summary>
    static MainTutorialStepCelebrate LevelUp(MainTutorialStepData data, int level) =>
        new(data, (animator, complete) => animator.Play(new(level, DisableBlur: false, null, null, complete)));

    static void Show(FieldObjectModel field, int cat, bool isVisible)
    {
        // A cat without a model or a view is passed over quietly, and the step still completes.
        if (field.GetCharacterModel(cat) is not { CharacterView: { } view } model) return;
        view.SetActiveRigs(isVisible);
        // The direction passed is the one the model already has, hence the forced update.
        if (isVisible) model.SetDirection(model.Direction, forceUpdate: true);
        model.SetAnimation("stand1", isLoop: true);
    }

    static void Clear(ILifetimeScope services)
    {
        var (customers, kitchen) = (services.Resolve<TutorialCustomerAreaManager>(), services.Resolve<TutorialKitchenAreaManager>());
        (customers.EnableOperation, customers.EnablePasserby, kitchen.EnableOperation) = (false, false, false);
        // Operation is switched off above before anyone is removed, so that no new guests take the
        // place of those who go.
        customers.RemoveCustomer();
        kitchen.HideAllCharacter();
        // What the stall sold is no sale of the restaurant.
        services.Resolve<DailySalesManager>().Reset(0, 0);
    }

    static int Number(string parameter) => parameter.ToInt();
    static bool Flag(string parameter) => parameter.ToBool();

    /// <summary>
    /// Count is a minimum: with 2, "40,15" gives both numbers and "40,15,7" keeps the third, while
    /// "40" throws. A part that is no number already fails in int.Parse. The invariant culture
    /// keeps the reading the same on every device.
    /// </summary>
    static int[] Numbers(string parameter, int count)
    {
        int[] numbers = [.. parameter.Split(',').Select(part => int.Parse(part, CultureInfo.InvariantCulture))];
        return numbers.Length >= count ? numbers : throw new FormatException($"\"{parameter}\" needs {count} numbers.");
    }
}
