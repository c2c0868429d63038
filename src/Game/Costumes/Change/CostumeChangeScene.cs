using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Costumes.Change;

/// <summary>Lets the player dress a cat.</summary>
public sealed class CostumeChangeScene : SceneBase<Change.CostumeChangeSceneView>
{
    public sealed record Input(PlayableCharacter PlayableCharacter) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.CostumeChange;
    }

    public override async Task FromNextAsync()
    {
        await base.FromNextAsync();
        // Until the way back is over, the shop would be entered anew.
        await Wait.NextFrame(DestroyToken);
        View.Model.CatchUp();
    }

    protected override Task OnClickAndroidBackKeyAsync() => View.Model.GoBackScene();
}
