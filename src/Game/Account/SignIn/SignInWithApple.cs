/*
 * Signs in with the accounts of an Ios device. It checks device, nonce and platform services
 * before the player is asked, then exchanges the chosen account's proof for the token it returns.
 */
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Account.SignIn;

/// <summary>This provider only gets to see the hash of the nonce.</summary>
public sealed class SignInWithApple(IDeviceAccounts accounts, AppPlatformSdk platformSdk) : ISignInWithApple
{
    public bool IsSupportDevice => accounts.Platform == PlatformType.Ios;

    public async Task<string> SignInAsync(string nonce)
    {
        if (!IsSupportDevice) throw new InvalidOperationException($"非サポートのOSです. platform:{PlatformUtility.GetUserPlatform()}");
        if (nonce == null) throw new ArgumentNullException(nameof(nonce), "パラメータがnullです。");
        if (await platformSdk.GetDependencyStatusAsync() is not DependencyStatus.Available and var status) throw new InvalidOperationException($"status:{status}");
        // The hash goes to the provider and the nonce itself to the next call, so that the two can
        // be compared.
        var proof = await accounts.ChooseAsync("apple", NonceUtility.GetSHA256Hash(nonce));
        return await platformSdk.GetAppleIdTokenAsync(proof.IdToken, nonce, proof.AuthorizationCode);
    }
}
