/*
 * Holds the cat from the scene's input and tells the view what to show, which animation comes next
 * and where the buttons lead.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Costumes;
using Hidamari.Game.Costumes.Change;

namespace Hidamari.Game.Costumes.Top;

public sealed class CostumeTopSceneModel(CostumeTopScene.Input input, ISceneController sceneController)
{
    static readonly string[] animations = ["stand1", "walk1", "run1"];

    /// <summary>
    /// Counts calls and is not itself an index: the remainder by 3 gives stand1, walk1, run1, then
    /// stand1 again.
    /// </summary>
    int next;

    /// <summary>
    /// The input must carry a cat; the ! checks nothing at run time.
    /// </summary>
    public PlayableCharacter Cat { get; } = input.PlayableCharacter!;
    public Costume Costume => Cat.WearCostume ?? Cat.DefaultCostume;

    /// <summary>Each time the next of what cats do, from standing on.</summary>
    public string GetAnimationName() => animations[next++ % animations.Length];

    public void GoCostumeChangeScene() =>
        sceneController.GoNext(SceneHistoryBehaviour.Clear, new CostumeChangeScene.Input(Cat));

    public void GoBackScene() => sceneController.GoNext(SceneHistoryBehaviour.Clear, SceneName.MainFieldScene);
}
