using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Restaurant;

/// <summary>Numbers that decide how the game feels. A missing key ends the screen that asks for it, so all of them stand here.</summary>
static class GameSettings
{
    public const int StartingDish = 1, StallGuest = 3;

    static readonly (string Key, string Value)[] all =
    [
        // Day and night each last 600 seconds; this only spaces the groups of guests and must be the same.
        ("day_night_switch_interval", "600"),
        ("main_customer_waiting_queue_length", "3"),
        ("main_max_cooking_capacity", "2.5"),
        ("main_wait_motion_duration", "5"),
        ("main_run_speed", "1.6"),
        ("main_unique_character_interval", "600"),
        ("main_character_washer_id", $"{Characters.Washer}"),
        ("main_open_store_voice_interval", "45"),
        ("main_open_store_voice_count", "5"),
        ("event_suddenly_good_num_daily_max", $"{MasterData.Rules.EventSignsPerDay}"),
        ("night_communication_touch_interval_sec", "3"),
        ("dialog_open_duration_second", "30"),
        ("ad_watch_revenue_rate", $"{MasterData.Rules.AwayFactor}"),

        // Cameras: sizes are half the height of the view in units; 20 is the first view.
        ("main_map_camera_zoom_min", "10"),
        ("main_map_camera_zoom_max", "30"),
        ("main_map_camera_tutorial_zoom_max", "24"),
        ("main_camera_zoom_power_for_editor", "0.002"),
        ("main_camera_zoom_power_for_mobile", "0.002"),
        ("main_camera_zoom_power_for_standalone", "0.002"),
        ("main_camera_out_of_bounds_tolerance", "10"),
        ("main_camera_tutorial_out_of_bounds_tolerance", "4"),
        ("main_camera_inertia_keep_ratio", "0.2"),
        ("main_camera_inertia_time_scale", "2"),
        ("main_camera_tracking_ratio", "0.5"),
        ("deco_edit_camera_zoom_min_offset", "9"),
        ("deco_edit_camera_zoom_max_offset", "-45"),

        ("friendship_level_max", "10"),
        ("friendship_level_required_point", "20"),
        ("favorite_brush_unlock_level", "3"),
        ("favorite_brushing_unlock_level", "5"),
        // A drag counts in every frame, a tap once.
        ("brushing_time", "30"),
        ("brushing_target_point", "300"),
        ("brushing_point_tap", "5"),
        ("brushing_point_drag", "0.2"),
        ("brushing_like_effect_good", "2"),
        ("brushing_like_effect_normal", "1"),
        ("brushing_like_effect_bad", "0.5"),
        ("brushing_brush_effect", "1"),

        ("mini_game_puzzle_max_seconds", "3599"),
        ("mini_game_puzzle_max_score", "999999"),
        ("mini_game_climb_tower_max_seconds", "3600"),
        ("mini_game_climb_tower_max_score", "999999"),
        ("mini_game_cooking_max_score", "999999"),
        ("mini_game_catrun_max_score", "999999"),

        ("tutorial_max_character_count", "5"),
        ("tutorial_good_per_character", "1"),
        ("tutorial_customer_id", $"{StallGuest}"),
        ("tutorial_menu_id", $"{StartingDish}"),
        ("max_default_name_random", "10000"),
        ("player_name_max_byte", "16"),

        ("header_coin_help_id", $"{Screens.Help.CoinUses}"),
        ("decoration_list_help_id", $"{Screens.Help.Decorations}"),
        ("costume_list_help_id", $"{Screens.Help.Costumes}"),
        ("friendship_level_help_id", $"{Screens.Help.Friendship}"),
        // A path on the game server.
        ("contact_us_url", "/contact"),
    ];

    public static void Add(MasterRows rows)
    {
        for (var i = 0; i < all.Length; i++) rows.Add(new GameSettingMaster { Id = i + 1, SettingKey = all[i].Key, Value = all[i].Value });
    }
}
