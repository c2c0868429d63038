using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Result;

/// <summary>All that a draw brought, at once, and the way to the next draw.</summary>
public sealed class GachaResultScene : SceneBase
{
    public sealed class Input
    {
        public GachaResultInfo GachaResultInfo { get; set; } = null!;
    }

    GachaResultView view = null!;

    void Constructor(GachaResultView view) => this.view = view;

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

    protected override Task OnClickAndroidBackKeyAsync() => view.GoBackAsync();
}

public sealed class GachaResultLifetimeScope : LifetimeScopeBase
{
    public required GachaResultView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<FirstDrawGuide>().InstancePerLifetimeScope();
        builder.RegisterType<GachaResultModel>().InstancePerLifetimeScope();
        builder.RegisterType<GachaResultPresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting((GachaResultScene.Input)Input!);
        builder.RegisterExisting(View);
    }
}
