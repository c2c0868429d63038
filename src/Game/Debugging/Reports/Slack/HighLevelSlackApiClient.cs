/*
 * Uploads a file in four steps: ask for an address, send the bytes there, complete the upload with
 * message and channel, and wait until the file is shared. The order is fixed, since the address
 * and the file id come from the first answer. The first step that fails ends the run without a
 * retry, and its headers, result and error become the response.
 */
namespace Hidamari.Game.Debugging.Reports.Slack;

/// <summary>Sends a file and shares it, from the first question to the message in the channel.</summary>
public sealed class HighLevelSlackApiClient(SlackApiClient apiClient)
{
    public async Task<HighLevelUploadFileResponse> UploadFileAsync(HighLevelUploadFileRequest request)
    {
        var place = await apiClient.GetUploadUrlExternalAsync(new(request.Bytes.Length, request.FileName) { SnippetType = request.SnippetType, AlternativeText = request.AltText });
        if (place.Result != SlackRequestResult.Success) return CreateErrorResponse(place);

        var sent = await apiClient.UploadFileAsync(new(place.UploadUrl!, request.Bytes));
        if (sent.Result != SlackRequestResult.Success) return CreateErrorResponse(sent);

        var completed = await apiClient.CompleteUploadExternalAsync(
            new([new(place.FileId!, request.FileName)]) { Message = request.Message, ParentTimestamp = request.ParentTimestamp, ChannelId = request.ChannelId });
        if (completed.Result != SlackRequestResult.Success) return CreateErrorResponse(completed);

        await Wait.RealSeconds(.5);
        var shared = await apiClient.WaitUploadFileCompletedAsync(place.FileId!);
        // Headers, text and timestamp come from the last answer, address and file id from the
        // first.
        return shared.Result != SlackRequestResult.Success ? CreateErrorResponse(shared) : new()
        {
            Headers = shared.Headers, Text = shared.Text, UploadUrl = place.UploadUrl, FileId = place.FileId, ParentTimestamp = shared.ParentTimestamp,
        };
    }

    static HighLevelUploadFileResponse CreateErrorResponse(ResponseBase failed) => new() { Headers = failed.Headers, Result = failed.Result, Error = failed.Error };
}
