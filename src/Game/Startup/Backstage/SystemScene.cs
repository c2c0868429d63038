/*
 * Prepares and starts what all screens share. PrepareFromPreviousAsync runs the initializer,
 * prepares the shared views and fills the loader's model; FromPreviousAsync then sets the graphics
 * quality and gives that model to the loader's view. The fields are null until Constructor has
 * run.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.Platforms;
using Hidamari.Client.Screens.Loading;
using Hidamari.Game.Startup.Content;

namespace Hidamari.Game.Startup.Backstage;

/// <summary>The scene beside all screens. It rests while the start-up runs, so what that shows lies on objects of its own.</summary>
public sealed class SystemScene : SceneBase
{
    SystemSceneInitializer initializer = null!;
    AssetOperatorHandler assetOperatorHandler = null!;
    ISystemSceneRepository repository = null!;
    LoaderModel loaderModel = null!;
    LoaderView loaderView = null!;
    IAssetManager assetManager = null!;
    GameSettingLocalSaveData settings = null!;

    void Constructor(
        SystemSceneInitializer initializer, AssetOperatorHandler assetOperatorHandler, ISystemSceneRepository repository, LoaderModel loaderModel, LoaderView loaderView,
        IAssetManager assetManager, GameSettingLocalSaveData settings)
    {
        (this.initializer, this.assetOperatorHandler, this.repository) = (initializer, assetOperatorHandler, repository);
        (this.loaderModel, this.loaderView, this.assetManager) = (loaderModel, loaderView, assetManager);
        this.settings = settings;
    }

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        // Download confirmations stay denied until the shared views are prepared and the asset
        // manager has finished waiting, so the wait belongs inside this pair.
        assetOperatorHandler.DenyDownloadConfirmation();
        await initializer.PrepareAsync();
        // The copy lets a view add or remove roots while it prepares. Inactive objects count too,
        // and the views are prepared one after another.
        foreach (var root in Object.Scene!.Roots.ToArray())
            foreach (var view in root.AllBelow<ISharedView>(includeInactive: true)) await view.PrepareAsync();
        loaderModel.Prepare(repository.GetLoadingTips());
        await assetManager.WaitAsync();
        assetOperatorHandler.AllowDownloadConfirmation();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        if (settings.IsSelectHighGraphics()) QualityUtility.SetHighQuality();
        else QualityUtility.SetLowQuality();
        // Relies on the tips that PrepareFromPreviousAsync put into the model.
        loaderView.Initialize(loaderModel);
    }
}
