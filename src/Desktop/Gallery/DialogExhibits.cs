using System.Globalization;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Account.Agreements;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Startup.Title;
using Hidamari.Game.Ui.Dialogs;
using Hidamari.Game.Ui.Dropdowns;

namespace Hidamari.Desktop.Gallery;

/// <summary>A dialog over the title, as it is after the first questions.</summary>
abstract class DialogExhibit(string name) : IExhibit
{
    public string Name => "dialog-" + name;
    public double Seconds => 1.5;

    public Task BuildAsync(GameHost host)
    {
        CultureInfo.CurrentUICulture = new("ja");
        return OpenAsync(host);
    }

    async Task OpenAsync(GameHost host)
    {
        await RunningGame.StartAsync(host.World);
        await Wait.Seconds(12);
        Show(host.World.Scenes.Find<IDialogManager>()!).Forget();
    }

    protected abstract Task Show(IDialogManager dialogs);
}

sealed class MessageExhibit() : DialogExhibit("message")
{
    protected override Task Show(IDialogManager dialogs) => dialogs.ShowAsync<CommonButtonDialog, CommonButtonDialog.Output>(new CommonButtonDialog.Input(
        "店じまいしますか？", "きょうの営業をおわりにして、\nタイトル画面にもどります。\n売上はちゃんと保存されます。", DialogButtonType.Close | DialogButtonType.Positive, CloseButtonName: "やめる"));
}

sealed class FirstQuestionExhibit : IExhibit
{
    public string Name => "dialog-language";
    public double Seconds => .5;

    public Task BuildAsync(GameHost host)
    {
        CultureInfo.CurrentUICulture = new("ja");
        return OpenAsync(host);
    }

    async Task OpenAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.Boot);
        await Wait.Until(() => host.World.Scenes.Find<AppDropdown>() != null);
        await Wait.Seconds(.5);
        host.World.Scenes.Find<AppDropdown>()!.FadeInItems().Forget();
    }
}

sealed class DownloadQuestionExhibit() : DialogExhibit("download")
{
    protected override Task Show(IDialogManager dialogs) => dialogs.ShowAsync<DownloadSizeDialog, DownloadSizeDialog.Output>(
        new DownloadSizeDialog.Input { DownloadSize = 12_900_000, ConfirmThreshold = 52_428_800, ShouldConfirm = false });
}

sealed class AgreementExhibit() : DialogExhibit("agreement")
{
    protected override Task Show(IDialogManager dialogs) =>
        dialogs.ShowAsync<UserAgreementDialog, UserAgreementDialog.Output>(new UserAgreementDialog.Input(IsAgreed: false, CanAgree: true));
}

sealed class TermsExhibit() : DialogExhibit("terms")
{
    protected override Task Show(IDialogManager dialogs)
    {
        World.Current.Scenes.Find<TitleView>()!.TermsButton.OnPointerClick(new());
        return Task.CompletedTask;
    }
}
