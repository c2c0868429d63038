/*
 * Carries the requests of SlackApiClient over HTTP and turns their outcome into a response object.
 * SendAsync adds the token, sends, and maps transport failures and bad status codes to a result.
 * CallAsync puts the host before an API path, goes through SendAsync and reads the body as a
 * JsonReply, whose Ok chooses between the caller's take and Refuse. Failures end in Fail, so
 * callers look at Result instead of catching.
 */
using System.Net.Sockets;
using System.Text.Encodings.Web;
using System.Text.Json;
using Hidamari.Client.Server.Runners;

namespace Hidamari.Game.Debugging.Reports.Slack;

public sealed partial class SlackApiClient
{
    static readonly JsonSerializerOptions replyJson = new() { PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower }, plainJson = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Fields without a value are left out.</summary>
    static MultipartFormDataContent Form(params ReadOnlySpan<(string Name, string? Value)> fields)
    {
        var form = new MultipartFormDataContent();
        // An empty string counts as no value too, so callers may pass an interpolated null number.
        foreach (var (name, value) in fields)
            if (!string.IsNullOrEmpty(value)) form.Add(new StringContent(value), $"\"{name}\"");
        return form;
    }

    /// <param name="form">None asks by GET.</param>
    /// <param name="take">What a good reply says.</param>
    async Task<TResponse> CallAsync<TResponse, TReply>(string api, HttpContent? form, Action<TResponse, TReply> take) where TResponse : ResponseBase, new() where TReply : JsonReply
    {
        // The api path begins with a slash, so one at the end of the address is cut to avoid a
        // double one.
        var response = await SendAsync<TResponse>(address.TrimEnd('/') + api, form);
        if (response.Result != SlackRequestResult.Success) return response;
        try
        {
            // A body that is the JSON word null deserializes to null; throwing here sends it the
            // same way as malformed JSON.
            var reply = JsonSerializer.Deserialize<TReply>(response.Text!, replyJson) ?? throw new JsonException("The answer is empty.");
            if (reply.Ok) take(response, reply);
            else Refuse(response);
            return response;
        }
        catch (JsonException e) { return Fail(response, SlackRequestResult.DataProcessingError, e.Message); }
    }

    async Task<TResponse> SendAsync<TResponse>(string url, HttpContent? form) where TResponse : ResponseBase, new()
    {
        // The message of an HttpRequestException can name host and port, so the connection error
        // is told by the inner socket error or the bare error kind.
        try
        {
            // Disposing the message disposes its form as well: a form serves one call, and a
            // repeated question needs a new one.
            using var message = new HttpRequestMessage(form == null ? HttpMethod.Get : HttpMethod.Post, new Uri(url)) { Content = form };
            message.Headers.TryAddWithoutValidation("Authorization", "Bearer " + authToken);
            using var answer = await World.Current.Tasks.Outside(HttpRequestRunner.HttpClient.SendAsync(message));
            var response = new TResponse { Headers = answer.Headers.ToDictionary(header => header.Key, header => string.Join(", ", header.Value)), Text = await answer.Content.ReadAsStringAsync() };
            // Result is not set for a good answer, because Success is the zero value of the enum
            // and stands until Fail replaces it.
            return answer.IsSuccessStatusCode ? response : Fail(response, SlackRequestResult.ProtocolError, $"{(int)answer.StatusCode} {answer.ReasonPhrase}");
        }
        catch (HttpRequestException e) { return Fail(new TResponse(), SlackRequestResult.ConnectionError, (e.InnerException as SocketException)?.Message ?? $"{e.HttpRequestError}"); }
        catch (OperationCanceledException) { return Fail(new TResponse(), SlackRequestResult.ConnectionError, "No answer came in time."); }
        catch (Exception e) when (e is UriFormatException or InvalidOperationException or NotSupportedException or FormatException)
        {
            return Fail(new TResponse(), SlackRequestResult.DataProcessingError, "Not a web address, or a token that cannot be sent.");
        }
    }

    /// <summary>
    /// The whole answer becomes the error text. It is read as an argument before Fail clears Text.
    /// </summary>
    static void Refuse(ResponseBase response) => Fail(response, SlackRequestResult.SlackError, response.Text!);

    static TResponse Fail<TResponse>(TResponse response, SlackRequestResult result, string error) where TResponse : ResponseBase
    {
        (response.Result, response.Error, response.Text) = (result, error, null);
        return response;
    }
}
