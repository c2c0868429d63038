/*
 * Refreshes the badges whenever the player returns from a later scene, where notices may have been
 * read or presents received, and leaves the back key to the model.
 */
namespace Hidamari.Game.Menus.Hub;

/// <summary>The board from which everything is found.</summary>
public sealed class MenuScene : SceneBase<MenuView>
{
    public override async Task PrepareFromNextAsync()
    {
        await base.PrepareFromNextAsync();
        View.CheckBadge();
    }

    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class MenuLifetimeScope : LifetimeScopeBase<MenuModel>;
