/*
 * Asks which account to sign in with, or which failure to play through. Each button of the view
 * leads to one call on the model, and the first such call ends the dialog. DesktopAccounts turns
 * the result into a proof or an exception.
 */
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Account.SignIn;

public enum DesktopAccountsDialogResult { Cancel, Account, NoService, Error }

/// <summary>What a phone would ask, and what can go wrong there.</summary>
public sealed class DesktopAccountsDialog : DialogBase
{
    public sealed record Input : IDialogInput<Output>;

    /// <summary>
    /// Account is filled only when Result is Account; the other results leave it empty.
    /// </summary>
    public sealed record Output(DesktopAccountsDialogResult Result, string Account = "");
}

public sealed class DesktopAccountsDialogModel : DialogModelBase
{
    public void Choose(string account) => ResultCompletionSource.TrySetResult(new DesktopAccountsDialog.Output(DesktopAccountsDialogResult.Account, account));
    public void SetResult(DesktopAccountsDialogResult result) => ResultCompletionSource.TrySetResult(new DesktopAccountsDialog.Output(result));
}

public sealed class DesktopAccountsDialogView : DialogViewBase
{
    public required TextButton[] AccountButtons { get; init; }
    public required TextButton NoServiceButton { get; init; }
    public required TextButton ErrorButton { get; init; }

    DesktopAccountsDialogModel model = null!;

    void Constructor(DesktopAccountsDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        // The name of the button's object is handed on as the account, so renaming these objects
        // would change who signs in.
        foreach (var button in AccountButtons) button.OnClickAsObservable.Subscribe(_ => model.Choose(button.Object.Name)).AddTo(this);
        // Phones of the other kind cannot lack theirs.
        NoServiceButton.IsEnable = PlatformUtility.ActsAs != PlatformType.Ios;
        NoServiceButton.OnClickAsObservable.Subscribe(_ => model.SetResult(DesktopAccountsDialogResult.NoService)).AddTo(this);
        ErrorButton.OnClickAsObservable.Subscribe(_ => model.SetResult(DesktopAccountsDialogResult.Error)).AddTo(this);
        return Task.CompletedTask;
    }

    /// <summary>
    /// DesktopAccounts turns this result into an OperationCanceledException, as for a player who
    /// changed his mind.
    /// </summary>
    protected override void OnAndroidBackKeyCore() => model.SetResult(DesktopAccountsDialogResult.Cancel);
}
