using Hidamari.Client.Core.Times;

namespace Hidamari.Client.Domain.Agreements;

/// <summary>One version of the terms of use. The paths name text files of the content.</summary>
/// <param name="StartAt">Japan time from which it holds.</param>
public sealed record Terms(int Id, string Title, string TermsOfUsePath, string PrivacyPolicyPath, DateTime StartAt);

public sealed class TermsFactory(MasterContainer masterContainer)
{
    public Terms CreateTerms(int termsId) => Create(masterContainer.Loaded.TermsMasterTable.FindById(termsId).Found(termsId));

    /// <summary>None while no version has started.</summary>
    public Terms? GetLatestTerms(DateTime now) =>
        masterContainer.Loaded.TermsMasterTable.All.Select(Create).Where(terms => terms.StartAt <= now).MaxBy(terms => terms.StartAt);

    static Terms Create(TermsMaster row) => new(
        row.Id, SceneText.UserAgeementDialog.Title.ToText(), row.TermsOfUseTextPath, row.PrivacyPolicyTextPath,
        DateTimeUtility.ConvertStringToDateTimeOrDefault(row.StartAt, DateTime.MinValue));
}
