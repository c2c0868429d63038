using System.Text.Json;
using Hidamari.Engine.Logging;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>Why the server is closed, as its keepers wrote it down.</summary>
static class MaintenanceNotice
{
    /// <summary>In the player's language, else the first text, else nothing: a closed server may lack its notice, and the player must still hear of it.</summary>
    public static async Task<string> DownloadAsync(GlobalSettings settings, CancellationToken token)
    {
        var address = $"{settings.ServerEnvironment.ApiRootUrl}/{Endpoints.MaintenanceNoticePath}";
        try
        {
            var text = await World.Current.Tasks.Outside(HttpRequestRunner.HttpClient.GetStringAsync(address, token));
            var messages = JsonSerializer.Deserialize<Maintenance>(text, ProtocolJson.Options)?.Messages ?? [];
            var language = settings.AssetSettings.Language.ToString();
            return (Array.Find(messages, message => message.Language == language) ?? messages.FirstOrDefault())?.Message ?? "";
        }
        catch (Exception e) when (!token.IsCancellationRequested)
        {
            Log.Warning($"No maintenance notice: {e.Message}");
            return "";
        }
    }
}
