using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Costumes.Change;

/// <summary>Lets the player dress a cat.</summary>
public sealed class CostumeChangeScene : SceneBase<Change.CostumeChangeSceneView>
{
    public sealed record Input(PlayableCharacter PlayableCharacter) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.CostumeChange;
    }

    protected override Task OnClickAndroidBackKeyAsync() => View.Model.GoBackScene();
}
