/*
 * Builds asset managers by stacking layers: address providers, a downloader, an operator that
 * handles the files and a manager on top. CreateAsync is the path SystemSceneInitializer takes; it
 * wraps the download manager in one that knows the language. The two public embed variants read
 * shipped content instead and need no download dialogs. All managers made here share one reference
 * counter.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Assets.Sevrane.Downloads;
using Hidamari.Client.Assets.Sevrane.Embedded;
using Hidamari.Client.Assets.Sevrane.Managers;
using Hidamari.Client.Assets.Sevrane.Packaged;
using Hidamari.Client.Assets.Sevrane.Storage;
using Hidamari.Client.Core.Builtins;
using Hidamari.Client.Core.Storage;

namespace Hidamari.Game.Startup.Content;

/// <summary>Puts the managers together that a start-up hands to <see cref="AppAssetManager"/>. Content is always downloaded, whatever the settings name.</summary>
public sealed class AssetManagerFactory(
    IDownloadProgressReceiver downloadProgressReceiver, IDialogManager dialogManager, ISceneController sceneController, BuiltinSettings builtinSettings,
    BundleLocalSaveData bundleLocalSaveData, AssetOperatorHandler assetOperatorHandler, AssetReferenceCounter assetReferenceCounter)
{
    static FileAddressProvider ShippedAddresses => new(RuntimeConstants.EmbedAssetsDirectoryPath);

    /// <summary>
    /// Reads the settings at the moment of the call, so environment, platform and language must be
    /// final before it; a later change doesn't reach the finished manager's download address.
    /// </summary>
    public async Task<IAssetManager> CreateAsync(GlobalSettings settings)
    {
        var language = settings.AssetSettings.Language;
        // Scenes take their pictures straight from the open content.
        World.Current.Content.LanguageSuffix = language.AsSuffix();
        return new LanguageAssetManager(await CreateDownloadAssetManagerAsync(settings), language);
    }

    Task<BundleAssetManager> CreateDownloadAssetManagerAsync(GlobalSettings settings)
    {
        // The same directory that SystemSceneInitializer deletes on request, which is why that
        // deletion has to come before this manager is made.
        var files = new FileAddressProvider(BundleConstant.SevraneDirectoryPath);
        // The address is root, platform and a fixed folder: a root of "R" and a platform of "P"
        // give "R/P/Assets".
        var urls = new DownloadUrlProvider($"{settings.ServerEnvironment.AssetDownloadRootUrl}/{settings.AssetSettings.Platform.AsString()}/Assets");
        var downloader = new WebRequestDownloader(urls, files, downloadProgressReceiver, new());
        var storage = new BundleManagerAssetOperator(files, downloader, new AssetEncodeStreamFactory());
        var dialogs = new AssetDialogs(dialogManager, builtinSettings.GetBuiltinText(settings.AssetSettings.Language));
        // The inner operator does the work and the outer one adds questions and retries. GoFirst
        // is handed over as a delegate, to be called only when the player declines or a load
        // fails.
        var withDialogs = new KivoBundleManagerAssetOperator(
            storage, dialogs, sceneController.GoFirst, bundleLocalSaveData, assetOperatorHandler, new StorageFactory().Create());
        return BundleAssetManager.CreateAsync(withDialogs, assetReferenceCounter, isCatalogEmbed: false);
    }

    /// <summary>For a build that carries its content as plain files and built-in objects.</summary>
    public Task<EmbedAssetManager> CreateEmbedAssetManagerAsync(bool isPackaged = false) =>
        EmbedAssetManager.CreateAsync(new EmbedManagerAssetOperator(ShippedAddresses, isPackaged), assetReferenceCounter);

    /// <summary>For a build that carries a whole published pack.</summary>
    public Task<BundleAssetManager> CreateStreamingAssetsAssetManagerAsync(bool isPackaged = false)
    {
        var scrambling = new AssetEncodeStreamFactory();
        // Both branches read the shipped directory. The plain one still requires a downloader, so
        // it gets NullDownloader.
        IBundleManagerAssetOperator storage = isPackaged
            ? new AndroidBundleManagerAssetOperator(ShippedAddresses, scrambling)
            : new BundleManagerAssetOperator(ShippedAddresses, new NullDownloader(), scrambling);
        return BundleAssetManager.CreateAsync(storage, assetReferenceCounter, isCatalogEmbed: true);
    }
}
