using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;

namespace Hidamari.LocalServer.Api;

/// <summary>What players read while the server is closed. Always in both languages: a client without its own shows nothing.</summary>
static class MaintenanceNotice
{
    static readonly Maintenance notice = new()
    {
        Messages =
        [
            new() { Language = "Ja", Message = "もう少し お待ちください。" },
            new() { Language = "En", Message = "Please come back in a moment." },
        ],
    };

    public static void Map(IEndpointRouteBuilder routes) => routes.MapGet("/" + Endpoints.MaintenanceNoticePath, () => Results.Json(notice, ProtocolJson.Options));
}
