using Hidamari.Engine.Logging;

namespace Hidamari.Client.Screens.Navigation;

/// <summary>
/// The stack of screens. It loads nothing: it takes scenes that are open, leads them through their callbacks and decides what becomes
/// of the old ones. One object serves the whole process.
/// </summary>
public sealed partial class SceneManager
{
    sealed record History(Scene EngineScene, IScene Scene)
    {
        public string SceneName => EngineScene.Name;
    }

    const string StartedAnew = "The game was started anew meanwhile.";

    readonly List<History> histories = [];

    /// <summary>A restart ends a life of the stack; moves that began before must not touch what comes after.</summary>
    int life;

    public static SceneManager Instance { get; private set; } = new();

    /// <summary>Once in the life of the process, before any scene exists.</summary>
    public static void Init() => Instance = new();

    static Scenes Scenes => World.Current.Scenes;

    public bool CanBack => histories.Count > 1;
    public string CurrentSceneName => histories.Count > 0 ? histories[^1].SceneName : "";
    public string PreviousSceneName => histories.Count > 1 ? histories[^2].SceneName : "";
    public bool IsTransitioning { get; private set; }
    public bool IsInitialized { get; private set; }

    /// <summary>Starts the stack with its first scene.</summary>
    public async Task InitializeAsync(Scene engineScene, IScene scene, object? data = null)
    {
        if (IsInitialized) Empty();
        IsInitialized = true;
        var mine = life;
        await PrepareAsync(engineScene, scene, data, scene.PrepareFromPreviousAsync);
        CheckLife(mine);
        histories.Add(new(engineScene, scene));
        scene.Activate();
        scene.FromPreviousAsync().Forget();
    }

    /// <summary>Leads a scene that stands beside the stack through its entrance.</summary>
    public async Task<T> CallSceneCallbacks<T>(Scene engineScene, object? data = null) where T : class, IScene
    {
        var active = Scenes.Active;
        var root = RootOf<T>(engineScene);
        Scenes.Active = engineScene;
        await PrepareAsync(engineScene, root, data, root.PrepareFromPreviousAsync);
        root.Activate();
        root.FromPreviousAsync().Forget();
        if (active.IsValid) Scenes.Active = active;
        return root;
    }

    /// <summary>Empties the stack and starts the program's first scene alone, without waiting for a move that still runs.</summary>
    public Task GoFirstSceneAndReset()
    {
        IsInitialized = false;
        Empty();
        return Scenes.LoadAsync(SceneName.Boot, alone: true);
    }

    void Empty()
    {
        life++;
        IsTransitioning = false;
        histories.Clear();
    }

    void CheckLife(int mine)
    {
        if (mine != life) throw new OperationCanceledException(StartedAnew);
    }

    static T RootOf<T>(Scene engineScene) where T : class =>
        engineScene.Roots.Select(root => root.Get<T>()).FirstOrDefault(found => found != null)
        ?? throw new InvalidOperationException($"{engineScene.Name} has no root of type {typeof(T).Name}.");

    /// <summary>The first steps of every entrance. When one fails, the scene goes again.</summary>
    static async Task PrepareAsync(Scene engineScene, IScene scene, object? data, Func<Task> prepare)
    {
        try
        {
            scene.Initialize(data);
            scene.Activate();
            scene.Deactivate();
            // Building the restaurant takes as long as several frames, and so does what follows.
            await Wait.NextFrame();
            await prepare();
        }
        catch
        {
            if (engineScene.IsValid) Scenes.UnloadAsync(engineScene).Forget();
            throw;
        }
    }

    static void LogFailure(string text, Exception e)
    {
        if (e is not OperationCanceledException) Log.Warning(text + e);
    }
}
