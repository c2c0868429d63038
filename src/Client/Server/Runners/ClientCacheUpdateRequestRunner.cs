using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Users;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>Takes over what every answer tells of the player and of the time, also when its status is an error.</summary>
public sealed class ClientCacheUpdateRequestRunner(IApiRequestRunner runner, UserData user, AppDateTime dateTime) : IApiRequestRunner
{
    public async Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        var response = await runner.RequestAsync<TRequest, TResponse>(requestContext, cancellationToken);
        user.Update(response.Response);
        dateTime.UpdateFromHeader(response.Headers);
        return response;
    }
}
