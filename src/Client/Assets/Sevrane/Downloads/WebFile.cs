using System.Buffers;

namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>GET requests of whole files.</summary>
public static class WebFile
{
    /// <summary>No headers, no decompression and no time limit for the whole, since a large file may take long.</summary>
    public static readonly HttpClient PlainClient = new(new SocketsHttpHandler { UseCookies = false }) { Timeout = Timeout.InfiniteTimeSpan };

    /// <summary>Runs on worker threads, or every piece would wait for the next frame. Only a success puts the file in its place.</summary>
    /// <param name="silence">Ends it when nothing comes any more.</param>
    /// <param name="onPiece">Told the length of each piece, on the worker.</param>
    public static Task GetAsync(
        HttpClient client, string url, FileStreamDownloadHandler target, int bufferSize, SilenceLimit silence, Action<int>? onPiece = null) => Task.Run(() => silence.Watch(async token =>
    {
        using var response = await client.GetAsync(url, HttpCompletionOption.ResponseHeadersRead, token);
        silence.Break();
        response.EnsureSuccessStatusCode();
        target.ReceiveContentLength(response.Content.Headers.ContentLength);
        var buffer = ArrayPool<byte>.Shared.Rent(bufferSize);
        try
        {
            await using var body = await response.Content.ReadAsStreamAsync(token);
            for (int count; (count = await body.ReadAsync(buffer, token)) > 0;)
            {
                silence.Break();
                await target.ReceiveDataAsync(buffer.AsMemory(0, count));
                onPiece?.Invoke(count);
            }
        }
        finally { ArrayPool<byte>.Shared.Return(buffer); }
        target.Complete();
    }));
}
