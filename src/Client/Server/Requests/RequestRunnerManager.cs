/*
 * Turns the four public forms of a call into one RequestContext and sends it through the installed
 * chain of runners. Status codes, errors and retries are left to that chain; the codes that the
 * caller declared merely travel along in the context. SetRequestRunner has to come before the
 * first call.
 */
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Requests;

public sealed class RequestRunnerManager(GlobalSettings globalSettings) : IRequestRunnerManager
{
    /// <summary>
    /// Null until a chain is installed. A later installation replaces it for new calls, while a
    /// call under way stays with the chain it began with.
    /// </summary>
    IApiRequestRunner? requestRunner;

    /// <summary>Each start-up installs a chain before its first call.</summary>
    public void SetRequestRunner(IApiRequestRunner requestRunner) => this.requestRunner = requestRunner;

    /// <summary>
    /// With nothing to send, object stands in as the request type and the request is null. The
    /// default arguments are declared on the interface only, so a caller that holds this class
    /// itself must pass all of them.
    /// </summary>
    public Task<TResponse> GetAsync<TResponse>(string api, int[]? controllableStatusCodes, CancellationToken cancellationToken) where TResponse : ApiResponseBase =>
        RequestAsync<object, TResponse>(api, ApiRequestMethod.Get, null, controllableStatusCodes, cancellationToken);

    public Task<TResponse> GetAsync<TRequest, TResponse>(string api, TRequest request, int[]? controllableStatusCodes, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase =>
        RequestAsync<TRequest, TResponse>(api, ApiRequestMethod.Get, request, controllableStatusCodes, cancellationToken);

    public Task<TResponse> PostAsync<TResponse>(string api, int[]? controllableStatusCodes, CancellationToken cancellationToken) where TResponse : ApiResponseBase =>
        RequestAsync<object, TResponse>(api, ApiRequestMethod.Post, null, controllableStatusCodes, cancellationToken);

    public Task<TResponse> PostAsync<TRequest, TResponse>(string api, TRequest request, int[]? controllableStatusCodes, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase =>
        RequestAsync<TRequest, TResponse>(api, ApiRequestMethod.Post, request, controllableStatusCodes, cancellationToken);

    /// <summary>
    /// Being async, it delivers even the missing-chain exception through the returned task, so a
    /// caller sees it on awaiting.
    /// </summary>
    async Task<TResponse> RequestAsync<TRequest, TResponse>(
        string api, ApiRequestMethod method, TRequest? request, int[]? controllableStatusCodes, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        if (requestRunner == null) throw new InvalidOperationException("RequestRunnerManager.SetRequestRunnerを先に呼ぶ必要があります.");
        // The environment is read at each call, since the start-up may switch it.
        var context = new RequestContext<TRequest>(globalSettings.ServerEnvironment.ApiRootUrl, api, method, request, controllableStatusCodes);
        // Only the typed answer goes back to the caller; status, headers and raw content serve the
        // runners alone.
        return (await requestRunner.RequestAsync<TRequest, TResponse>(context, cancellationToken)).Response!;
    }
}
