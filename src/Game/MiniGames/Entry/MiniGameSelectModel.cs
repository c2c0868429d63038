/*
 * Holds the open games for the selection screen and answers its help and back buttons.
 * PrepareAsync has to finish before Games is read, as the list is empty until then.
 */
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Game.MiniGames.Results;

namespace Hidamari.Game.MiniGames.Entry;

public sealed class MiniGameSelectModel(
    ISceneController sceneController, IDialogManager dialogManager, MiniGameFactory miniGameFactory, MiniGameResults results, AppDateTime dateTime)
{
    /// <summary>Those that are open, the most important first.</summary>
    public IReadOnlyList<MiniGame> Games { get; private set; } = [];

    public async Task PrepareAsync()
    {
        await results.SendUnsentAsync();
        // The sort is stable, so games of equal priority keep the order in which the factory gave
        // them.
        Games = [.. miniGameFactory.CreateMiniGameAll(dateTime.Now).OrderByDescending(game => game.Priority)];
    }

    public void ShowHelp() => dialogManager.ShowAsync(new MiniGameHelpDialog.Input([.. Games.Select(game => game.Id)])).Forget();

    public void GoBack() => sceneController.BackOr(SceneName.MainFieldScene);
}
