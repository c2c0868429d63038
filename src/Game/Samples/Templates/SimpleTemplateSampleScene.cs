namespace Hidamari.Game.Samples.Templates;

/// <summary>A row of things that look alike: each is a copy of one template.</summary>
public sealed class SimpleTemplateSampleScene : SampleScene<SimpleTemplateSampleView>;

public sealed class SimpleTemplateSampleLifetimeScope : LifetimeScopeBase
{
    public required SimpleTemplateSampleView View { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<SimpleTemplateSampleModel>().InstancePerLifetimeScope();
        builder.RegisterType<SimpleTemplateSamplePresenter>().InstancePerLifetimeScope();
        builder.RegisterExisting(View);
    }
}
