using Hidamari.Engine.Logging;

namespace Hidamari.Engine.Sound;

/// <summary>The sheets in memory, by name.</summary>
/// <param name="folder">Relative paths begin here.</param>
public sealed class CueSheets(string folder)
{
    readonly Dictionary<string, CueSheet> sheets = [];
    readonly Dictionary<string, Task<CueSheet?>> loading = [];

    public string Folder => folder;

    /// <summary>When not, a sheet is there as soon as <see cref="Load"/> returns, so that every simulated run goes the same way.</summary>
    internal bool LoadsInBackground { get; set; }

    public bool IsLoading => loading.Count > 0;

    /// <summary>None while it loads, or when it could not be read.</summary>
    public CueSheet? Find(string name) => sheets.GetValueOrDefault(name);

    /// <summary>Starts to load a sheet; one of the same name gives way. A damaged one is reported and stays missing.</summary>
    public void Load(string name, string path, string? wavesPath = null)
    {
        loading[name] = LoadsInBackground ? Task.Run(() => Read(name, path, wavesPath, decode: true)) : Task.FromResult(Read(name, path, wavesPath, decode: false));
        if (!LoadsInBackground) TakeLoaded();
    }

    public void Add(CueSheet sheet) => sheets[sheet.Name] = sheet;

    internal void Remove(string name)
    {
        loading.Remove(name);
        sheets.Remove(name);
    }

    internal void TakeLoaded()
    {
        if (!IsLoading) return;
        foreach (var (name, task) in loading)
        {
            if (!task.IsCompleted) continue;
            loading.Remove(name);
            if (task.Result is { } sheet) Add(sheet);
        }
    }

    CueSheet? Read(string name, string path, string? wavesPath, bool decode)
    {
        try
        {
            var sheet = CueSheetFile.Open(name, Path.Combine(folder, path), string.IsNullOrEmpty(wavesPath) ? null : Path.Combine(folder, wavesPath));
            if (decode) sheet.DecodeShortWaves();
            return sheet;
        }
        catch (Exception e) when (e is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Warning($"The sounds of {name} cannot be loaded: {e.Message}");
            return null;
        }
    }
}
