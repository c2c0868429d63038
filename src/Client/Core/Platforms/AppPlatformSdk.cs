/*
 * Puts one gate in front of the platform service: the result of its dependency check, which
 * Initialize starts. Crash-report and push calls wait at that gate and run only if the service is
 * available, so they may be made before the check ends. Sign-in does not wait and throws instead.
 */
using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.Platforms;

/// <summary>The way to the platform's service for the whole process. Crash-report calls wait for the service and never fail their caller.</summary>
public sealed class AppPlatformSdk(IAppPlatformService service)
{
    readonly TaskCompletionSource<DependencyStatus> dependencyStatus = new();
    bool isInitialized, remotePushNotificationEnabled;

    /// <summary>A program for another platform sets its own before the first start-up.</summary>
    public static AppPlatformSdk Instance { get; set; } = new(new DesktopPlatformService());

    public void Initialize()
    {
        // A second run would check the service again and then throw at SetResult, which accepts
        // one result only.
        if (isInitialized) return;
        isInitialized = true;
        InitializeAsync().Forget();
    }

    async Task InitializeAsync() => dependencyStatus.SetResult(await service.CheckAndFixDependenciesAsync());

    public Task<DependencyStatus> GetDependencyStatusAsync() => dependencyStatus.Task;

    public void SetCrashReportUserId(string userId)
    {
        Throw.IfArgumentIsNull(userId, nameof(userId));
        WhenAvailable(() => service.SetCrashReportUserId(userId)).Forget();
    }

    public void ResetCrashReportUserId() => SetCrashReportUserId("");

    public void SetCustomKey(string key, string value)
    {
        Throw.IfArgumentIsNull(key, nameof(key));
        Throw.IfArgumentIsNull(value, nameof(value));
        WhenAvailable(() => service.SetCrashReportKey(key, value)).Forget();
    }

    public void SetCustomKeys(CrashReportCustomKeyList list)
    {
        foreach (var (key, value) in list.EnumerateCustomKeys()) SetCustomKey(key, value);
    }

    /// <summary>
    /// Any status but Available drops the action silently. Once the check is done, the action runs
    /// at once on the caller's thread.
    /// </summary>
    async Task WhenAvailable(Action action)
    {
        if (await dependencyStatus.Task == DependencyStatus.Available) action();
    }

    /// <summary>
    /// Empty until EnableRemotePushNotifications has passed the gate, so enable first and ask for
    /// the token afterwards.
    /// </summary>
    public Task<string> GetPushNotificationTokenAsync() => remotePushNotificationEnabled ? service.GetMessagingTokenAsync() : Task.FromResult("");

    public void EnableRemotePushNotifications() => WhenAvailable(() =>
    {
        // Tested inside the action, because several calls may have been waiting for the same
        // check.
        if (remotePushNotificationEnabled) return;
        remotePushNotificationEnabled = true;
        service.EnableMessages();
    }).Forget();

    /// <param name="googleClientId">The ID token that the provider's own sign-in gave.</param>
    public Task<string> GetGoogleIdTokenAsync(string googleClientId) => SignInAsync(new("google", googleClientId));

    public Task<string> GetAppleIdTokenAsync(string appleIdToken, string nonce, string? authorizationCode) =>
        SignInAsync(new("apple", appleIdToken, nonce, authorizationCode));

    async Task<string> SignInAsync(SignInCredential credential)
    {
        // Completion is tested before Result, which would otherwise block the thread until the
        // check ends.
        if (dependencyStatus.Task is not { IsCompletedSuccessfully: true, Result: DependencyStatus.Available })
            throw new InvalidOperationException("GetDependencyStatusAsyncにて利用可能か確認してください");
        return await service.SignInAsync(credential);
    }
}
