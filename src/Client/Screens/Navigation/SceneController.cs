/*
 * Leads the player from screen to screen around SceneManager, which keeps the actual stack.
 * GoNextAsync shows the loader, closes a cover if asked, loads the scene, hands it to the manager,
 * remembers how it was entered and opens the cover again. Back and Reload build on the same state:
 * transitionInfo follows the manager's stack, and cover and isReloadMode let a reload take over a
 * picture that is still covered. Dispose cancels a token that the longer steps check, so that work
 * from before a restart does not go on.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Client.Screens.Loading;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Screens.Navigation;

public sealed class SceneController(
    SceneManager manager, EmbedSceneLoader embedSceneLoader, ILoader loader, TransitionController transitionController, IAssetManager assetManager,
    AppPlatformSdk appPlatformSdk, IDialogManager dialogManager) : ISceneController, IDisposable
{
    /// <summary>How a scene was entered, so that it can be entered again.</summary>
    sealed record TransitionInfo(string SceneName, object? InputData, SceneLoadType SceneLoadType);

    /// <summary>Until the hopping paws are surely out of sight.</summary>
    const float SignSinks = LoaderBottomAnimator.Sinking + .03f;

    /// <summary>
    /// Static, so the list of scenes for crash reports lasts longer than one controller.
    /// </summary>
    static readonly CrashReportCustomKeyList recentScenes = CrashReportCustomKeyList.Numbered("scene_history_", 9);

    /// <summary>
    /// Top is the current scene. It has to change in step with the manager's stack, because Reload
    /// enters whatever lies on top.
    /// </summary>
    readonly Stack<TransitionInfo> transitionInfo = [];
    readonly CancellationTokenSource ended = new();
    bool isTransitioning;

    /// <summary>A reload waits for the running move, which then leaves the picture covered.</summary>
    bool isReloadMode;

    /// <summary>The cover that is closed now. A move that finds one closed opens just that one at its end.</summary>
    TransitionFadeType? cover;

    public string CurrentSceneName => manager.CurrentSceneName;
    public bool CanBack => manager.CanBack;

    /// <summary>
    /// Both flags are needed: isTransitioning also spans loading and the covers, while BackAsync
    /// sets only the manager's.
    /// </summary>
    public bool IsMoving => isTransitioning || manager.IsTransitioning;

    public void GoNext(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType) =>
        GoNextAsync(behaviour, sceneName, data, sceneLoadType, fadeType).Forget();

    public async Task GoNextAsync(SceneHistoryBehaviour behaviour, string sceneName, object? data, SceneLoadType sceneLoadType, TransitionFadeType fadeType)
    {
        if (IsMoving || ended.IsCancellationRequested) return;
        if (!World.Current.Scenes.IsRegistered(sceneName))
        {
            await TellUpcomingAsync();
            return;
        }
        // Set before the first wait of the move, so that a second request made during loading is
        // dropped.
        isTransitioning = true;
        // The restaurant always opens behind its curtain.
        if (sceneName == SceneName.MainFieldScene) (sceneLoadType, fadeType) = (SceneLoadType.Fade, TransitionFadeType.MainCurtain);
        // Lives until the method is left, thus even after the finally block. That is why
        // UncoverAsync hides the sign itself.
        using var overlay = loader.Show(LoadParameterType.ConnectingTypeSmall);
        try
        {
            if (sceneLoadType == SceneLoadType.Fade) await CoverAsync(fadeType);
            var scene = await LoadAsync(sceneName);
            await manager.GoNextAsync(behaviour, scene, data);
            // Comes after the manager has succeeded; a failed move leaves the remembered history
            // as it was.
            Remember(behaviour, new(sceneName, data, sceneLoadType));
        }
        finally
        {
            // Runs after a failure too, or the player would stay behind a closed cover. With a
            // reload waiting the cover stays shut for the reload's move to open.
            if (!isReloadMode) await UncoverAsync();
            isTransitioning = false;
        }
    }

    /// <summary>The player's version of the program does not have that screen yet.</summary>
    Task TellUpcomingAsync() => dialogManager.TellAsync(SceneText.Common.UpcomingDialogTitle, SceneText.Common.UpcomingDialogBody);

    async Task CoverAsync(TransitionFadeType fadeType)
    {
        // Already closed by the move before a reload. The old type is kept, so the cover that
        // opens is the one that was closed.
        if (cover != null) return;
        cover = fadeType;
        await transitionController.PlayFadeOut(fadeType);
    }

    async Task UncoverAsync()
    {
        // A move without a fade has nothing to open and skips the waiting below.
        if (cover is not { } closed || ended.IsCancellationRequested) return;
        await transitionController.PrepareFadeIn();
        loader.HideSign();
        await Wait.Seconds(SignSinks);
        // While nothing moves: the first collection after a load costs as much as all others of a day.
        SpareMemory.GiveBack();
        await transitionController.PlayFadeIn(closed);
        cover = null;
    }

    async Task<Scene> LoadAsync(string sceneName)
    {
        Scene? scene = null;
        if (embedSceneLoader.CanSupport(sceneName)) scene = await embedSceneLoader.LoadAsync(sceneName);
        else
        {
            assetManager.LoadScene(sceneName, new(), loaded => scene = loaded);
            await assetManager.WaitAsync();
            // The root takes over giving the assets back, so they stay loaded as long as it needs
            // them. A scene without an IScene component cannot do so and is closed here.
            if (RootOf(scene!) is { } root) root.Own(Disposable.Create(() => Unload(sceneName)));
            else throw Close(scene!, new InvalidOperationException("IScene not found"));
        }
        // The restart may have come during the load. The scene is not on the stack yet, so it has
        // to be closed here.
        return ended.IsCancellationRequested ? throw Close(scene!, new OperationCanceledException("The game was started anew meanwhile.")) : scene!;
    }

    /// <summary>Nobody else would ever close a scene that does not come onto the stack.</summary>
    static Exception Close(Scene scene, Exception reason)
    {
        World.Current.Scenes.UnloadAsync(scene).Forget();
        return reason;
    }

    static Component? RootOf(Scene scene) => scene.Roots.Select(root => root.Get<IScene>()).OfType<Component>().FirstOrDefault();

    void Unload(string sceneName)
    {
        try { assetManager.Unload(sceneName); }
        catch (ObjectDisposedException) { /* The manager went first and gave everything back itself. */ }
    }

    /// <summary>
    /// Mirrors what the manager did. From A, B to C: Keep gives A, B, C; KeepAndDestroyCurrentScene
    /// gives A, C; Clear and PreResourceUnload give C alone.
    /// </summary>
    void Remember(SceneHistoryBehaviour behaviour, TransitionInfo info)
    {
        ReportCurrent(info.SceneName);
        if (behaviour is SceneHistoryBehaviour.Clear or SceneHistoryBehaviour.PreResourceUnload) transitionInfo.Clear();
        if (behaviour == SceneHistoryBehaviour.KeepAndDestroyCurrentScene) transitionInfo.TryPop(out _);
        transitionInfo.Push(info);
    }

    void ReportCurrent(string sceneName)
    {
        recentScenes.Update(sceneName);
        appPlatformSdk.SetCustomKeys(recentScenes);
    }

    public void Back() => BackAsync().Forget();

    async Task BackAsync()
    {
        if (IsMoving) return;
        using var overlay = loader.Show();
        await manager.Back();
        // Only after the manager has gone back; if it throws, both stacks still agree.
        transitionInfo.TryPop(out _);
        if (transitionInfo.TryPeek(out var current)) ReportCurrent(current.SceneName);
    }

    /// <summary>
    /// Does not ask for IsMoving: the manager ends the life of a running move instead.
    /// </summary>
    public void GoFirst() => manager.GoFirstSceneAndReset().Forget();

    public void Reload() => ReloadAsync().Forget();

    async Task ReloadAsync()
    {
        if (!transitionInfo.TryPeek(out var info))
        {
            GoFirst();
            return;
        }
        // One waiting reload is enough; further ones are dropped.
        if (isReloadMode) return;
        isReloadMode = true;
        // The flag must fall before the next line, or the reload's own move would leave the
        // picture covered as well. Dispose ends the wait with a cancellation.
        try { await Wait.Until(() => !IsMoving, ended.Token); }
        finally { isReloadMode = false; }
        await GoNextAsync(SceneHistoryBehaviour.KeepAndDestroyCurrentScene, info.SceneName, info.InputData, info.SceneLoadType, TransitionFadeType.Normal);
    }

    public void Dispose() => ended.Cancel();
}
