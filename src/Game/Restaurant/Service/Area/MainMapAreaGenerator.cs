namespace Hidamari.Game.Restaurant.Service.Area;

/// <summary>The services of a living restaurant, below those of its screen.</summary>
public interface IMainAreaLifeTimeScope
{
    void Build(ILifetimeScope parentScope);
    IMainAreaManagerRoot MainAreaManager { get; }
    ILifetimeScope Container { get; }
}

/// <summary>Brings the restaurant to life, or the stall of the first steps. Once for each screen.</summary>
public sealed class MainMapAreaGenerator : Component
{
    /// <summary>Each gives a tree with a scope on its root.</summary>
    public required Func<SceneObject> MainMapAreaRoot { get; init; }
    public required Func<SceneObject> TutorialMapAreaRoot { get; init; }

    ILifetimeScope screen = null!;

    void Construct(ILifetimeScope mainSceneLifeTimeScope) => screen = mainSceneLifeTimeScope;

    public IMainAreaManagerRoot? MainAreaManager { get; private set; }

    public IMainAreaManagerRoot GenerateMainMapAreaRootObject(bool isTutorial)
    {
        if (MainAreaManager != null) return MainAreaManager;
        var root = (isTutorial ? TutorialMapAreaRoot : MainMapAreaRoot)().Place(Object);
        var scope = root.Get<IMainAreaLifeTimeScope>() ?? throw new InvalidOperationException("無効なSceneObjectです。");
        scope.Build(screen);
        return MainAreaManager = scope.MainAreaManager;
    }
}
