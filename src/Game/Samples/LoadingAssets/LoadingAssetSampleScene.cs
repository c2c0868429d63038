/*
 * Declares the screen with its input, its tester and its services. The fruit id in the input
 * decides which picture the presenter loads; the tester supplies id 1. The presenter asks the
 * fruit factory itself, so the scope names no model.
 */
using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.Samples.LoadingAssets;

/// <summary>Shows one picture: that of the fruit it is asked for.</summary>
public sealed class LoadingAssetSampleScene : SampleScene<LoadingAssetSampleView>
{
    /// <param name="FruitId">1 to 3.</param>
    public sealed record Input(int FruitId) : ISceneInput
    {
        string ISceneInput.Scene => SceneName.LoadingAssetSample;
    }
}

sealed class LoadingAssetSampleSceneTester : AppSceneTester
{
    /// <summary>
    /// Written in full because the property hides the class of the same name.
    /// </summary>
    public override string SceneName => Client.Screens.Navigation.SceneName.LoadingAssetSample;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new LoadingAssetSampleScene.Input(FruitId: 1));
}

public sealed class LoadingAssetSampleLifetimeScope : LifetimeScopeBase
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<LoadingAssetSamplePresenter>().InstancePerLifetimeScope();
    }
}
