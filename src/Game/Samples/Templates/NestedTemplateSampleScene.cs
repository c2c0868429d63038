namespace Hidamari.Game.Samples.Templates;

/// <summary>A box with things in it: a template that copies another.</summary>
public sealed class NestedTemplateSampleScene : SampleScene<NestedTemplateSampleView>;

public sealed class NestedTemplateSampleLifetimeScope : LifetimeScopeBase<NestedTemplateSampleModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<NestedTemplateSamplePresenter>().InstancePerLifetimeScope();
    }
}
