/*
 * Offers the calls that bring files and messages into a chat. An upload goes in order:
 * GetUploadUrlExternalAsync yields an address and a file id, UploadFileAsync sends the bytes
 * there, CompleteUploadExternalAsync shares the id, and WaitUploadFileCompletedAsync polls the
 * file's info until a message timestamp appears. The API methods supply a path, fields and a
 * callback that copies the reply into the response, while CallAsync sends and maps errors. Callers
 * check Result before they use the other values.
 */
using System.Text.Json;

namespace Hidamari.Game.Debugging.Reports.Slack;

/// <summary>The calls to the chat service. Nothing that happens on the way is thrown: each answer says how it went.</summary>
/// <param name="address">Up to the host.</param>
public sealed partial class SlackApiClient(string address, string authToken)
{
    const string GetUploadUrlExternalApi = "/api/files.getUploadURLExternal", CompleteUploadExternalApi = "/api/files.completeUploadExternal";
    const string FileInfoApi = "/api/files.info", PostApi = "/api/chat.postMessage";

    /// <summary>Real seconds after which a file that nobody shares is given up.</summary>
    const double LongestWait = 30;

    public Task<GetUploadUrlExternalResponse> GetUploadUrlExternalAsync(GetUploadUrlExternalRequest request)
    {
        // Escaping keeps a name from breaking the query: "a b.png" with 10 bytes gives
        // ?filename=a%20b.png&length=10, and the optional parts add nothing when empty.
        var query = $"?filename={Uri.EscapeDataString(request.Filename)}&length={request.FileSize}{Optional("alt_txt", request.AlternativeText)}{Optional("snippet_type", request.SnippetType)}";
        return CallAsync<GetUploadUrlExternalResponse, GetUploadUrlExternalJsonResponse>(GetUploadUrlExternalApi + query, null, (response, reply) =>
        {
            (response.UploadUrl, response.FileId) = (reply.UploadUrl, reply.FileId);
            // An Ok without address or id is turned into a refusal, since the next steps of an
            // upload need both.
            if (string.IsNullOrEmpty(reply.UploadUrl) || string.IsNullOrEmpty(reply.FileId)) Refuse(response);
        });
    }

    static string Optional(string name, string? value) => string.IsNullOrEmpty(value) ? "" : $"&{name}={Uri.EscapeDataString(value)}";

    /// <summary>
    /// The address is complete already and the answer is not read as JSON, so this goes to
    /// SendAsync directly and the status code alone decides success.
    /// </summary>
    public Task<UploadFileResponse> UploadFileAsync(UploadFileRequest request) =>
        SendAsync<UploadFileResponse>(request.Url, new MultipartFormDataContent { { new ByteArrayContent(request.Bytes), "\"file\"", "\"file\"" } });

    public Task<CompleteUploadExternalResponse> CompleteUploadExternalAsync(CompleteUploadExternalRequest request) =>
        CallAsync<CompleteUploadExternalResponse, CompleteUploadExternalJsonResponse>(
            CompleteUploadExternalApi,
            Form(("files", Describe(request.Files)), ("channel_id", request.ChannelId), ("thread_ts", request.ParentTimestamp), ("initial_comment", request.Message)),
            (response, reply) =>
            {
                // Only the first file's id is kept, even when several were shared; a missing or
                // empty list counts as refused.
                if (reply.Files is [var first, ..]) response.FileId = first.Id;
                else Refuse(response);
            });

    /// <summary>Names may hold quotes.</summary>
    static string Describe(UploadFile[] files) => JsonSerializer.Serialize(files.Select(file => new { id = file.FileId, title = file.Filename }), plainJson);

    /// <summary>
    /// A null number interpolates to an empty string, which Form leaves out, while a Limit of 1 is
    /// sent as "1".
    /// </summary>
    public Task<FileInfoResponse> GetFileInfoAsync(FileInfoRequest request) => GetFileInfoAsync(Form(
        ("file", request.FileId), ("cursor", request.Cursor), ("count", $"{request.Count}"), ("limit", $"{request.Limit}"), ("page", $"{request.Page}")));

    /// <summary>
    /// A reply that is Ok but has no file still succeeds, with null texts and a size of 0.
    /// </summary>
    Task<FileInfoResponse> GetFileInfoAsync(MultipartFormDataContent form) => CallAsync<FileInfoResponse, FileInfoJsonResponse>(FileInfoApi, form, (response, reply) =>
    {
        (response.FileId, response.FileName, response.FileSize, response.Url) = (reply.File?.Id, reply.File?.Name, reply.File?.Size ?? 0, reply.File?.UrlPrivate);
        // The raw answer is searched because the typed reply has no timestamp. Text is still set
        // here, as it is cleared only on failure.
        response.ParentTimestamp = SlackUtility.GetTimestampFromResponse(response.Text!);
    });

    /// <summary>Until a message shares the file.</summary>
    /// <param name="pollingInterval">Seconds between two questions.</param>
    public async Task<FileInfoResponse> WaitUploadFileCompletedAsync(string fileId, double pollingInterval = .5)
    {
        var clock = World.Current.Clock;
        // The wait stands in the loop's step, so the first question goes out at once and pauses
        // fall between questions.
        for (var end = clock.RealTime + LongestWait; ; await Wait.RealSeconds(pollingInterval))
        {
            var response = await GetFileInfoAsync(new FileInfoRequest(fileId) { Limit = 1 });
            if (response.Result != SlackRequestResult.Success || response.ParentTimestamp != "") return response;
            // Checked after the answer, so at least one question is asked, and the last one may
            // end somewhat later than the limit.
            if (clock.RealTime >= end) return Fail(response, SlackRequestResult.SlackError, $"No message shared the file within {LongestWait} seconds.");
        }
    }

    /// <summary>
    /// The timestamp of the new message comes back as ParentTimestamp; given as
    /// ParentMessageTimestamp of a later request, it places that one in the same thread.
    /// </summary>
    public Task<PostMessageResponse> PostMessageAsync(PostMessageRequest request) => CallAsync<PostMessageResponse, PostMessageJsonResponse>(
        PostApi, Form(("channel", request.Channel), ("text", request.Text), ("thread_ts", request.ParentMessageTimestamp), ("icon_emoji", request.IconName)),
        (response, reply) => response.ParentTimestamp = reply.Ts);
}
