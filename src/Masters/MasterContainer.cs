namespace Hidamari.Masters;

/// <summary>Holds the master data that the running game reads. Each start-up replaces it; rows taken before stay valid.</summary>
public sealed class MasterContainer
{
    public static MasterContainer Instance { get; } = new();

    MemoryDatabase? database;

    /// <summary>Null before the first successful load. Readers that need rows use <see cref="Loaded"/>.</summary>
    public MemoryDatabase? Database => database;

    /// <summary>The master data, or one clear error when a reader runs before it is there.</summary>
    public MemoryDatabase Loaded => database ?? throw new InvalidOperationException("master data not loaded");

    public void SetMasterData(MemoryDatabase database) => this.database = database;
}
