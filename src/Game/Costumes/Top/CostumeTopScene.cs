using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Costumes;

namespace Hidamari.Game.Costumes;

/// <summary>Shows what a cat wears, and how it moves in it.</summary>
public sealed class CostumeTopScene : SceneBase
{
    public sealed class Input
    {
        public PlayableCharacter? PlayableCharacter { get; set; }
    }

    Top.CostumeTopSceneView view = null!;

    void Constructor(Top.CostumeTopSceneView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.Model.GoBackScene();
        return Task.CompletedTask;
    }
}
