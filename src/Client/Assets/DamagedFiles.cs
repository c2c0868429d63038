using Hidamari.Engine.Logging;

namespace Hidamari.Client.Assets;

/// <summary>Sounds and movies are handed out by path, unread, so only their players find out that a stored file is damaged.</summary>
static class DamagedFiles
{
    /// <summary>Removes such a file from the store: whoever needs it next fetches it anew. Files from elsewhere stay.</summary>
    public static void Forget(string? path)
    {
        if (string.IsNullOrEmpty(path) || !Path.GetFullPath(path).StartsWith(Path.GetFullPath(BundleConstant.SevraneDirectoryPath), StringComparison.Ordinal)) return;
        try { File.Delete(path); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Log.Warning($"The damaged file {path} cannot be removed: {e.Message}"); }
    }
}
