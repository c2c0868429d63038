/*
 * Declares the sound sample screen and registers its presenter once per scope; the view uses the
 * presenter directly, without a model.
 */
namespace Hidamari.Game.Samples.Sounds;

/// <summary>Music, an effect and a voice.</summary>
public sealed class CueSoundSampleScene : SampleScene<CueSoundSampleView>;

public sealed class CueSoundSampleLifetimeScope : LifetimeScopeBase
{
    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterType<CueSoundSamplePresenter>().InstancePerLifetimeScope();
    }
}
