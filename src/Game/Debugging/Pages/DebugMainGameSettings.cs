namespace Hidamari.Game.Debugging.Pages;

/// <summary>Switches of the main-game pages, for as long as the program runs. Code that is being tried out may ask them; the game itself does not.</summary>
public sealed class DebugMainGameSettings
{
    public static DebugMainGameSettings Instance { get; } = new();

    public bool ForceChangeTimeCycle { get; set; }
    public ReactiveProperty<bool> DisableChangeTimeCycle { get; } = new();

    public bool IsCameraDebugEnabled { get; set; }
    public float ZoomPower { get; set; } = 1;
    public float CameraInertiaKeepRatio { get; set; }
    public float CameraInertiaTimeScale { get; set; }
    public float CameraTrackingRatio { get; set; }

    public bool EnableStoreDebug { get; set; }
    public List<int> WaitingQueueRequiredSeats { get; } = [];

    /// <summary>Per cent of the guests that are drawn by lot.</summary>
    public int OverrideCustomer { get; set; }
    public bool AutoSelectCustomer { get; set; }
    public bool UseAllTable { get; set; }
    public float StoreSpeedOverride { get; set; }

    /// <summary>1 with, 2 without, 0 as the day wants it.</summary>
    public int UseMask { get; set; }

    public bool DisableTutorialApi { get; set; }
    public bool FailedTutorialClearApi { get; set; }
    public bool SkipTutorial { get; set; }
    public bool SkipTutorialMovie { get; set; }
    public bool SkipTutorialOperation { get; set; }
}
