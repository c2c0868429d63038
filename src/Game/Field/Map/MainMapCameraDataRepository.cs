using Hidamari.Client.Core.GameSettings;

namespace Hidamari.Game.Field.Map;

/// <summary>How the map's camera moves.</summary>
public interface IMainMapCameraDataRepository
{
    /// <summary>Half the height of the closest and the widest view.</summary>
    float ZoomMin { get; }
    float ZoomMax { get; }
    float TutorialZoomMax { get; }

    /// <summary>Share of the view that one pixel of a pinch changes. A mouse is a finger too, so the one for mobiles counts everywhere.</summary>
    float ZoomPowerForEditor { get; }
    float ZoomPowerForMobile { get; }
    float ZoomPowerForStandalone { get; }

    /// <summary>How far the camera may leave the map when it is closest.</summary>
    float GetOutOfBoundsTolerance(bool isTutorial);

    /// <summary>Share of the speed that a glide keeps for each unit of its time, and how fast that time runs.</summary>
    float InertiaKeepRatio { get; }
    float InertiaTimeScale { get; }

    /// <summary>Share of the way to the finger that the map catches up in a frame.</summary>
    float TrackingRatio { get; }
}

public sealed class MainMapCameraDataRepository(GameSettingFactory settings) : IMainMapCameraDataRepository
{
    readonly Dictionary<string, float> read = [];

    public float ZoomMin => Read(MainAreaConstant.MainMapCameraZoomMinKey);
    public float ZoomMax => Read(MainAreaConstant.MainMapCameraZoomMaxKey);
    public float TutorialZoomMax => Read(MainAreaConstant.MainMapCameraTutorialZoomMaxKey);
    public float ZoomPowerForEditor => Read(MainAreaConstant.MainCameraZoomPowerForEditorKey);
    public float ZoomPowerForMobile => Read(MainAreaConstant.MainCameraZoomPowerForMobileKey);
    public float ZoomPowerForStandalone => Read(MainAreaConstant.MainCameraZoomPowerForStandaloneKey);
    public float InertiaKeepRatio => Read(MainAreaConstant.MainMapInertiaKeepRatioKey);
    public float InertiaTimeScale => Read(MainAreaConstant.MainMapInertiaTimeScaleKey);
    public float TrackingRatio => Read(MainAreaConstant.MainMapTrackingRatioKey);

    public float GetOutOfBoundsTolerance(bool isTutorial) =>
        Read(isTutorial ? MainAreaConstant.MainCameraTutorialOutOfBoundsToleranceKey : MainAreaConstant.MainCameraOutOfBoundsToleranceKey);

    float Read(string key) => read.TryGetValue(key, out var value) ? value : read[key] = settings.GetFloat(key, 0);
}
