/*
 * Passes the back key through the view to the model, and gives the screen a lifetime scope built
 * around that model.
 */
namespace Hidamari.Game.Menus.Belongings;

/// <summary>What the player carries.</summary>
public sealed class ItemBelongingsScene : SceneBase<ItemBelongingsView>
{
    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class ItemBelongingsLifetimeScope : LifetimeScopeBase<ItemBelongingsModel>;
