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
    /// <returns>False when nobody answers there.</returns>
    public static bool Use(string address)
    {
        address = address.TrimEnd('/');
        using var http = new HttpClient();
        try
        {
            using var answer = http.Send(new(HttpMethod.Get, address + Endpoints.Version.Path));
            var name = answer.Headers.TryGetValues(LocalServerHost.NameHeader, out var names) ? names.First() : address;
            AppFacts.PersistentDataPath += $"/Elsewhere/{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(name)))[..16]}";
        }
        catch (HttpRequestException) { return false; }
        ServerEnvironment.UseServer(address, address + LocalServerHost.ContentPath);
        return true;
    }
}
