/*
 * Ties the result view to the scene's life: the input carries the draw in, the scope registers the
 * helpers, and arrival starts the reveal.
 */
using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Result;

/// <summary>All that a draw brought, at once, and the way to the next draw.</summary>
public sealed class GachaResultScene : SceneBase<GachaResultView>
{
    public sealed class Input : ISceneInput
    {
        string ISceneInput.Scene => SceneName.GachaResult;

        public GachaResultInfo GachaResultInfo { get; set; } = null!;
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        // Runs until the reveal and all that follows it are over, not just until it has begun.
        await View.RunAsync();
    }

    /// <summary>
    /// Works while the buttons are locked, since it goes straight to the view.
    /// </summary>
    protected override Task OnClickAndroidBackKeyAsync() => View.GoBackAsync();
}

public sealed class GachaResultLifetimeScope : LifetimeScopeBase<GachaResultModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<FirstDrawGuide>().InstancePerLifetimeScope();
        builder.RegisterType<GachaResultPresenter>().InstancePerLifetimeScope();
    }
}
