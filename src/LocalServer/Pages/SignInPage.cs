using System.Text.Json;
using Hidamari.LocalServer.Account.Transfers;
using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Hidamari.LocalServer.Pages;

/// <summary>Where a provider would ask the player for his password. This one takes his word for it.</summary>
static class SignInPage
{
    public static void Map(IEndpointRouteBuilder routes, Proofs proofs, ServerClock clock) => routes.MapPost(Endpoints.SignInPagePath, async context =>
    {
        var asked = await JsonSerializer.DeserializeAsync<AccountProofRequest>(context.Request.Body, ProtocolJson.Options, context.RequestAborted);
        await context.Response.WriteAsync(proofs.Write(asked!.Provider, asked.Account, asked.Nonce, clock.Now));
    });
}
