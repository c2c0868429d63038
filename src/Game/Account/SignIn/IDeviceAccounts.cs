using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Account.SignIn;

/// <summary>The accounts that a phone knows its owner by. Each kind of phone brings those of one provider.</summary>
public interface IDeviceAccounts
{
    /// <summary>None on a device without such accounts.</summary>
    PlatformType? Platform { get; }

    /// <summary>Has the player choose an account.</summary>
    /// <param name="nonce">What the provider signs together with the account.</param>
    Task<AccountProof> ChooseAsync(string provider, string nonce);
}

/// <param name="AuthorizationCode">Only some providers give one.</param>
public sealed record AccountProof(string IdToken, string? AuthorizationCode = null);

/// <summary>A desktop.</summary>
sealed class NoDeviceAccounts : IDeviceAccounts
{
    public PlatformType? Platform => null;

    public Task<AccountProof> ChooseAsync(string provider, string nonce) => throw new NotSupportedException("This device has no accounts.");
}
