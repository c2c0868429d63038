namespace Hidamari.Client.Screens.Base;

/// <summary>What fills a screen. It loads and is laid out while the old screen is still shown.</summary>
public interface ISceneView
{
    Task PrepareAsync();
}
