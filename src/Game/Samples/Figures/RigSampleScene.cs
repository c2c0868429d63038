using Hidamari.Client.Screens.Testers;

namespace Hidamari.Game.Samples.Figures;

public enum RigSampleType { MainUI = 1, MainUIWithEvent, BrushingUI, FrontUI }

/// <summary>The figures of the three kinds that are shown, by their ids in the content.</summary>
public sealed record RigSampleFigures(int MainRigResourceId, int BrushingRigResourceId, int BrushingRigPostureType, int FrontRigResourceId)
{
    public static RigSampleFigures Momo { get; } = new(103010001, DinerCat.Momo, 1, DinerCat.Momo);
}

/// <summary>The game's figures as interfaces show them: on the screen, and in a dialog above it.</summary>
public sealed class RigSampleScene : SampleScene<RigSampleView>
{
    public sealed record Input(RigSampleType InitialRigType, RigSampleFigures Figures) : ISceneInput
    {
        string ISceneInput.Scene => RigSampleLayout.SceneName;
    }
}

sealed class RigSampleSceneTester : AppSceneTester
{
    public override string SceneName => RigSampleLayout.SceneName;
    public override Task<object?> PrepareSceneData(ILifetimeScope services) => Task.FromResult<object?>(new RigSampleScene.Input(RigSampleType.MainUI, RigSampleFigures.Momo));
}

public sealed class RigSampleLifetimeScope : LifetimeScopeBase
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        var input = (RigSampleScene.Input)Input!;
        builder.RegisterExisting(input);
        builder.RegisterExisting(input.Figures);
        builder.RegisterType<RigSamplePresenter>().InstancePerLifetimeScope();
    }
}
