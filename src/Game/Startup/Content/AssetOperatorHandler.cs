namespace Hidamari.Game.Startup.Content;

/// <summary>Switches that screens flip for the asset layer.</summary>
public sealed class AssetOperatorHandler
{
    /// <summary>In memory only: it survives the return to the first scene, not the end of the process.</summary>
    static bool deleteBundleDirectory;

    public bool IsDownloadConfirmationAllowed { get; set; }
    public void AllowDownloadConfirmation() => IsDownloadConfirmationAllowed = true;
    public void DenyDownloadConfirmation() => IsDownloadConfirmationAllowed = false;

    public bool ShouldDeleteBundleDirectory() => deleteBundleDirectory;
    public void DeleteBundleDirectoryAtNextSystemInitialization() => deleteBundleDirectory = true;
    public void CancelDeleteBundleDirectoryAtNextSystemInitialization() => deleteBundleDirectory = false;
}
