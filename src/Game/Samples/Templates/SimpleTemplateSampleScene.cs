namespace Hidamari.Game.Samples.Templates;

/// <summary>A row of things that look alike: each is a copy of one template.</summary>
public sealed class SimpleTemplateSampleScene : SampleScene<SimpleTemplateSampleView>;

public sealed class SimpleTemplateSampleLifetimeScope : LifetimeScopeBase<SimpleTemplateSampleModel>
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<SimpleTemplateSamplePresenter>().InstancePerLifetimeScope();
    }
}
