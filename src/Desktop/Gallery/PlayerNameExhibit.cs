/*
 * Starts the game up to its title, opens the dialog for the player's name there and types a name
 * into its field.
 */
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Account.PlayerName;

namespace Hidamari.Desktop.Gallery;

/// <summary>A name that is two letters too long, while it is written.</summary>
sealed class PlayerNameExhibit : IExhibit
{
    public string Name => "player-name";
    public double Seconds => 2;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        await Wait.Seconds(13);
        // Forgotten, because the dialog stays open; the wait below notices when its view has come.
        host.World.Scenes.Find(SceneName.Title)!.Find<IDialogManager>()!.ShowAsync(new InputPlayerNameDialog.Input("Neko")).Forget();
        await Wait.Until(() => host.World.Scenes.Find<InputPlayerNameDialogView>() != null);
        await Wait.Seconds(.5);
        var field = host.World.Scenes.Find<InputPlayerNameDialogView>()!.Input.Field;
        field.Focus();
        // Ten letters in Japanese, seven in English.
        field.Text = AppFacts.IsJapanese ? "おひさまねこ店長さん" : "Captain";
    }
}
