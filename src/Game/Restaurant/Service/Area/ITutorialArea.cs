namespace Hidamari.Game.Restaurant.Service.Area;

/// <summary>The first evening, which takes the living restaurant's place. It announces itself, since it stands on the restaurant.</summary>
public interface ITutorialArea
{
    /// <summary>A tree with a scope on its root.</summary>
    SceneObject CreateRoot();
}
