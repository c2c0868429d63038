using Hidamari.Protocol;

namespace Hidamari.Client.Server.Requests;

/// <summary>One outgoing call on its way through the runners.</summary>
/// <param name="BaseUrl">Without a slash at its end.</param>
/// <param name="Api">The path with its leading slash.</param>
/// <param name="ControllableStatusCodes">What the caller handles itself.</param>
public sealed record RequestContext<TRequest>(
    string BaseUrl, string Api, ApiRequestMethod Method, TRequest? Request = null, IReadOnlyCollection<int>? ControllableStatusCodes = null) where TRequest : class
{
    public Dictionary<string, string> Headers { get; } = [];
}

/// <summary>One answer.</summary>
/// <param name="Headers">Names in lower case; several values of a name are joined by ", ".</param>
/// <param name="Content">The body as it came.</param>
public sealed record ResponseContext<TResponse>(int StatusCode, TResponse? Response, IReadOnlyDictionary<string, string> Headers, string Content)
    where TResponse : ApiResponseBase;
