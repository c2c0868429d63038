using Hidamari.Game.Domain.Agreements;

namespace Hidamari.Game.Account.Agreements;

/// <summary>Shows the terms of use and the privacy policy.</summary>
public sealed partial class TermsDialog
{
    public sealed record Input(Terms Terms);
    public sealed record Output;
}
