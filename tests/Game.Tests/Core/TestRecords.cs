/*
 * Points the global LocalSaveDataSettings at a new temporary folder, and on disposal resets the
 * settings before it deletes the folder.
 */
using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Game.Tests.Core;

/// <summary>A device's records in a folder of their own.</summary>
sealed class TestRecords : IDisposable
{
    public TestRecords() : this(folder => new SimpleFileHandler(folder)) { }

    public TestRecords(Func<string, IFileHandler> open) => LocalSaveDataSettings.Initialize(open(Folder));

    /// <summary>
    /// The initializer runs before the constructor's body, so the folder exists when open receives
    /// its path.
    /// </summary>
    public string Folder { get; } = Directory.CreateTempSubdirectory("records").FullName;

    public void Dispose()
    {
        LocalSaveDataSettings.Reset();
        Directory.Delete(Folder, recursive: true);
    }
}
