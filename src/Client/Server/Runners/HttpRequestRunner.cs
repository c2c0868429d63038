/*
 * Turns a request context into an HTTP message, sends it and returns status, decoded body, headers
 * and raw text together. Failures in building, sending, checking or decoding come out as
 * ApiRequestException with address and method, while the caller's own cancellation stays an
 * OperationCanceledException. Instances made without a client share the static one.
 */
using System.Net;
using System.Net.Http.Headers;
using System.Text;
using System.Text.Json;
using Hidamari.Client.Assets;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Client.Server.Runners;

/// <summary>Sends the call and reads the answer.</summary>
public sealed class HttpRequestRunner(HttpClient? client = null) : IApiRequestRunner
{
    /// <summary>One for the process, so that connections are used again.</summary>
    public static HttpClient HttpClient { get; } = CreateClient();

    readonly HttpClient client = client ?? HttpClient;

    static HttpClient CreateClient()
    {
        // Running out of this time also raises OperationCanceledException; RequestAsync tells it
        // from the caller's cancellation by looking at the caller's token.
        var client = new HttpClient { Timeout = TimeSpan.FromSeconds(30) };
        NetworkUtility.SetHttpClientDefaultBehaviour(client);
        return client;
    }

    public async Task<ResponseContext<TResponse>> RequestAsync<TRequest, TResponse>(RequestContext<TRequest> requestContext, CancellationToken cancellationToken)
        where TRequest : class where TResponse : ApiResponseBase
    {
        // The strings are joined as they stand, so one of them must bring the slash: "/v1" and
        // "login" would give "/v1login". This runs before the try, so a malformed address surfaces
        // as UriFormatException.
        var uri = new Uri(requestContext.BaseUrl + requestContext.Api);
        var method = requestContext.Method;
        try
        {
            using var request = CreateMessage(uri, requestContext);
            using var response = await World.Current.Tasks.Outside(request, () => client.SendAsync(request, cancellationToken));
            response.EnsureSuccessStatusCode();
            // SendAsync has already buffered the body by default, so a cancellation arriving now
            // does not throw away a complete answer.
            var body = await response.Content.ReadAsStringAsync(CancellationToken.None);
            // Only 200 is accepted: a 404 has already thrown above, but a 204 passes that check
            // and ends here.
            if (response.StatusCode != HttpStatusCode.OK)
                throw new ApiRequestException(uri, method, $"不明なStatusCodeが返却されました. StatusCode:{response.StatusCode}, Message:{body}");
            return new((int)response.StatusCode, Decode<TResponse>(uri, method, body), Collect(response.Headers), body);
        }
        catch (OperationCanceledException e) when (!cancellationToken.IsCancellationRequested)
        {
            // The client gave up waiting: to the player that is a lost connection, not a wish of his own.
            throw new ApiRequestException(uri, method, $"No answer within {client.Timeout.TotalSeconds} seconds.", e);
        }
        catch (Exception e) when (e is OperationCanceledException or ApiRequestException) { throw; }
        catch (HttpRequestException e)
        {
            throw new ApiRequestException(uri, method, $"Message:{e.Message}, uri:{uri}, HResult:{e.HResult}, InnerException:{e.InnerException}", e);
        }
        catch (Exception e) { throw new ApiRequestException(uri, method, e.Message, e); }
    }

    static HttpRequestMessage CreateMessage<TRequest>(Uri uri, RequestContext<TRequest> context) where TRequest : class
    {
        var message = new HttpRequestMessage(context.Method switch
        {
            ApiRequestMethod.Get => HttpMethod.Get,
            ApiRequestMethod.Post => HttpMethod.Post,
            _ => throw new ArgumentOutOfRangeException(nameof(context), context.Method, null),
        }, uri);
        // Skips format checks and reports a refused header by returning false, not by throwing.
        // Content-Type belongs to the content and is set by StringContent below.
        foreach (var (name, value) in context.Headers) message.Headers.TryAddWithoutValidation(name, value);
        if (context.Request != null)
            message.Content = new StringContent(JsonSerializer.Serialize(context.Request, ProtocolJson.Options), Encoding.UTF8, "application/json");
        return message;
    }

    /// <summary>
    /// The JSON text "null" decodes to null without an error, hence the nullable result; an empty
    /// body throws.
    /// </summary>
    static TResponse? Decode<TResponse>(Uri uri, ApiRequestMethod method, string body)
    {
        try { return JsonSerializer.Deserialize<TResponse>(body, ProtocolJson.Options); }
        catch (Exception e) { throw new ApiRequestException(uri, method, $"レスポンスのデシリアライズに失敗しました. response:{body}", e); }
    }

    /// <summary>
    /// Keys are lower case, so look them up that way. Repeated values "a" and "b" become "a, b".
    /// Content headers are not included.
    /// </summary>
    static Dictionary<string, string> Collect(HttpResponseHeaders headers) =>
        headers.ToDictionary(header => header.Key.ToLowerInvariant(), header => string.Join(", ", header.Value));
}
