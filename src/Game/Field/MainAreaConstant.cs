namespace Hidamari.Game.Field;

/// <summary>Numbers and names that the restaurant's parts share.</summary>
public static class MainAreaConstant
{
    public const int DEFAULT_AREA_ID = 1;

    /// <summary>Where all cats gather when the night begins.</summary>
    public const int NIGHT_AREA_ID = 2;

    public const string DAY_NIGHT_SWITCH_INTERVAL_KEY = "day_night_switch_interval";

    public static string MainMapCameraZoomMinKey => "main_map_camera_zoom_min";
    public static string MainMapCameraZoomMaxKey => "main_map_camera_zoom_max";
    public static string MainMapCameraTutorialZoomMaxKey => "main_map_camera_tutorial_zoom_max";
    public static string MainCameraZoomPowerForEditorKey => "main_camera_zoom_power_for_editor";
    public static string MainCameraZoomPowerForMobileKey => "main_camera_zoom_power_for_mobile";
    public static string MainCameraZoomPowerForStandaloneKey => "main_camera_zoom_power_for_standalone";
    public static string MainCameraOutOfBoundsToleranceKey => "main_camera_out_of_bounds_tolerance";
    public static string MainCameraTutorialOutOfBoundsToleranceKey => "main_camera_tutorial_out_of_bounds_tolerance";
    public static string MainRunSpeed => "main_run_speed";
    public static string MainUniqueCharacterInterval => "main_unique_character_interval";
    public static string MainCustomerWaitingQueueLength => "main_customer_waiting_queue_length";
    public static string MainMapInertiaKeepRatioKey => "main_camera_inertia_keep_ratio";
    public static string MainMapInertiaTimeScaleKey => "main_camera_inertia_time_scale";
    public static string MainMapTrackingRatioKey => "main_camera_tracking_ratio";
    public static string MaxCookingCapacity => "main_max_cooking_capacity";
    public static string WaitMotionDuration => "main_wait_motion_duration";

    /// <summary>What a figure of the restaurant is doing.</summary>
    public enum MainCharacterState
    {
        None, Enter, Move, Cut, WaitOrder, Order, ReceiveOrder, Kitchening, WaitServing, Topping, Serving, Eating, Payment, Billing, Wait, Exit, Noodle, Wash,
    }
}

/// <summary>The staff's numbers are those of the cats who do the work.</summary>
public enum CharacterType { Customer, Kitchener, Cashier, Topping, Clerk, Noodle }

/// <summary>How much others give way: the smaller, the more.</summary>
public enum MainCharacterAgentPriority { High = 10, Normal = 50, Low = 90 }

/// <summary>What a figure carries while it walks: a bowl, or a tray when a side dish goes with it.</summary>
public enum TakeTanvelStyle { None, Tanvel, Tray }
