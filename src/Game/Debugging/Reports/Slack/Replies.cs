/*
 * Gives the JSON answers the types into which SlackApiClient.CallAsync deserializes them. Property
 * names count, since a snake_case policy reads UploadUrl from upload_url, and a key missing from
 * the answer leaves null, false or 0.
 */
namespace Hidamari.Game.Debugging.Reports.Slack;

/// <summary>What the service writes, as far as it is read here.</summary>
public abstract record JsonReply(bool Ok);

public sealed record GetUploadUrlExternalJsonResponse(bool Ok, string? UploadUrl, string? FileId) : JsonReply(Ok);

public sealed record CompleteUploadExternalJsonResponse(bool Ok, CompleteUploadExternalJsonResponseFile[]? Files) : JsonReply(Ok);
public sealed record CompleteUploadExternalJsonResponseFile(string? Id);

public sealed record FileInfoJsonResponse(bool Ok, FileInfoJsonResponseFile? File) : JsonReply(Ok);
public sealed record FileInfoJsonResponseFile(string? Id, long Size, string? Name, string? UrlPrivate);

public sealed record PostMessageJsonResponse(bool Ok, string? Ts) : JsonReply(Ok);
