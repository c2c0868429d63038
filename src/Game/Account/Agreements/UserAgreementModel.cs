using Hidamari.Client.Domain.Agreements;

namespace Hidamari.Game.Account.Agreements;

/// <summary>Sees to it that the player has agreed to the terms in force before the game begins.</summary>
public sealed class UserAgreementModel(IUserAgreementRepository repository, IDialogManager dialogManager)
{
    bool doneNoticeUpdatedTermsOnce;

    public bool ShouldShowUserAgreementDialog() => FindTermsToAgree() != null;

    Terms? FindTermsToAgree() => repository.GetLatestTerms() is { } terms && terms.Id != repository.GetAgreedTermsId() ? terms : null;

    /// <summary>False when the player left without agreeing.</summary>
    public async Task<bool> ShowUserAgreementDialogIfNeedAsync()
    {
        // A new version may come into force meanwhile: the player agrees to what he could read.
        if (FindTermsToAgree() is not { } terms) return true;
        await ShowUpdatedTermsDialogIfNeedAsync();
        return await ShowUserAgreementDialogAsync(terms);
    }

    /// <summary>Whoever agreed to an earlier version hears once why he is asked again.</summary>
    async Task ShowUpdatedTermsDialogIfNeedAsync()
    {
        if (repository.GetAgreedTermsId() < 1 || doneNoticeUpdatedTermsOnce) return;
        await dialogManager.TellAsync(SceneText.UserAgeementDialog.Title, SceneText.UserAgeementDialog.UpdateTerms);
        doneNoticeUpdatedTermsOnce = true;
    }

    async Task<bool> ShowUserAgreementDialogAsync(Terms terms)
    {
        for (var input = new UserAgreementDialog.Input(IsAgreed: false, CanAgree: false); ;)
        {
            var output = await dialogManager.ShowAsync(input);
            switch (output.Result)
            {
                case UserAgreementDialog.Result.Terms:
                    await ShowAsync(terms);
                    input = new(output.IsAgreed, CanAgree: true);
                    break;
                case UserAgreementDialog.Result.Next:
                    repository.SaveAgreedTermsId(terms.Id);
                    return true;
                case UserAgreementDialog.Result.Close: return false;
                default: throw new ArgumentOutOfRangeException(nameof(output.Result), output.Result, null);
            }
        }
    }

    /// <summary>The version in force, for whoever wants to read it again.</summary>
    public Task ShowTermsDialogAsync() => repository.GetLatestTerms() is { } terms ? ShowAsync(terms) : Task.CompletedTask;

    Task ShowAsync(Terms terms) => dialogManager.ShowAsync(new TermsDialog.Input(terms));
}
