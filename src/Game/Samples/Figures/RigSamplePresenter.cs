/*
 * Turns the ids in RigSampleFigures into asset paths and loads the three templates through the
 * asset manager, for whoever then copies them onto a stage.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Client.Presentation.Rigs.Brushing;

namespace Hidamari.Game.Samples.Figures;

/// <summary>Loads one figure of each kind, whichever is shown.</summary>
public sealed class RigSamplePresenter(RigSampleFigures figures, IAssetManager assetManager)
{
    /// <summary>
    /// This and the two below hold null until the task from PrepareAsync has ended; read them only
    /// after awaiting it.
    /// </summary>
    public MainRigTemplate MainRigTemplate { get; private set; } = null!;
    public BrushingRigTemplate BrushingRigTemplate { get; private set; } = null!;
    public FrontRigTemplate FrontRigTemplate { get; private set; } = null!;

    public Task PrepareAsync()
    {
        assetManager.Load<MainRigTemplate>(AssetPath.Rig.GetMainPath(figures.MainRigResourceId), loaded => MainRigTemplate = loaded!);
        assetManager.Load<BrushingRigTemplate>(AssetPath.Rig.GetBrushingPath(figures.BrushingRigResourceId, figures.BrushingRigPostureType), loaded => BrushingRigTemplate = loaded!);
        assetManager.Load<FrontRigTemplate>(AssetPath.Rig.GetFrontRigPath(figures.FrontRigResourceId), loaded => FrontRigTemplate = loaded!);
        // The loads above deliver through callbacks, so this one wait covers all three.
        return assetManager.WaitAsync();
    }
}
