namespace Hidamari.Game.Account.DataTransfer;

/// <summary>Moves the player's account to another device.</summary>
public sealed class DataTransferScene : SceneBase
{
    public sealed class Input
    {
        /// <summary>Else the footer leads on.</summary>
        public bool IsBackButtonVisible { get; set; }
        public bool EnableTimeCycleObserve { get; set; }
    }

    DataTransferView view = null!;

    void Constructor(DataTransferView view) => this.view = view;

    public override void Initialize(object? data) => base.Initialize(data as Input ?? throw new ArgumentOutOfRangeException(nameof(data), "パラメータが正しくありません"));

    public override async Task PrepareFromPreviousAsync()
    {
        await base.PrepareFromPreviousAsync();
        await view.PrepareAsync();
    }

    public override async Task FromPreviousAsync()
    {
        await base.FromPreviousAsync();
        view.Run();
    }

    protected override Task OnClickAndroidBackKeyAsync()
    {
        view.GoBack();
        return Task.CompletedTask;
    }
}

public sealed class DataTransferLifetimeScope : LifetimeScopeBase
{
    public required DataTransferView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterInstance((DataTransferScene.Input)Input!);
        builder.RegisterType<DataTransferModel>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
