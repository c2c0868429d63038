/*
 * Holds keys for GameSettingFactory, which throws when the master data has no row for one, so each
 * text must match the table exactly.
 */
namespace Hidamari.Client.Core.GameSettings;

/// <summary>Keys that several screens read.</summary>
public static class GameSettingConstant
{
    /// <summary>
    /// Read at run time, while the constants below are compiled into their callers.
    /// </summary>
    public static readonly string PlayerNameMaxByteKey = "player_name_max_byte";
    public const string FRIENDSHIP_LEVEL_MAX = "friendship_level_max";
    public const string FRIENDSHIP_LEVEL_REQUIRED_POINT = "friendship_level_required_point";
    public const string FAVORITE_BRUSH_UNLOCK_LEVEL = "favorite_brush_unlock_level";
    public const string FAVORITE_BRUSHING_UNLOCK_LEVEL = "favorite_brushing_unlock_level";
    public const string FRIENDSHIP_LEVEL_HELP_ID = "friendship_level_help_id";
    public const string COSTUME_LIST_HELP_ID = "costume_list_help_id";
    public const string MINI_GAME_COOKING_MAX_SCORE = "mini_game_cooking_max_score";
}
