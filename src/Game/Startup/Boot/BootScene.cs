using Hidamari.Engine.Logging;
using Hidamari.Game.Startup.Backstage;

namespace Hidamari.Game.Startup.Boot;

/// <summary>The first scene of the program, without a picture of its own: it brings up the system scene and then the title.</summary>
public sealed class BootScene : Component, IScene
{
    ISceneController sceneController = null!;

    void Constructor(ISceneController sceneController) => this.sceneController = sceneController;

    protected override void OnStart() => SceneManager.Instance.InitializeAsync(Object.Scene!, this).Forget();

    public void ActivateBySceneTester() { }
    public void DeactivateBySceneTester() { }
    public void Activate() => Object.Active = true;
    public void Deactivate() => Object.Active = false;
    public void Initialize(object? data) { }
    public Task PrepareFromPreviousAsync() => Task.CompletedTask;
    public Task FadeOutAsync(string nextSceneName) => Task.CompletedTask;
    public Task PrepareFromNextAsync() => Task.CompletedTask;
    public Task FromNextAsync() => Task.CompletedTask;

    public async Task FromPreviousAsync()
    {
        try
        {
            if (ContentRenewal.Of(World).Work is { } renew) await PreparationNotice.ShowWhileAsync(Object.Scene!, World.Tasks.Outside(Task.Run(renew)));
            var system = await new EmbedSceneLoader().LoadAsync(SceneName.System);
            await SceneManager.Instance.CallSceneCallbacks<SystemScene>(system);
        }
        catch (Exception e)
        {
            await TellFailureAsync(e);
            return;
        }
        Object.Get<BootSceneLifetimeScope>()!.Build();
        sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.Title);
    }

    /// <summary>Whoever told the player already has also started the game anew, and this scene goes. Otherwise nobody else is left to tell.</summary>
    async Task TellFailureAsync(Exception failure)
    {
        await Wait.Frames(3, DestroyToken);
        Log.Exception(failure);
        await StartUpFailureNotice.ShowAsync(Object.Scene!);
        await SceneManager.Instance.GoFirstSceneAndReset();
    }
}

/// <summary>Hands the boot scene the services that the system scene made.</summary>
public sealed class BootSceneLifetimeScope : LifetimeScope
{
    protected override Type? ParentScope => typeof(SystemSceneLifetimeScope);
}
