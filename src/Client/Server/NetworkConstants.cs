using Hidamari.Protocol;

namespace Hidamari.Client.Server;

public static class NetworkConstants
{
    /// <summary>The status upon which the client renews its token and asks again.</summary>
    public const int TokenRefreshStatus = StatusCode.API_TOKEN_EXPIRED;
}
