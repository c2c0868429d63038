using Hidamari.Game.Restaurant.Days;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>How fast the kitchen works. Walking does not change with it.</summary>
public sealed class MainMapSpeedController(IMainSceneRepository mainSceneRepository)
{
    readonly ReactiveProperty<float> speed = new(1);

    public float Speed => speed.Value;
    public ReadOnlyReactiveProperty<float> SpeedProperty => speed;

    /// <summary>For movements that do not hang on the level of the restaurant.</summary>
    public const float DefaultSpeed = 1;

    public void Prepare() => UpdateCurrentSpeed();
    public void UpdateCurrentSpeed() => speed.Value = mainSceneRepository.GetCurrentStoreSpeed();
}
