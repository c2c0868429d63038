using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Presentation.Movies;

namespace Hidamari.Game.Gachas.Performance;

/// <summary>The film of a draw, then a card for each thing that it brought. All of it belongs to the player already, so nothing can be lost here.</summary>
public sealed class GachaPerformanceScene : SceneBase
{
    public sealed class Input
    {
        public GachaResultInfo GachaResultInfo { get; set; } = null!;
    }

    GachaPerformanceView view = null!;

    void Constructor(GachaPerformanceView view) => this.view = view;

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await view.RunAsync();
    }
}

public sealed class GachaPerformanceLifetimeScope : LifetimeScopeBase
{
    public required GachaPerformanceView View { get; init; }
    public required MoviePlayer MoviePlayer { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<GachaPerformancePresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting((GachaPerformanceScene.Input)Input!);
        builder.RegisterExisting(MoviePlayer).As<IMoviePlayer>();
        builder.RegisterExisting(View);
    }
}
