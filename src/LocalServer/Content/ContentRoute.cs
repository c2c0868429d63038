using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Hidamari.LocalServer.Content;

/// <summary>Hands out whole files of the content, as they are.</summary>
internal static class ContentRoute
{
    public const string Root = "/content";

    /// <summary>Desktop clients ask for the same files as phones of this kind.</summary>
    private const string Platform = "iOS";

    public static void Map(IEndpointRouteBuilder routes, ContentFolder content) =>
        routes.MapGet($"{Root}/{Platform}/Assets/{{**path}}", (string path, string? v) =>
            content.Find(Platform, path, v) is { } file ? Results.File(file, "application/octet-stream") : Results.NotFound());
}
