/*
 * Runs start-up as one asynchronous sequence in PrepareAsync. Settings, platform SDK, error
 * handling and the early services come up before the first request goes out. Two answers of the
 * server then steer PrepareContentAsync: which environment to use and which content version to
 * load. The asset manager made there yields the master data, and the late services run once that
 * is in place. Nothing is caught here, so a failing step ends the sequence and reaches the caller.
 */
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Lifecycle;
using Hidamari.Game.Startup.Content;

namespace Hidamari.Game.Startup.Backstage;

/// <summary>Gets everything ready that screens share. The order is fixed: each step stands on those before it.</summary>
public sealed class SystemSceneInitializer(
    IGlobalSettingsRepository globalSettingsRepository, GlobalSettings globalSettings, UserDataLocalSaveData userSaveData, ResourceLocalSaveData resourceSaveData,
    AppPlatformSdk appPlatformSdk, ExceptionHandler exceptionHandler, RequestChainFactory requestChain, ISystemSceneRepository repository,
    AssetOperatorHandler assetOperatorHandler, AssetManagerFactory assetManagerFactory, AppAssetManager appAssetManager, MasterContainer masterContainer,
    IEnumerable<IStartUpService> services)
{
    public async Task PrepareAsync()
    {
        PrepareGlobalSettings();
        appPlatformSdk.Initialize();
        // The id is read only behind HasSaveData, since there is none before a player exists.
        if (userSaveData.HasSaveData()) appPlatformSdk.SetCrashReportUserId(userSaveData.GetUserId()!);
        exceptionHandler.Run();
        Initialize(StartUpMoment.First);
        requestChain.Install();

        // Must precede PrepareContentAsync, because AssetManagerFactory builds the download
        // address from this environment.
        if (await repository.RequestShouldRedirectToSubmissionEnvironmentAsync()) globalSettings.ServerEnvironment = ServerEnvironment.GetSubMissionEnvironment();
        var version = await repository.RequestVersionApiAsync();
        await PrepareContentAsync(version.Resource);
        masterContainer.SetMasterData(await new RuntimeMemoryDatabaseLoader(appAssetManager).LoadAsync());

        Initialize(StartUpMoment.Last);
        World.Current.Input.MultiTouch = false;
    }

    /// <summary>The records stay in the folder of the production environment, whatever server the game talks to later.</summary>
    void PrepareGlobalSettings()
    {
        LocalSaveDataSettings.Initialize(new AppFileHandler(globalSettingsRepository.GetServerEnvironmentWithoutSaveData()));
        globalSettings.OverrideSettings(globalSettingsRepository.LoadGlobalSettings());
    }

    async Task PrepareContentAsync(string version)
    {
        if (assetOperatorHandler.ShouldDeleteBundleDirectory())
        {
            if (Directory.Exists(BundleConstant.SevraneDirectoryPath)) Directory.Delete(BundleConstant.SevraneDirectoryPath, recursive: true);
            // Cleared only after the deletion: if that throws, the flag stays set and the next
            // preparation in this process tries again.
            assetOperatorHandler.CancelDeleteBundleDirectoryAtNextSystemInitialization();
        }
        var assetManager = await assetManagerFactory.CreateAsync(globalSettings);
        if (assetManager.ShouldUpdate(version)) await assetManager.UpdateVersionAsync(version);
        // Reached only when the update succeeded or wasn't needed, so a failed one leaves the
        // recorded version as it was.
        resourceSaveData.SaveResourceVersion(version);
        appAssetManager.Initialize(assetManager);
    }

    void Initialize(StartUpMoment moment)
    {
        foreach (var service in services)
            if (service.Moment == moment) service.Initialize();
    }
}
