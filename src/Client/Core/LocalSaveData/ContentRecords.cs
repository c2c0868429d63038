/*
 * Holds two independent records, each stored under its own key. The base class reads a record at
 * the first access to Data, and each setter goes through Change, which writes the whole record
 * back.
 */
namespace Hidamari.Client.Core.LocalSaveData;

/// <summary>The version of the content that was applied last.</summary>
public sealed class ResourceLocalSaveData() : LocalSaveData<ResourceLocalSaveData.JsonData>("ResourceLocalSaveData")
{
    public sealed class JsonData
    {
        public string? ResourceVersion;
    }

    public string? GetResourceVersion() => Data.ResourceVersion;
    public void SaveResourceVersion(string version) => Change(d => d.ResourceVersion = version);
    public bool HasSaveData() => !string.IsNullOrEmpty(Data.ResourceVersion);
}

/// <summary>Whether large downloads ask first, and whether the player ever chose.</summary>
public sealed class BundleLocalSaveData() : LocalSaveData<BundleLocalSaveData.JsonData>("AssetBundleLocalSaveData")
{
    public sealed class JsonData
    {
        /// <summary>
        /// These values hold until a file says otherwise. Choosing true on a fresh record leaves
        /// the first flag as it was, so only the second tells a choice from the default.
        /// </summary>
        public bool ShouldConfirmDownload = true, HasSetShouldConfirmDownload;
    }

    public bool GetShouldConfirmDownload() => Data.ShouldConfirmDownload;
    public bool HasSetShouldConfirmDownload() => Data.HasSetShouldConfirmDownload;
    public void SetShouldConfirmDownload(bool value) => Change(d => (d.ShouldConfirmDownload, d.HasSetShouldConfirmDownload) = (value, true));
}
