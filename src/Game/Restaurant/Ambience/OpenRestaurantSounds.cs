/*
 * Joins the murmur, the calls and the kitchen's sounds. Prepare must come before Run: its
 * subscription passes on the current speed at once, so the murmur starts at the right tempo.
 */
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;

namespace Hidamari.Game.Restaurant.Ambience;

/// <summary>All that is heard of an open restaurant besides its music.</summary>
public sealed class OpenRestaurantSounds(
    MainAreaEnvironment environment, MainAreaEnvironmentVoice voice, KitchenSounds kitchenSounds, MainMapSpeedController speed) : IDisposable
{
    readonly CompositeDisposable disposables = [];

    /// <summary>Queues the sounds.</summary>
    public void Prepare()
    {
        environment.Prepare();
        voice.Prepare();
        // The value itself is ignored: it contains the player's setting, while the kitchen's
        // sounds need the bare Nearness.
        environment.EnvCurrentVolume.Subscribe(_ => kitchenSounds.SetVolume(environment.Nearness)).AddTo(disposables);
        speed.SpeedProperty.Subscribe(environment.SetSpeed).AddTo(disposables);
    }

    public void Run()
    {
        environment.Run();
        voice.UpdateNextTime();
    }

    /// <summary>Every frame.</summary>
    public void OnUpdate()
    {
        environment.OnUpdate();
        voice.OnUpdate();
    }

    public void Dispose() => disposables.Dispose();
}
