using System.Net.Http.Headers;
using System.Runtime.InteropServices;

namespace Hidamari.Client.Assets;

public static class NetworkUtility
{
    /// <summary>Headers that every later request of the client carries: who asks, and that nobody on the way may answer from memory.</summary>
    public static void SetHttpClientDefaultBehaviour(HttpClient client)
    {
        client.DefaultRequestHeaders.TryAddWithoutValidation("User-Agent", $"Mozilla/5.0 {RuntimeInformation.OSDescription}");
        client.DefaultRequestHeaders.CacheControl = new CacheControlHeaderValue
        {
            NoCache = true, NoStore = true, MustRevalidate = true, ProxyRevalidate = true, MaxAge = TimeSpan.Zero, SharedMaxAge = TimeSpan.Zero,
        };
    }
}
