/*
 * Signs in with the accounts of an Android device, and turns the chosen account's proof into the
 * token it returns.
 */
using Hidamari.Client.Core.Platforms;

namespace Hidamari.Game.Account.SignIn;

public sealed class SignInWithGoogle(IDeviceAccounts accounts, AppPlatformSdk platformSdk) : ISignInWithGoogle
{
    public bool IsSupportDevice => accounts.Platform == PlatformType.Android;

    public async Task<string> SignInAsync(string webClientId, string nonce)
    {
        if (!IsSupportDevice) throw new InvalidOperationException($"非サポートのOSです. platform:{PlatformUtility.GetUserPlatform()}");
        // This has a type of its own, so callers can tell missing services from a refusal by the
        // provider.
        if (await platformSdk.GetDependencyStatusAsync() is not DependencyStatus.Available and var status) throw new GooglePlayServiceUnavailableException(status);
        // Built before the dialog opens, so an empty client id or a nonce outside 16 to 500
        // characters fails without asking the player.
        var request = new GoogleClientIdRequest(webClientId, nonce);
        return await platformSdk.GetGoogleIdTokenAsync((await accounts.ChooseAsync("google", request.Nonce)).IdToken);
    }
}
