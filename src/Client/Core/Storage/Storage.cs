using Hidamari.Client.Core.Exceptions;
using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Core.Storage;

/// <summary>Free room on the disk that holds the game's data, measured anew at each call.</summary>
public interface IStorage
{
    long GetAvailableSize();
    long GetAvailableSizeKB() => GetAvailableSize() / StorageConstants.KB;
    long GetAvailableSizeMB() => GetAvailableSize() / StorageConstants.MB;
    long GetAvailableSizeGB() => GetAvailableSize() / StorageConstants.GB;
}

public static class StorageConstants
{
    public const long KB = 1024, MB = 1024 * KB, GB = 1024 * MB;
}

public sealed class DriveStorage : IStorage
{
    readonly string path;

    public DriveStorage(string path)
    {
        Throw.IfArgumentIsNull(path, nameof(path));
        this.path = path;
    }

    public long GetAvailableSize() => new DriveInfo(path).AvailableFreeSpace;
}

/// <summary>Says that there is so much room, whatever the disk says: to see how a full device behaves.</summary>
public sealed class StandaloneStorage(long simulateSize) : IStorage
{
    public long GetAvailableSize() => simulateSize;
}

public sealed class StorageFactory
{
    public IStorage Create()
    {
        Directory.CreateDirectory(AppFacts.PersistentDataPath);
        return new DriveStorage(AppFacts.PersistentDataPath);
    }
}
