using Hidamari.Client.Core.Settings;
using Hidamari.LocalServer;
using Hidamari.Protocol;
using System.Security.Cryptography;
using System.Text;

namespace Hidamari.Desktop;

/// <summary>A server that runs already, in a terminal of its own.</summary>
static class OtherServer
{
    /// <summary>The records of the player lead to one server alone, so they have a folder for each: known by its seal, since its address may change.</summary>
    /// <returns>What is wrong there; none when the game can be played on it.</returns>
    public static string? Use(string address)
    {
        address = address.TrimEnd('/');
        using var http = new HttpClient { Timeout = TimeSpan.FromSeconds(10) };
        try
        {
            using var answer = http.Send(new(HttpMethod.Get, address + Endpoints.Version.Path), HttpCompletionOption.ResponseHeadersRead);
            if (!answer.Headers.TryGetValues(LocalServerHost.NameHeader, out var names)) return $"What answers at {address} is no server of this game. Is the port right?";
            AppFacts.PersistentDataPath += $"/Elsewhere/{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(names.First())))[..16]}";
        }
        catch (Exception fault) when (fault is HttpRequestException or TaskCanceledException) { return $"Nobody answers at {address}. Is the server running?"; }
        ServerEnvironment.UseServer(address, address + LocalServerHost.ContentPath);
        return null;
    }
}
