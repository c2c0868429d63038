namespace Hidamari.Game.Samples.ItemIcons;

/// <summary>One item of each kind. It opens only when the content has all that its items need.</summary>
public sealed class ItemIconSampleScene : SampleScene<ItemIconSampleView>;

public sealed class ItemIconSampleLifetimeScope : LifetimeScopeBase<ItemIconSampleModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<ItemIconSamplePresenter>().InstancePerLifetimeScope();
        builder.RegisterType<ItemIconSampleRepository>().As<IItemIconSampleRepository>().InstancePerLifetimeScope();
    }
}
