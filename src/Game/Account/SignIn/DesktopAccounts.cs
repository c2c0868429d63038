/*
 * Lets a desktop that acts as a phone go through signing in. ChooseAsync shows a dialog in which
 * one picks an account or a failure; for an account, SignAsync posts it with the provider and the
 * nonce to a page of the server, and the answer becomes the proof. A chosen failure is thrown as
 * an exception.
 */
using System.Text.Json;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Server.Runners;
using Hidamari.Protocol;

namespace Hidamari.Game.Account.SignIn;

/// <summary>Stands in for the accounts of a phone on a desktop that acts as one. The server at hand plays the provider.</summary>
public sealed class DesktopAccounts(IDialogManager dialogs) : IDeviceAccounts
{
    /// <summary>
    /// Decides which sign-in accepts this device: SignInWithApple asks for Ios, SignInWithGoogle
    /// for Android.
    /// </summary>
    public PlatformType? Platform => PlatformUtility.ActsAs;

    public async Task<AccountProof> ChooseAsync(string provider, string nonce)
    {
        var choice = await dialogs.ShowAsync(new DesktopAccountsDialog.Input());
        // Cancel falls to the last case, since a change of mind has to end as a cancellation.
        return choice.Result switch
        {
            DesktopAccountsDialogResult.Account => new(await SignAsync(new(provider, choice.Account, nonce))),
            DesktopAccountsDialogResult.NoService => throw new GooglePlayServiceUnavailableException(DependencyStatus.UnavailableOther),
            DesktopAccountsDialogResult.Error => throw new SignInException("10", "DEVELOPER_ERROR"),
            _ => throw new OperationCanceledException(),
        };
    }

    static async Task<string> SignAsync(AccountProofRequest account)
    {
        using var body = new StringContent(JsonSerializer.Serialize(account, ProtocolJson.Options));
        var page = new Uri(ServerEnvironment.GetProductionEnvironment().ApiRootUrl + Endpoints.SignInPagePath);
        try
        {
            // An error status and a lost connection both end in the catch below. A 404 gives the
            // code "404"; a failure without any status gives "offline".
            using var answer = await World.Current.Tasks.Outside(HttpRequestRunner.HttpClient.PostAsync(page, body));
            return await answer.EnsureSuccessStatusCode().Content.ReadAsStringAsync();
        }
        // Another server need not have such a page.
        catch (HttpRequestException fault) { throw new SignInException(fault.StatusCode is { } status ? $"{(int)status}" : "offline", fault.Message, fault); }
    }
}
