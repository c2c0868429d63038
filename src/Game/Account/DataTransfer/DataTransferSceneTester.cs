/*
 * Opens the data transfer screen for testing, with a back button and thus without the footer.
 */
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.Account.DataTransfer;

sealed class DataTransferSceneTester : AppSceneTester
{
    /// <summary>
    /// Qualified, because the property hides the type of the same name.
    /// </summary>
    public override string SceneName => Client.Screens.Navigation.SceneName.DataTransfer;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new DataTransferScene.Input { IsBackButtonVisible = true });
}
