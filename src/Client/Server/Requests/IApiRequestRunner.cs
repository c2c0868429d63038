using Hidamari.Protocol;

namespace Hidamari.Client.Server.Requests;

/// <summary>One link of the chain that every call runs through: it may act before the next link inward and after it.</summary>
public interface IApiRequestRunner
{
    Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken = default)
        where TRequest : class where TResponse : ApiResponseBase;
}
