using Hidamari.Engine.Hosting;

namespace Hidamari.Client.Core.Settings;

/// <summary>Where and how the records on this device are kept, and what the game is called elsewhere. Keys and names come from the build: see the project file.</summary>
public static class GlobalConstants
{
    public static string LocalSaveEncryptionKey { get; } = BuildSettings.Get("LocalSaveEncryptionKey");
    public static string LocalSaveEncryptionIv { get; } = BuildSettings.Get("LocalSaveEncryptionIv");
    public static string AppPlatformWebClientId { get; } = BuildSettings.Get("AppPlatformWebClientId");
    public static string LocalSaveDataRootDirectory => AppFacts.PersistentDataPath + "/SaveData";
}
