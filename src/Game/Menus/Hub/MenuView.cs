/*
 * Holds the two badges of the menu and copies their state from MenuModel. Constructor must have
 * run before PrepareAsync or any tap, since Model is null until then.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Menus.Hub;

public sealed class MenuView : Component, ISceneView
{
    public Badge NoticeBadge { get; } = new(Place.TopRight(8, 8, 50, 50));
    public Badge PresentBadge { get; } = new(Place.TopRight(8, 8, 50, 50));
    public MenuModel Model { get; private set; } = null!;

    IAssetManager assetManager = null!;

    void Constructor(MenuModel model, IAssetManager assetManager) => (Model, this.assetManager) = (model, assetManager);

    public async Task PrepareAsync()
    {
        CheckBadge();
        await assetManager.WaitAsync();
    }

    /// <summary>
    /// Takes a snapshot and subscribes to nothing, so it must be called again after the state may
    /// have changed, as MenuScene does on return.
    /// </summary>
    public void CheckBadge()
    {
        NoticeBadge.IsShown = Model.IsShowNoticeBadge;
        PresentBadge.IsShown = Model.IsShowPresentBadge;
    }
}
