/*
 * Notes the path of each call in a short history and hands that to the crash reporter before
 * passing the call on unchanged.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>Lets crash reports name the last nine calls.</summary>
public sealed class CrashReportRequestRunner(IApiRequestRunner runner, AppPlatformSdk appPlatformSdk) : IApiRequestRunner
{
    /// <summary>
    /// Static, so the history is shared by all instances and outlasts a newly built chain.
    /// </summary>
    static readonly CrashReportCustomKeyList history = CrashReportCustomKeyList.Numbered("api_history_", 9);

    public Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        // Recorded before the call runs, so one that fails or crashes is already listed.
        history.Update(requestContext.Api);
        appPlatformSdk.SetCustomKeys(history);
        return runner.RequestAsync<TRequest, TResponse>(requestContext, cancellationToken);
    }
}
