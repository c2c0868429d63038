/*
 * Links the phone's provider account to the player, undoes the link, or moves the account that it
 * belongs to onto this device. The dialog's answer picks one of three paths. Linking and moving
 * first get a nonce and a proof from SignInAsync and then ask the server who owns the account,
 * since that decides what may follow. New lists of linked ways go into hasLinkedTypes, which the
 * view listens to, and a finished move ends in GoToTitleAsync. The connection display is closed
 * before a dialog opens.
 */
using Hidamari.Game.Account.SignIn;

namespace Hidamari.Game.Account.DataTransfer;

public sealed partial class DataTransferModel
{
    public Task ShowAccountDialogAsync(IPlatform platform) => OneAtATimeAsync(async () =>
    {
        // The dialog is told whether this provider is linked already and whether there is a player
        // to link. An answer that none of the three lines below names ends the work with nothing
        // done.
        var choice = (await dialogs.ShowAsync(new AccountLinkageDialog.Input(platform.Type, hasLinkedTypes.Value.Contains(platform.Type), users.HasUserData()))).Result;
        if (choice == AccountLinkageDialogResult.LinkAccount) await LinkAsync(platform);
        if (choice == AccountLinkageDialogResult.CancelLinkAccount) await CancelLinkAsync(platform);
        if (choice == AccountLinkageDialogResult.DataTransfer) await TransferAsync(platform);
    });

    /// <summary>
    /// An account without an owner is linked at once. If it has one, the player decides: move to
    /// that owner's diner, link all the same, or leave things as they are.
    /// </summary>
    async Task LinkAsync(IPlatform platform)
    {
        var (nonce, idToken) = await SignInAsync(platform, SceneText.DataTransferDialog.DataTransferCancelBody);
        DataTransferAccountUser? owner;
        using (loader.ShowConnection())
        {
            owner = await platform.GetAccountUserAsync(nonce, idToken);
            if (owner == null) hasLinkedTypes.Value = await platform.LinkAsync(nonce, idToken);
        }
        if (owner != null)
        {
            var choice = (await dialogs.ShowAsync(new AccountUserConfirmDialog.Input(owner))).Result;
            if (choice == AccountUserConfirmDialogResult.DataTransfer)
            {
                using (loader.ShowConnection()) await platform.ExecuteDataTransferAsync(nonce, idToken);
                await GoToTitleAsync();
            }
            // Also ends the path of a move that was just carried out, so that neither it nor a
            // refusal reaches the link and its message.
            if (choice != AccountUserConfirmDialogResult.LinkAccount) return;
            using (loader.ShowConnection()) hasLinkedTypes.Value = await platform.LinkAsync(nonce, idToken);
        }
        await dialogs.TellAsync(SceneText.DataTransfer.AccountLinkage, SceneText.DataTransferDialog.AccountLinkageCompletedBody);
    }

    /// <summary>Whoever asks to move is not asked again.</summary>
    async Task TransferAsync(IPlatform platform)
    {
        var (nonce, idToken) = await SignInAsync(platform, SceneText.DataTransferDialog.AccountLinkageCancelBody);
        DataTransferAccountUser? owner;
        using (loader.ShowConnection())
        {
            owner = await platform.GetAccountUserAsync(nonce, idToken);
            // Moves only to an owner that exists; without one the local data stays as it is and
            // the player is told below.
            if (owner != null) await platform.ExecuteDataTransferAsync(nonce, idToken);
        }
        if (owner != null) await GoToTitleAsync();
        else await TellErrorAsync(SceneText.DataTransferDialog.DataTransferFailedBody.ToText());
    }

    async Task CancelLinkAsync(IPlatform platform)
    {
        // Needs no new sign-in. The answer is the list of ways still open, and storing it updates
        // the rows before the message appears.
        using (loader.ShowConnection()) hasLinkedTypes.Value = await platform.CancelLinkageAsync();
        await dialogs.TellAsync(SceneText.DataTransfer.AccountLinkage, SceneText.DataTransferDialog.AccountLinkageCancellationCompletedBody);
    }

    /// <summary>One nonce and one proof serve for everything that follows. Without them nothing does: the player has been told why.</summary>
    async Task<(ServerNonce Nonce, string IdToken)> SignInAsync(IPlatform platform, SceneTextId cancelled)
    {
        // Stands before the try, so a failed request for the nonce is not reported as a failed
        // sign-in but goes on to the caller.
        var nonce = await transfers.CreateNonceAsync();
        string reason;
        try
        {
            // Leaving the using closes the loading display even on an exception, and before the
            // catch blocks run, so it does not cover the error dialog.
            using (loader.Show()) return (nonce, await platform.SignInAsync(nonce));
        }
        catch (OperationCanceledException) { reason = cancelled.ToText(); }
        catch (GooglePlayServiceUnavailableException missing) { reason = SceneText.DataTransferDialog.GooglePlayServiceUnavaiableBody.ToText(missing.Status); }
        catch (SignInException refusal) { reason = SceneText.DataTransferDialog.GoogleAppleSignInErrorBody.ToText(refusal.Code); }
        await TellErrorAsync(reason);
        // Breaks off the caller's remaining steps, which would have no proof to send. It passes
        // through OneAtATimeAsync, which frees the screen for the next try.
        throw new OperationCanceledException(reason);
    }

    Task TellErrorAsync(string body) => dialogs.TellAsync(SceneText.Common.Error, body);
}
