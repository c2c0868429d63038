using Hidamari.Client.Core.LocalSaveData;

namespace Hidamari.Game.Tests.Core;

/// <summary>A device's records in a folder of their own. Their place is one for the process, so whoever uses this belongs to the collection "records".</summary>
sealed class TestRecords : IDisposable
{
    public TestRecords() : this(folder => new SimpleFileHandler(folder)) { }

    public TestRecords(Func<string, IFileHandler> open) => LocalSaveDataSettings.Initialize(open(Folder));

    public string Folder { get; } = Directory.CreateTempSubdirectory("records").FullName;

    public void Dispose()
    {
        LocalSaveDataSettings.Reset();
        Directory.Delete(Folder, recursive: true);
    }
}
