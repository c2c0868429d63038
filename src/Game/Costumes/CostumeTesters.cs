/*
 * Lets the two costume screens be opened on their own, each with an input made for the cat of id
 * 1.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Screens.Testers;
using Hidamari.Game.Costumes.Change;
using Hidamari.Game.Costumes.Top;

namespace Hidamari.Game.Costumes;

/// <summary>Opens a screen alone, about the first cat.</summary>
abstract class CostumeSceneTester(string scene, Func<PlayableCharacter, object> inputFor) : AppSceneTester
{
    public override string SceneName => scene;
    /// <summary>
    /// The input is made on request, since the factory comes from the given scope.
    /// </summary>
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(inputFor(services.Resolve<CharacterFactory>().CreatePlayableCharacter(1)));
}

/// <summary>
/// The qualified name is needed, because plain SceneName would mean the string property inherited
/// from the tester.
/// </summary>
sealed class CostumeTopSceneTester() : CostumeSceneTester(Client.Screens.Navigation.SceneName.CostumeTop, cat => new CostumeTopScene.Input { PlayableCharacter = cat });
sealed class CostumeChangeSceneTester() : CostumeSceneTester(Client.Screens.Navigation.SceneName.CostumeChange, cat => new CostumeChangeScene.Input(cat));
