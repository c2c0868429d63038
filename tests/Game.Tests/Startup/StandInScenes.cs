/*
 * Replaces most screens and dialogs with empty ones that note what happens to them, while the
 * controller that moves between them stays real. Each layout builds a scene from a scope and a
 * screen, and most add a component that answers dialogs. The notes, hooks and answers are static,
 * because screens come and go within one test; TestGame empties them before it starts. Tests that
 * share them must therefore not run at the same time.
 */
using Hidamari.Client.Screens.Base;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Navigation;
using Hidamari.Client.Screens.Scopes;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Game.Restaurant.Screen;

namespace Hidamari.Game.Tests.Startup;

/// <summary>Screens with nothing on them, so that the ways between screens can be walked without the real ones.</summary>
public abstract class StandInLayout(string name) : ISceneLayout
{
    public string Name => name;
    public IEnumerable<string> Needs => [];
    public void Build(Scene scene) => scene.Add(new SceneObject(name) { new StandInScope(), new StandInScreen(), new PlayersAnswers() });
}

public sealed class StandInRestaurant() : StandInLayout(SceneName.MainFieldScene);
public sealed class StandInShop() : StandInLayout(SceneName.Shop);
public sealed class StandInMenu() : StandInLayout(SceneName.Menu);
public sealed class StandInDataTransfer() : StandInLayout(SceneName.DataTransfer);

/// <summary>Hands over its gifts at once and goes on as the real one does.</summary>
public sealed class StandInLoginBonus : ISceneLayout
{
    public string Name => SceneName.LoginBonus;
    public IEnumerable<string> Needs => [];
    public void Build(Scene scene) => scene.Add(new SceneObject(Name) { new StandInScope(), new Screen() });

    sealed class Screen : SceneBase
    {
        ISceneController controller = null!;

        /// <summary>
        /// An ordinary method despite its name; it has to run before FromPreviousAsync, which uses
        /// the controller.
        /// </summary>
        void Constructor(ISceneController controller) => this.controller = controller;

        public override async Task FromPreviousAsync()
        {
            await base.FromPreviousAsync();
            // A move asked for while another one runs is dropped, and the player would be stuck
            // here.
            await Wait.Until(() => !SceneManager.Instance.IsTransitioning);
            controller.GoNext(SceneHistoryBehaviour.Clear, new MainScene.Input { IsCheckLeavingRevenue = true, IsDisplayPromotionDialog = true });
        }
    }
}

public sealed class StandInScope : LifetimeScopeBase;

public sealed class StandInScreen : SceneBase
{
    public static List<string> Calls { get; } = [];

    /// <summary>Runs while the screen of that name prepares.</summary>
    public static Dictionary<string, Func<StandInScreen, Task>> Preparing { get; } = [];

    public ISceneController Controller { get; private set; } = null!;
    public object? Input { get; private set; }

    void Constructor(ISceneController controller) => Controller = controller;

    public override void Initialize(object? data)
    {
        Input = data;
        base.Initialize(data);
    }

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        Calls.Add($"prepare {Name}");
        // Removed before it is awaited, so a hook runs once, even if it makes the same screen
        // prepare again. An exception from it leaves through this method and ends the preparation.
        if (Preparing.Remove(Name, out var work)) await work(this);
    }

    public override Task FadeOutAsync(string nextSceneName)
    {
        Calls.Add($"leave {Name}");
        return base.FadeOutAsync(nextSceneName);
    }

    public override Task FromPreviousAsync()
    {
        Calls.Add($"enter {Name}");
        return base.FromPreviousAsync();
    }

    public override Task FromNextAsync()
    {
        Calls.Add($"return to {Name}");
        return base.FromNextAsync();
    }

    /// <summary>
    /// Notes the key and does not call the base, so the screen stays where it is until a test moves
    /// it.
    /// </summary>
    protected override Task OnClickAndroidBackKeyAsync()
    {
        Calls.Add($"back key on {Name}");
        return Task.CompletedTask;
    }
}

/// <summary>Dialogs that a player answers at once. Without an answer a dialog stays open.</summary>
public sealed class PlayersAnswers : Component, IDialogManager
{
    public static List<string> Dialogs { get; } = [];
    public static Dictionary<Type, Func<object?, object>> Answers { get; } = [];

    Task<TOutput> IDialogManager.ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton)
    {
        // Inputs are nested in their dialog's class, so DownloadSizeDialog.Input is noted as
        // "DownloadSizeDialog". The common dialog serves many messages and is noted by its text
        // instead.
        Dialogs.Add(input is CommonButtonDialog.Input message ? message.Body : input.GetType().DeclaringType!.Name);
        // The answer must have the dialog's own output type, or the cast throws. Without an answer
        // the task never completes, and the caller waits as it would for a player who does
        // nothing.
        return Answers.TryGetValue(input.GetType().DeclaringType!, out var answer) ? Task.FromResult((TOutput)answer(input)) : new TaskCompletionSource<TOutput>().Task;
    }
}
