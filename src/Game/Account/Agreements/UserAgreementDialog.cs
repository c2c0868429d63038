namespace Hidamari.Game.Account.Agreements;

/// <summary>Asks for the agreement to the terms of use.</summary>
public sealed class UserAgreementDialog : DialogBase
{
    /// <summary>What closed the dialog: the wish to read the terms, the agreement, or neither.</summary>
    public enum Result { Terms, Next, Close }

    /// <param name="CanAgree">The box can be ticked once the terms were opened.</param>
    public sealed record Input(bool IsAgreed, bool CanAgree) : IDialogInput<Output>;

    public sealed record Output(Result Result, bool IsAgreed);
}
