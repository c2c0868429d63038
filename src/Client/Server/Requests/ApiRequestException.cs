using Hidamari.Protocol;

namespace Hidamari.Client.Server.Requests;

/// <summary>A call got no usable answer. The message is for the log, never for the player.</summary>
public sealed class ApiRequestException(Uri uri, ApiRequestMethod method, string message, Exception? innerException = null) : Exception(message, innerException)
{
    public Uri Uri { get; } = uri;
    public ApiRequestMethod Method { get; } = method;
}

/// <summary>The server answered with a status that the caller had declared as its own.</summary>
public abstract class ApiStatusCodeException(int statusCode) : Exception($"The server answered with status {statusCode}.")
{
    public int StatusCode { get; } = statusCode;
}

public sealed class ApiStatusCodeException<TResponse>(int statusCode, TResponse response) : ApiStatusCodeException(statusCode) where TResponse : ApiResponseBase
{
    public TResponse Response { get; } = response;
}
