/*
 * Checks a chosen game against its period, then takes one of three ways: a notice that it is not
 * open, a stage dialog for the puzzle, or straight on to the scene of the game. Both ways into
 * play meet in GoToAsync, which may ask once more before it changes the scene.
 * MiniGameTransitionModel shares the notice through TellNotOpenAsync.
 */
using Hidamari.Client.Domain;
using Hidamari.Client.Domain.MiniGames;
using Hidamari.Client.Domain.MiniGames.Puzzle;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Puzzle;

namespace Hidamari.Game.MiniGames.Entry;

/// <summary>The way from the card of a game into it. A card may stand there longer than its game is open, so each tap looks at the clock again.</summary>
public sealed class MiniGameOpener(ISceneController sceneController, IDialogManager dialogManager, PuzzleFactory puzzleFactory, AppDateTime dateTime)
{
    public async Task OpenAsync(MiniGame game)
    {
        if (!IsOpen(game.StartAt, game.EndAt)) await TellNotOpenAsync();
        else if (game.GameType == MiniGameType.Puzzle) await OpenPuzzleAsync(game);
        else await GoToAsync(game, SceneOf(game), new(game.Id));
    }

    async Task OpenPuzzleAsync(MiniGame game)
    {
        var miniGameId = game.Id;
        // Without a stage at this moment the dialog is skipped and the notice below is shown.
        if (puzzleFactory.CreateStageAll(miniGameId, dateTime.Now).Length > 0)
        {
            var stage = (await dialogManager.ShowAsync(new PuzzleStageSelectDialog.Input(miniGameId))).SelectedStage;
            if (stage == null) return;
            // The stage may have closed while the dialog stood open, so the clock is read again; a
            // closed one falls through to the notice.
            if (IsOpen(stage.StartAt, stage.EndAt))
            {
                await GoToAsync(game, SceneName.Puzzle, new PuzzleScene.Input(miniGameId, stage));
                return;
            }
        }
        await TellNotOpenAsync();
    }

    bool IsOpen(DateTime startAt, DateTime endAt) => new Period(startAt, endAt).Contains(dateTime.Now);

    /// <summary>
    /// Puzzle has no arm because OpenAsync sends it elsewhere first; a new game type without an arm
    /// throws here.
    /// </summary>
    static string SceneOf(MiniGame game) => game.GameType switch
    {
        MiniGameType.CatRun => SceneName.CatRun,
        MiniGameType.Tower => SceneName.Tower,
        MiniGameType.Cooking => SceneName.Cooking,
        _ => throw new InvalidOperationException($"未定義のミニゲームが選択されました。{game}"),
    };

    /// <summary>Whoever has never scored in a game reads first what it is about.</summary>
    async Task GoToAsync(MiniGame game, string sceneName, MiniGameScene.Input input)
    {
        // Both scores must be 0: with 0 and 1200 the help is skipped.
        var isNew = game is { HighScore: 0, PermanentHighScore: 0 };
        if (isNew && !(await dialogManager.ShowAsync(new MiniGameHelpDialog.Input([game.Id], IsBeforeGame: true))).IsPositive) return;
        sceneController.GoNext(SceneHistoryBehaviour.Clear, sceneName, input);
    }

    public Task TellNotOpenAsync() => dialogManager.TellAsync(SceneText.Common.Confirm, SceneText.MiniGameSelect.NotOpen);
}
