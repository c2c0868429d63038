using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Hidamari.LocalServer.Pages;

/// <summary>What the game's button "Contact Us" shows in the player's browser.</summary>
static class ContactPage
{
    public static void Map(IEndpointRouteBuilder routes) =>
        routes.MapGet("/contact", () => Results.Stream(typeof(ContactPage).Assembly.GetManifestResourceStream(typeof(ContactPage), "contact.html")!, "text/html; charset=utf-8"));
}
