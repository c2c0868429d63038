/*
 * Gathers the scene names as compile-time strings, so a mistyped constant stops the build, where a
 * mistyped literal would show only when the scene is asked for. The values rather than the
 * identifiers are what count: the two differ in many places, so neither can be worked out from the
 * other.
 */
namespace Hidamari.Client.Screens.Navigation;

/// <summary>Every scene of the game. The name is also its load path, except for the first three, which come with the program.</summary>
public static class SceneName
{
    /// <summary>
    /// Inside this class the plain word System means this string and not the namespace, so an
    /// expression that starts with System. would not compile here.
    /// </summary>
    public const string Boot = "Boot", System = "System", Title = "Title";

    public const string MainFieldScene = "MainFieldScene";
    public const string BrushingSelectScene = "BrushingSelectScene", BrushingScene = "BrushingScene";
    /// <summary>
    /// The identifier drops the ending that the value keeps: GachaSelect holds "GachaSelectScene",
    /// so nameof would give a wrong name.
    /// </summary>
    public const string GachaSelect = "GachaSelectScene", GachaPerformance = "GachaPerformanceScene", GachaResult = "GachaResultScene";
    public const string DecoEdit = "DecoEditScene", DecorationList = "DecorationListScene";
    /// <summary>
    /// The ending is not uniform even within a line: Archive holds "ArchiveScene", but Profile
    /// holds plain "Profile".
    /// </summary>
    public const string Archive = "ArchiveScene", ItemBelongings = "ItemBelongings", Profile = "Profile", RegularRanking = "RegularRanking";
    public const string Notice = "Notice", Present = "Present";
    public const string MiniGameSelect = "MiniGameSelectScene", Puzzle = "Puzzle", CatRun = "CatRunScene", Tower = "Tower", Cooking = "Cooking";
    public const string Menu = "Menu", Setting = "Setting", Mission = "MissionScene", DataTransfer = "DataTransfer", Shop = "Shop";
    public const string LoginBonus = "LoginBonusScene";
    public const string CostumeTop = "CostumeTop", CostumeChange = "CostumeChange", CostumeList = "CostumeListScene";
    public const string Help = "Help", CharacterInfo = "CharacterInfoScene";
    public const string EventMain = "EventMain", EventMissionPass = "EventMissionPass", EventDecorationList = "EventDecorationList", EventHelp = "EventHelp";
    public const string EventRanking = "EventRanking", EventRankingTop = "EventRankingTop", EventRankingHistory = "EventRankingHistory";
    public const string EventRankingRewardList = "EventRankingRewardList";
    public const string Sample1 = "Sample1", BasicSample = "BasicSample", LoadingAssetSample = "LoadingAssetSample";
}
