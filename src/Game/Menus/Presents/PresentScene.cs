/*
 * Ties the present screen together: the back key goes to the model, and the scope registers one
 * repository for the model and its rows to share, besides what the decoration view adds.
 */
using Hidamari.Game.Reveals.Drops;

namespace Hidamari.Game.Menus.Presents;

/// <summary>The box in which everything waits that the player was given.</summary>
public sealed class PresentScene : SceneBase<PresentView>
{
    protected override void OnBackKey() => View.Model.OnBack();
}

public sealed class PresentLifetimeScope : LifetimeScopeBase<PresentModel>
{
    public required DropDecorationPerformanceView DecorationPerformanceView { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<PresentRepository>().As<IPresentRepository>().InstancePerLifetimeScope();
        DecorationPerformanceView.Register(builder);
    }
}
