/*
 * Checks that a player agrees to the version he has read, even if a newer one appears meanwhile.
 * The test class is both the repository and the dialog manager of the model, so the model's
 * questions land in one list and are answered at once.
 */
using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Screens.Dialogs;
using Hidamari.Game.Account.Agreements;

namespace Hidamari.Game.Tests.Account;

public sealed class AgreementTests : IUserAgreementRepository, IDialogManager
{
    readonly List<string> asked = [];
    readonly UserAgreementModel model;
    /// <summary>
    /// 0 until the model saves the first agreement.
    /// </summary>
    int agreed;
    Terms? latest;

    public AgreementTests() => model = new(this, this);

    static Terms Version(int id) => new(id, "Terms", "", "", default);

    int IUserAgreementRepository.GetAgreedTermsId() => agreed;
    void IUserAgreementRepository.SaveAgreedTermsId(int termsId) => agreed = termsId;
    Terms? IUserAgreementRepository.GetLatestTerms() => latest;

    /// <summary>Reads the terms first; meanwhile the next version comes into force.</summary>
    Task<TOutput> IDialogManager.ShowAsync<TOutput>(IDialogInput<TOutput> input, bool enabledTouchBlockerButton)
    {
        // The locked case has to stand before the open one, which would match it too.
        asked.Add(input switch
        {
            TermsDialog.Input read => $"read {read.Terms.Id}",
            UserAgreementDialog.Input { CanAgree: false } => "locked",
            UserAgreementDialog.Input => "open",
            _ => "notice",
        });
        // Only now does the version move on, so the model must save the id it showed, not the
        // latest.
        if (input is TermsDialog.Input) latest = Version(latest!.Id + 1);
        object answer = input switch
        {
            TermsDialog.Input => new TermsDialog.Output(),
            UserAgreementDialog.Input { CanAgree: var canAgree } => new UserAgreementDialog.Output(canAgree ? UserAgreementDialog.Result.Next : UserAgreementDialog.Result.Terms, canAgree),
            _ => new CommonButtonDialog.Output(DialogButtonType.Close),
        };
        // The cast throws if the answer does not fit the dialog that was asked for.
        return Task.FromResult((TOutput)answer);
    }

    [Fact]
    public async Task The_player_agrees_to_what_he_could_read()
    {
        Assert.True(await model.ShowUserAgreementDialogIfNeedAsync());   // nothing is in force yet
        latest = Version(3);
        Assert.True(await model.ShowUserAgreementDialogIfNeedAsync());
        // The locked dialog is answered with a wish to read; afterwards it opens and is agreed to.
        Assert.Equal(["locked", "read 3", "open"], asked);
        Assert.Equal(3, agreed);
        Assert.True(model.ShouldShowUserAgreementDialog());   // the one that came meanwhile

        asked.Clear();
        await model.ShowUserAgreementDialogIfNeedAsync();
        // 3 was agreed to before, so this time a notice comes first.
        Assert.Equal(["notice", "locked", "read 4", "open"], asked);
    }
}
