using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field;

namespace Hidamari.Game.Samples.Fields;

/// <summary>The restaurant's field alone: floor, furniture and cats, without anybody who runs the place.</summary>
public sealed class GridTestScene : SampleScene<GridTestView>
{
    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        View.Run();
    }
}

public sealed class GridTestLifetimeScope : LifetimeScopeBase
{
    public required FieldStage Field { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        Field.Register(builder);
    }
}

public sealed class GridTestView : Component, ISceneView
{
    FieldManager fieldManager = null!;

    void Constructor(FieldManager fieldManager) => this.fieldManager = fieldManager;

    public Task PrepareAsync() => fieldManager.PrepareFromPreviousAsync(FieldConstant.SceneType.Main, groupId: 0);

    /// <summary>In the restaurant, walls rise where the camera comes. Here all of them stand, with the lamps that hang on them.</summary>
    public void Run()
    {
        fieldManager.Run(isCharacterInstantiate: true);
        fieldManager.FieldObjectView.Model.ChangeVisibleAllFurniture(true);
    }
}
