using Hidamari.Client.Domain.Characters;

namespace Hidamari.Game.Costumes.Top;

/// <summary>Shows what a cat wears, and how it moves in it.</summary>
public sealed class CostumeTopScene : SceneBase<Top.CostumeTopSceneView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.CostumeTop;

        public PlayableCharacter? PlayableCharacter { get; set; }
    }

    protected override void OnBackKey() => View.Model.GoBackScene();
}
