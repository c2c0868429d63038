namespace Hidamari.Client.Assets.Sevrane.Downloads;

/// <summary>
/// Takes what arrives into a file beside the target and puts it in its place only when it is whole. Ending in any other way leaves the
/// target as it was and nothing beside it.
/// </summary>
/// <param name="expectedSize">None for the length that the server tells.</param>
public sealed class FileStreamDownloadHandler : IDisposable
{
    readonly string filePath, tempPath;
    readonly FileStream fileStream;
    long? fileSize;
    long downloadSize;
    bool disposed, hasCompleted;

    public FileStreamDownloadHandler(string filePath, long? expectedSize = null)
    {
        (this.filePath, fileSize) = (filePath, expectedSize);
        tempPath = filePath + ".temp";
        Directory.CreateDirectory(Path.GetDirectoryName(filePath)!);
        fileStream = new FileStream(tempPath, FileMode.Create, FileAccess.Write, FileShare.ReadWrite, RuntimeConstants.FileStreamBufferSize, FileOptions.Asynchronous);
    }

    public long DownloadSize => Interlocked.Read(ref downloadSize);

    public float Progress => fileSize > 0 ? (float)DownloadSize / fileSize.Value : 0;

    public void ReceiveContentLength(long? length) => fileSize ??= length;

    public async ValueTask ReceiveDataAsync(ReadOnlyMemory<byte> bytes)
    {
        await fileStream.WriteAsync(bytes).ConfigureAwait(false);
        Interlocked.Add(ref downloadSize, bytes.Length);
    }

    /// <exception cref="InvalidDataException">The transfer was cut short, or this is not the file that the catalog means.</exception>
    public void Complete()
    {
        if (fileSize is { } size && size != DownloadSize) throw new InvalidDataException($"{DownloadSize} bytes arrived in place of {size}.");
        fileStream.Flush(flushToDisk: true);
        fileStream.Dispose();
        File.Move(tempPath, filePath, overwrite: true);
        hasCompleted = true;
    }

    public void Dispose()
    {
        if (disposed) return;
        disposed = true;
        // A full disk fails once more when the stream writes what it still holds.
        try { fileStream.Dispose(); }
        catch (IOException) when (!hasCompleted) { }
        if (!hasCompleted) File.Delete(tempPath);
    }
}
