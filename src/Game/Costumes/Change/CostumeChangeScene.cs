using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Costumes;

/// <summary>Lets the player dress a cat.</summary>
public sealed class CostumeChangeScene : SceneBase
{
    public sealed record Input(PlayableCharacter PlayableCharacter);

    Change.CostumeChangeSceneView view = null!;

    void Constructor(Change.CostumeChangeSceneView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync() => view.Model.GoBackScene();
}
