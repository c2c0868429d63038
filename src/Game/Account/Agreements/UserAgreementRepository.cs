using Hidamari.Client.Domain.Agreements;
using Hidamari.Client.Domain.Tutorials;

namespace Hidamari.Game.Account.Agreements;

public interface IUserAgreementRepository
{
    /// <summary>0 when the player never agreed.</summary>
    int GetAgreedTermsId();
    void SaveAgreedTermsId(int termsId);

    /// <summary>The version in force by the server's clock; none when none has started.</summary>
    Terms? GetLatestTerms();
}

public sealed class UserAgreementRepository(UserAgreementLocalSaveData saveData, TermsFactory termsFactory, AppDateTime dateTime) : IUserAgreementRepository
{
    public int GetAgreedTermsId() => saveData.GetAgreedTermsId();
    public void SaveAgreedTermsId(int termsId) => saveData.SaveAgreedTermsId(termsId);
    public Terms? GetLatestTerms() => termsFactory.GetLatestTerms(dateTime.Now);
}
