using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Hidamari.LocalServer.Content;

/// <summary>Hands out whole files of the content, as they are.</summary>
static class ContentRoute
{
    public const string Root = "/content";

    public static void Map(IEndpointRouteBuilder routes, ContentFolder content)
    {
        // Desktop clients ask for the same files as phones of this kind.
        Map("iOS/Assets", "application/octet-stream");
        Map("Notices", "image/png");

        void Map(string area, string type) => routes.MapGet($"{Root}/{area}/{{**path}}", (string path, string? v) =>
            content.Find(area, path, v) is { } file ? Results.File(file, type) : Results.NotFound());
    }
}
