using Hidamari.Client.Domain.Gachas;
using Hidamari.Client.Presentation.Movies;

namespace Hidamari.Game.Gachas.Performance;

/// <summary>The film of a draw, then a card for each thing that it brought. All of it belongs to the player already, so nothing can be lost here.</summary>
public sealed class GachaPerformanceScene : SceneBase<GachaPerformanceView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.GachaPerformance;

        public GachaResultInfo GachaResultInfo { get; set; } = null!;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        await View.RunAsync();
    }
}

public sealed class GachaPerformanceLifetimeScope : LifetimeScopeBase
{
    public required MoviePlayer MoviePlayer { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<GachaPerformancePresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting(MoviePlayer).As<IMoviePlayer>();
    }
}
