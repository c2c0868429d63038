using Hidamari.Client.Core.Exceptions;

namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>Names the place where all records are kept; set once at each start-up.</summary>
public sealed class LocalSaveDataSettings
{
    public static LocalSaveDataSettings? Instance { get; private set; }

    public IFileHandler FileHandler { get; private set; } = null!;

    public static void Initialize(IFileHandler fileHandler)
    {
        Throw.IfArgumentIsNull(fileHandler, nameof(fileHandler));
        (Instance ??= new()).FileHandler = fileHandler;
    }

    /// <summary>Once in the life of the process, before any scene exists.</summary>
    public static void Reset() => Instance = null;
}
