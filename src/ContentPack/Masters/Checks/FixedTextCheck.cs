/*
 * Checks the fixed texts of both languages: scene texts, built-in texts and error messages all go
 * through CheckText, while mission descriptions are only checked for placeholders. The name of a
 * text decides its rules, as the lists below and the Button pattern are matched against it.
 * CheckText then measures the text roughly as players see it, without markup and with sample
 * values filled in. A text can break several rules and gets a problem for each.
 */
using System.Text.RegularExpressions;
using Hidamari.Client.Assets;
using Hidamari.Client.Core.Builtins;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Masters.Checks;

/// <summary>Captions and messages: the values that the game fills in, and whether they fit where they stand.</summary>
static partial class FixedTextCheck
{
    /// <summary>
    /// LineWidth and JapaneseButton are in the full-width units of Width, but EnglishButton counts
    /// characters: 14 Latin letters are about 8.1 units.
    /// </summary>
    const int LineWidth = 22, JapaneseButton = 9, EnglishButton = 14;

    /// <summary>Texts into which the game puts a value; every other text is shown as it stands.</summary>
    static readonly string[] one =
    [
        "login_bonus@day", "login_bonus@days_left",
        "common@num_symbol", "common@limit_time_day", "common@limit_time_day_without_space", "common@limit_time_hour", "common@limit_time_minute",
        "common@limit_time_day_with_expire_date_time", "common@limit_time_until", "common@by_the_day", "common@by_the_time", "common@by_the_min", "common@ranking_rank",
        "area_lock_dialog@body", "brushing@loved_place", "brushing_intimacy_limit@intimacy_limit_body", "brushing_limit_confirm@next_time_brushing", "character_info@status_name",
        "character_info@status_friendship", "character_info@status_favorite_brush", "character_info@status_favorite_brushing", "character_info@profile_item",
        "character_info@unlock_friendship_level", "data_transfer_dialog@google_play_service_unavaiable_body", "data_transfer_dialog@google_apple_sign_in_error_body",
        "decoration@effect_value_format", "decoration@became_ticket", "decoration@hint_day", "decoration@hint_night",
        "desktop_film@left", "event_decoration_list@effect_format", "event_ranking_reward@reward_title_single_format",
        "event_ranking_top@event_period_end", "event_ranking_top@tap_count_max_format", "user_profile@locked",
        "gacha@break_limit_format", "gacha@gacha_point_format", "gacha_dialog@gem_pull_button", "gacha_dialog@gacha_ticket_pull_button",
        "gacha_dialog@gem_shortage_text",
        "gacha_select@day_count_limited", "leaving_report_dialog@paid_ads_button",
        "main_tutorial@input_player_name_dialog_limit", "mini_game_select@high_score_format", "mini_game_select@weekly_high_score_format",
        "mini_game_select@permanent_high_score_format", "shop@buy_limit_format", "shop@buy_limit_remaining_date", "shop@consume_gem_unit_format",
        "shop@consume_item_unit_format",
        "shop@consume_gacha_point_unit_format", "shop_exchange_dialog@quantity_format", "shop_item_pack_detail_dialog@item_pack_details_without_value_format",
        "store_levelup_dialog@body_get", "store_levelup_dialog@body_release", "store_levelup_dialog@body_comic", "store_levelup_dialog@body_character",
        "store_levelup_dialog@body_sheet",
        "NetworkErrorDialogBodyWithErrorCode", "StorageShortageDialogBody", "DownloadSizeConfirmBody", "DownloadSizeConfirmToggleText", "MaintenanceDialogBody",
    ];

    /// <summary>
    /// Texts that take both {0} and {1}. When the game starts to fill a value into a text, its name
    /// must be added to the fitting list, or the new placeholder is reported.
    /// </summary>
    static readonly string[] two =
    [
        "brushing@point_ratio", "event_decoration_list@owned_format", "event_ranking_reward@reward_title_range_format", "gacha@break_limit_change_format", "gacha_dialog@remaining_count_text_format",
        "gacha_select@coin_pull_count_unit", "shop@exchange_complete", "shop_exchange_dialog@consume_gem_exchange_button_format",
        "shop_exchange_dialog@consume_item_exchange_button_format",
        "shop_exchange_dialog@consume_gacha_point_exchange_button_format", "shop_item_pack_detail_dialog@item_pack_details_format", "store_levelup_dialog@body_table",
        "time@period_format",
    ];

    /// <summary>
    /// The rule holds both ways: these texts must contain a "&lt;", and no other text may.
    /// </summary>
    static readonly string[] colored = ["brushing_limit_confirm@next_time_brushing", "DownloadSizeConfirmBody", "DownloadSizeConfirmToggleText"];

    public static void Run(MemoryDatabase ja, MemoryDatabase en, ProblemList problems)
    {
        foreach (var (database, language) in new[] { (ja, AssetLanguage.Ja), (en, AssetLanguage.En) })
        {
            var isJapanese = language == AssetLanguage.Ja;
            void Check(string name, string text) => CheckText(name, text, isJapanese, problems);
            // Keys that the game's code names but the table lacks. Rows with other keys aren't
            // reported as such, but their texts are still checked below.
            foreach (var key in SceneTextKeys().Where(key => database.SceneTextMasterTable.FindByKey(key) is null)) problems.Add($"{key} has no text");
            foreach (var text in database.SceneTextMasterTable.All) Check(text.Key, text.Value);
            // These texts come from the built-in settings, not from the database. Reflection finds
            // them, so a new string property is checked without a change here, and its property
            // name is what the lists must contain.
            var builtIn = BuiltinSettings.Load().GetBuiltinText(language);
            foreach (var text in typeof(BuiltinText).GetProperties().Where(text => text.PropertyType == typeof(string)))
                Check(text.Name, (string)text.GetValue(builtIn)!);
            foreach (var error in database.ErrorMasterTable.All)
            {
                // Made-up names like these stand in no list, so error texts may have neither
                // placeholders nor markup. The ending " button" makes the last one subject to the
                // limit for buttons.
                Check($"error {error.Id} title", error.Title);
                Check($"error {error.Id} body", error.Body);
                Check($"error {error.Id} button", error.Button);
            }
            // Descriptions may do without a value or take {0}, even repeatedly; {1} or any other
            // brace fails.
            foreach (var mission in database.MissionMasterTable.All)
                problems.Unless(Takes(mission.Description, 0) || Takes(mission.Description, 1), mission, "only {0} can be filled in");
        }
    }

    static void CheckText(string name, string text, bool isJapanese, ProblemList problems)
    {
        void Fault(string what) => problems.Add($"{name} ({(isJapanese ? "Japanese" : "English")}): {what}");
        // Trim cuts at both ends, so a leading line break is reported too.
        if (string.IsNullOrWhiteSpace(text) || text != text.Trim('\n')) Fault("empty, or ends in a line break");
        // Repeats count once, but numbers must start at 0 without gaps: for two values "{1} of
        // {0}, {1}" passes, "{1}" alone doesn't.
        if (!Takes(text, one.Contains(name) ? 1 : two.Contains(name) ? 2 : 0)) Fault("has other placeholders than the game fills in");
        if (text.Contains('<') != colored.Contains(name)) Fault("markup");
        // In a custom TimeSpan format a literal colon must be escaped, or formatting throws:
        // mm\:ss passes, mm:ss is reported.
        if (name.StartsWith("time@time_span", StringComparison.Ordinal) && BareColon().IsMatch(text)) Fault("a colon in a time span needs a backslash");

        // Markup takes no room on the screen, so it goes before measuring. Two digits stand for
        // each value, so a longer value can still make the line wider than measured.
        var shown = Markup().Replace(text, "").Replace("{0}", "12").Replace("{1}", "34");
        // The widest line counts: 22 full-width characters or 37 Latin letters (21.46) fit, 38
        // letters (22.04) don't.
        if (shown.Split('\n').Max(Width) > LineWidth) Fault($"has a line of more than {LineWidth} characters");
        // Line breaks count as characters here, as the text isn't split. In Japanese, 15 Latin
        // letters (8.7) still fit, 16 (9.28) don't.
        if (Button().IsMatch(name) && (isJapanese ? Width(shown) > JapaneseButton : shown.Length > EnglishButton)) Fault("is too long for a button");
    }

    /// <summary>Whether the text has a place for each of so many values, and no other brace.</summary>
    static bool Takes(string text, int values) =>
        Placeholder().Matches(text).Select(match => match.Value[1] - '0').Distinct().Order().SequenceEqual(Enumerable.Range(0, values))
        && !Placeholder().Replace(text, "").AsSpan().ContainsAny('{', '}');

    /// <summary>In full-width characters; Latin letters of the game's font take a little more than half of one.</summary>
    static double Width(string line) => line.Sum(letter => letter > 0x2000 ? 1 : .58);

    /// <summary>
    /// Reads the public fields of the classes nested in SceneText. GetValue(null) works only for
    /// static fields, and the cast needs each to hold a SceneTextId.
    /// </summary>
    static IEnumerable<string> SceneTextKeys() =>
        typeof(SceneText).GetNestedTypes().SelectMany(group => group.GetFields()).Select(field => ((SceneTextId)field.GetValue(null)!).Id);

    /// <summary>
    /// One digit, with :N0 at most. Forms such as {10} or {0:D2} don't match, so their braces
    /// remain and Takes refuses the text.
    /// </summary>
    [GeneratedRegex(@"\{\d(:N0)?\}")]
    private static partial Regex Placeholder();

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Markup();

    [GeneratedRegex(@"(?<!\\):")]
    private static partial Regex BareColon();

    /// <summary>
    /// Tells buttons, tabs and menu entries by name alone. Scene text keys, property names of
    /// built-in texts and the made-up error names each have endings here, so a button named
    /// otherwise is held only to the line width.
    /// </summary>
    [GeneratedRegex(@"_button$|^fotter@|^menu@|@transition_|_tab$|@tab_|Button(Label)?$| button$")]
    private static partial Regex Button();
}
