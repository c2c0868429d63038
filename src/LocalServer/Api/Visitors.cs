using System.Net;
using Microsoft.AspNetCore.Http;

namespace Hidamari.LocalServer.Api;

/// <summary>
/// Web pages in the player's browser reach this server as well as the game does. The browser says which page asks, and under which name it
/// looked the server up: a page can have its own name lead here. For pictures in a page it names no page, but says that another one asks.
/// </summary>
static class Visitors
{
    public static bool IsWelcome(HttpRequest request) =>
        IsThisMachine(request.Host.Host) && request.Headers.Origin.ToString() is var page && (page == "" || page == $"{request.Scheme}://{request.Host}")
        && request.Headers["Sec-Fetch-Site"].ToString() is "" or "none" or "same-origin";

    static bool IsThisMachine(string name) =>
        name.Equals("localhost", StringComparison.OrdinalIgnoreCase) || (IPAddress.TryParse(name.Trim('[', ']'), out var address) && IPAddress.IsLoopback(address));
}
