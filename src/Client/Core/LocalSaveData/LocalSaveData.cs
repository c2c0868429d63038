namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>A record of the player on this device: read when it is first asked for, written whole after each change.</summary>
public abstract class LocalSaveData<TData>(string key) where TData : class, new()
{
    readonly JsonLocalSaveData file = new(key);
    TData? data;

    protected TData Data => data ??= file.LoadOrNew<TData>();

    protected void Change(Action<TData> change)
    {
        change(Data);
        file.Save(Data);
    }

    /// <summary>Removes the file; what is in memory stays, and the next change writes it again.</summary>
    public void DeleleSaveData() => file.Delete();
}
