/*
 * Reads settings by key as numbers and holds them against rows and fixed values. Run does so
 * through two local functions: Number fetches and parses a setting, Names reports a row that
 * wasn't found. A bad setting doesn't stop the run, so the later checks still get their turn.
 */
using System.Globalization;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Settings that name rows, that must enclose each other, or that other rows depend on.</summary>
static class SettingCheck
{
    /// <summary>Digits that follow a new player's name.</summary>
    const int NumberLength = 4;

    public static void Run(MemoryDatabase db, ProblemList problems)
    {
        // A missing key and an unreadable value end alike, with a report and 0. The invariant
        // culture makes the point the decimal sign on every machine.
        double Number(string key)
        {
            if (db.GameSettingMasterTable.FindBySettingKey(key) is { } row
                && double.TryParse(row.Value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)) return number;
            problems.Add($"setting {key} is missing or no number");
            // The 0 goes on into the comparison, so one missing setting can bring a second report:
            // a missing zoom maximum is also "not above 20".
            return 0;
        }

        void Names(string key, object? row)
        {
            if (row is null) problems.Add($"setting {key} names no row");
        }

        foreach (var key in new[] { "header_coin_help_id", "decoration_list_help_id", "costume_list_help_id", "friendship_level_help_id" })
            Names(key, db.HelpMasterTable.FindById((int)Number(key)));
        Names("tutorial_menu_id", db.MenuMasterTable.FindById((int)Number("tutorial_menu_id")));
        Names("main_character_washer_id", db.UnplayableCharacterMasterTable.FindById((int)Number("main_character_washer_id")));

        // A limit of exactly 20 is refused too: the first view must lie strictly between them.
        if (Number("main_map_camera_zoom_min") >= 20 || Number("main_map_camera_zoom_max") <= 20 || Number("main_map_camera_tutorial_zoom_max") <= 20)
            problems.Add("the camera limits must enclose the first view, which is 20");
        // Three times the highest coefficient: with 3 as the highest, a level must need more than
        // 9 points.
        if (Number("friendship_level_required_point") <= 3 * db.BrushingPostureMasterTable.All.Max(posture => posture.RewardCoefficient))
            problems.Add("one brushing could pass two friendship levels");
        foreach (var group in db.EventMasterTable.All)
            problems.Unless(group.MaxSuddenlyGood == (int)Number("event_suddenly_good_num_daily_max"), group, "MaxSuddenlyGood differs from the setting for a day");

        var names = db.UserNameDefaultMasterTable.All;
        // This branch also keeps Max away from an empty table, where it would throw. Front and
        // back are measured apart, since the longest of each may meet: 6 + 4 bytes and the 4
        // digits need a limit of at least 14.
        if (names.Count < 3) problems.Add("too few default names: the last one is never drawn");
        else if (names.Max(name => Bytes(name.NameFront)) + names.Max(name => Bytes(name.NameBack)) + NumberLength > Number("player_name_max_byte")) problems.Add("a default name can be too long");
    }

    /// <summary>As names are measured: two for a Japanese letter.</summary>
    static int Bytes(string name) => name.Sum(letter => letter < 0x80 ? 1 : 2);
}
