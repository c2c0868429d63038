namespace Hidamari.Game.Samples;

/// <summary>
/// A screen for people who build screens: ./play --scene opens it, nothing in the game leads to it. It may stay open for hours, so the
/// restaurant's clock is off; after a long absence that would send its reader to the title.
/// </summary>
public abstract class SampleScene<TView> : SceneBase<TView> where TView : class, ISceneView
{
    protected SampleScene() => Option = new() { EnableTimeCycleObserve = false };
}
