namespace Hidamari.Client.Screens.Navigation;

/// <summary>Opens the scenes that come with the program and need no content from the server.</summary>
public sealed class EmbedSceneLoader
{
    public bool CanSupport(string sceneName) => sceneName is SceneName.Title or SceneName.System or SceneName.Boot;

    /// <param name="alone">All open scenes go first.</param>
    public Task<Scene> LoadAsync(string sceneName, bool alone = false) => World.Current.Scenes.LoadAsync(sceneName, alone);
}
