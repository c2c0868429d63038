namespace Hidamari.Client.Core.Platforms;

public enum DependencyStatus { Available, UnavailableOther }

/// <summary>
/// What the platform offers to programs: proof of who the player is, reports of crashes, messages from outside. A phone has a service
/// for it; the desktop has a small one of its own.
/// </summary>
public interface IAppPlatformService
{
    Task<DependencyStatus> CheckAndFixDependenciesAsync();

    void SetCrashReportUserId(string userId);
    void SetCrashReportKey(string key, string value);

    /// <summary>Exchanges the proof of another provider for an ID token of this service.</summary>
    Task<string> SignInAsync(SignInCredential credential);

    void EnableMessages();
    Task<string> GetMessagingTokenAsync();
}

/// <param name="Provider">"google" or "apple".</param>
public sealed record SignInCredential(string Provider, string IdToken, string? Nonce = null, string? AuthorizationCode = null);
