/*
 * Collects the user id and custom keys in memory and writes them to a text file when an exception
 * goes unhandled. The dependency check must run first, since it installs the handler that writes
 * the report. Sign-in returns the given ID token unchanged.
 */
using System.Collections.Concurrent;
using System.Text;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Core.Platforms;

/// <summary>Keeps crash reports as files on this machine. Nobody sends messages to a desktop, and the local server takes a provider's own token.</summary>
public sealed class DesktopPlatformService : IAppPlatformService
{
    readonly ConcurrentDictionary<string, string> keys = [];

    public static string ReportFolder => AppFacts.PersistentDataPath + "/CrashReports";

    public Task<DependencyStatus> CheckAndFixDependenciesAsync()
    {
        // Each call adds another handler; AppPlatformSdk.Initialize sees to it that there is one
        // call per instance.
        AppDomain.CurrentDomain.UnhandledException += (_, e) => WriteReport(e.ExceptionObject);
        return Task.FromResult(DependencyStatus.Available);
    }

    /// <summary>
    /// Shares the dictionary with the custom keys, so a custom key named "user" would replace the
    /// id.
    /// </summary>
    public void SetCrashReportUserId(string userId) => keys["user"] = userId;
    public void SetCrashReportKey(string key, string value) => keys[key] = value;

    public Task<string> SignInAsync(SignInCredential credential) => Task.FromResult(credential.IdToken);

    public void EnableMessages() { }
    public Task<string> GetMessagingTokenAsync() => Task.FromResult("");

    void WriteReport(object failure)
    {
        var report = new StringBuilder($"Hidamari Diner {AppFacts.Version} on {AppFacts.OperatingSystem}\n");
        // Sorted by ordinal, so reports list their keys in the same order; empty values, such as a
        // reset user id, are left out.
        foreach (var (key, value) in keys.OrderBy(pair => pair.Key, StringComparer.Ordinal))
            if (value.Length > 0) report.Append($"{key}: {value}\n");
        Directory.CreateDirectory(ReportFolder);
        File.WriteAllText($"{ReportFolder}/{DateTime.UtcNow:yyyyMMdd-HHmmss}.txt", $"{report}\n{failure}\n");
    }
}
