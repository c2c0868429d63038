using Hidamari.Protocol;

namespace Hidamari.Client.Server.Requests;

/// <summary>
/// The only way to the game server. Every failure that the caller did not declare is shown to the player and ends the caller's flow as
/// cancelled; a declared status comes back as <see cref="ApiStatusCodeException"/>. Paths stand in <see cref="Endpoints"/>.
/// </summary>
public interface IRequestRunnerManager
{
    Task<TResponse> GetAsync<TResponse>(string api, int[]? controllableStatusCodes = null, CancellationToken cancellationToken = default)
        where TResponse : ApiResponseBase;

    Task<TResponse> GetAsync<TRequest, TResponse>(string api, TRequest request, int[]? controllableStatusCodes = null, CancellationToken cancellationToken = default)
        where TRequest : class where TResponse : ApiResponseBase;

    Task<TResponse> PostAsync<TResponse>(string api, int[]? controllableStatusCodes = null, CancellationToken cancellationToken = default)
        where TResponse : ApiResponseBase;

    Task<TResponse> PostAsync<TRequest, TResponse>(string api, TRequest request, int[]? controllableStatusCodes = null, CancellationToken cancellationToken = default)
        where TRequest : class where TResponse : ApiResponseBase;
}
