namespace Hidamari.Game.Samples.ItemIcons;

/// <summary>One item of each kind. It opens only when the content has all that its items need.</summary>
public sealed class ItemIconSampleScene : SampleScene<ItemIconSampleView>;

public sealed class ItemIconSampleLifetimeScope : LifetimeScopeBase
{
    public required ItemIconSampleView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<ItemIconSampleModel>().InstancePerLifetimeScope();
        builder.RegisterType<ItemIconSamplePresenter>().InstancePerLifetimeScope();
        builder.RegisterType<ItemIconSampleRepository>().As<IItemIconSampleRepository>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
