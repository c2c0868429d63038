using System.Text.Json;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Windows;

namespace Hidamari.Desktop;

/// <summary>The game comes back in the window that the player left.</summary>
static class LastWindow
{
    static string Note => AppFacts.PersistentDataPath + "/window";

    /// <summary>None before the first time, or where the note cannot be read.</summary>
    public static WindowPlace? Place
    {
        get
        {
            try { return JsonSerializer.Deserialize<WindowPlace>(File.ReadAllBytes(Note)); }
            catch (Exception e) when (e is FileNotFoundException or JsonException) { return null; }
        }
        set
        {
            try { File.WriteAllBytes(Note, JsonSerializer.SerializeToUtf8Bytes(value)); }
            catch (IOException fault) { Log.Warning($"The place of the window is not remembered. {fault.Message}"); }
        }
    }
}
