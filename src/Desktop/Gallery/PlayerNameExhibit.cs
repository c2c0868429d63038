using Autofac;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Account.PlayerName;
using Hidamari.Game.Ui.Dialogs;

namespace Hidamari.Desktop.Gallery;

/// <summary>A name that is two letters too long, while it is written.</summary>
class PlayerNameExhibit : IExhibit
{
    public virtual string Name => "player-name";
    public double Seconds => 2;
    public virtual Task BuildAsync(GameHost host) => ShowAsync(host, "おひさまねこ店長さん", isJapanese: true);

    protected static async Task ShowAsync(GameHost host, string name, bool isJapanese)
    {
        var services = await EmptyScreen.OpenAsync(host.World, new(), isJapanese);
        services.Resolve<IDialogManager>().ShowAsync<InputPlayerNameDialog, InputPlayerNameDialog.Output>(new InputPlayerNameDialog.Input("Neko")).Forget();
        await Wait.Until(() => host.World.Scenes.Find<InputPlayerNameDialogView>() != null);
        await Wait.Seconds(.5);
        var field = host.World.Scenes.Find<InputPlayerNameDialogView>()!.Input.Field;
        field.Focus();
        field.Text = name;
    }
}

sealed class EnglishPlayerNameExhibit : PlayerNameExhibit
{
    public override string Name => "player-name-en";
    public override Task BuildAsync(GameHost host) => ShowAsync(host, "Captain", isJapanese: false);
}
