namespace Hidamari.Client.Screens.Navigation;

/// <summary>The root of a scene, as the scene stack sees it. "Previous" and "next" name where the player comes from.</summary>
public interface IScene
{
    void ActivateBySceneTester();
    void DeactivateBySceneTester();
    void Activate();
    void Deactivate();

    /// <summary>First of all, with the input of whoever asked for the scene.</summary>
    void Initialize(object? data);

    /// <summary>While the old scene is still shown.</summary>
    Task PrepareFromPreviousAsync();

    /// <summary>On the scene that is left, before it goes.</summary>
    Task FadeOutAsync(string nextSceneName);

    /// <summary>Once the scene is current. The move does not wait for it.</summary>
    Task FromPreviousAsync();

    Task PrepareFromNextAsync();
    Task FromNextAsync();
}
