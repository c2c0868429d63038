/*
 * Tests MasterCheck.FindProblems on the shipped rows in Japanese and English. One test expects no
 * fault, one damages copies of both databases in many ways and expects a message for each listed
 * fault, and one checks the search for assets through a stub index. The unchanged databases are
 * built once and shared.
 */
using Hidamari.Client.Assets;
using Hidamari.ContentPack.Masters;
using Hidamari.ContentPack.Masters.Checks;
using Hidamari.Game.Startup.Content;
using Hidamari.Masters;

namespace Hidamari.ContentPack.Tests.Masters;

public class MasterCheckTests
{
    /// <summary>
    /// A fixed day keeps the result independent of the clock.
    /// </summary>
    static readonly DateOnly day = new(2026, 12, 22);
    static readonly MemoryDatabase ja = MasterData.Build(day), en = MasterData.Build(day, AssetLanguage.En);

    [Fact]
    public void The_shipped_master_data_has_no_fault() => Assert.Empty(MasterCheck.FindProblems(ja, en));

    [Fact]
    public void One_run_names_every_fault()
    {
        // The builders start from the shared databases and build new ones, so the other tests
        // still see the shipped rows.
        var (broken, english) = (ja.ToImmutableBuilder(), en.ToImmutableBuilder());
        // Diff replaces the row with the same key or adds a new one. Here the row points to an
        // item that does not exist.
        broken.Diff([new ShopItemMaster { Id = 10011, ShopItemGroupId = 1001, ItemId = 5, Value = 1 }]);
        broken.Diff([new TicketMaster { Id = 1, ItemId = 105000001, Type = 9, StartAt = "", EndAt = "" }]);
        // Three forms of bad date: a month 13, an empty text, and a form with T and Z.
        broken.Diff([new EventMaster { Id = 1, StartAt = "2026/13/01 12:00:00", EndAt = "", CalcStartAt = "", CalcEndAt = "2026-12-01T12:00:00Z", BgmPath = "",
            BgmCueName = "", EventDecorationHelpId = 7777, MaxSuddenlyGood = 30 }]);
        // Step 30102 names 30101 as its next one, which the check must report as a break in the
        // chain of mission 301.
        broken.Diff([new MissionContentsMaster { Id = 30102, MissionId = 301, ClearScore = 15, NextContentsId = 30101, RewardItemId = 101000002 }]);
        broken.RemoveGameSettingMaster(["main_character_washer_id"]);
        broken.RemoveFurnitureMaster([10511]);
        broken.RemoveGachaMovieMaster([2]);
        broken.RemoveBrushingFurMaster([.. ja.BrushingFurMasterTable.FindByPlayableCharacterId(1).Take(1).Select(row => row.Id)]);
        english.Diff([new SceneTextMaster { Key = "common@num_symbol", Value = "x{1}" }, new SceneTextMaster { Key = "common@confirm", Value = "確認" }]);
        // The key stays in the Japanese rows, so only the English text is missing.
        english.RemoveSceneTextMaster(["common@ok_button"]);

        var problems = MasterCheck.FindProblems(broken.Build(), english.Build());

        string[] expected =
        [
            "ShopItemMaster.ItemId -> ItemMaster.Id, value = 5", "IsDefined(this.Type), Type = 9", "StartAt \"2026/13/01 12:00:00\" is no date",
            "EndAt \"\" is no date", "CalcEndAt \"2026-12-01T12:00:00Z\" is no date",
            "EventDecorationHelpId 7777 names no HelpMaster", "MissionMaster 301: its chain breaks at 30101", "setting main_character_washer_id",
            "DecorationMaster 1051: has other furniture places", "GachaMovieMaster 2 is missing", "PlayableCharacterMaster 1: needs a BrushingFurMaster row",
            "common@num_symbol (English): has other placeholders", "common@ok_button has no text",
        ];
        // Messages are matched by a part of their text, and further problems are allowed, since
        // one broken row can cause several.
        Assert.All(expected, fault => Assert.Contains(problems, problem => problem.Contains(fault)));
    }

    [Fact]
    public void Every_picture_sound_film_and_motion_that_rows_name_is_looked_for()
    {
        // With all assets present there must be no message, which rules out false alarms before
        // the opposite case is tried.
        Assert.Empty(MasterCheck.FindProblems(ja, en, new Index(everything: true)));

        var problems = MasterCheck.FindProblems(ja, en, new Index(everything: false));

        string[] expected =
        [
            "ItemMaster 101000001: picture Images/Items/101000001 is missing", "FurnitureMaster 10503: picture Images/Furnitures/furniture_10503_back is missing",
            "VoiceMaster 111010001: cue greeting is missing in Sounds/Voice/Main/voice_chara001_main", "GachaMovieMaster 3: Movies/Gacha/gacha_3 is missing",
            "NightActionMaster 26: animation wave is missing in costume 103010001", "TermsMaster 1: Terms/terms_of_use is missing",
        ];
        // The full stop and space end the name, so a message about gacha_30 could not pass for
        // gacha_3.
        Assert.All(expected, fault => Assert.Contains(problems, problem => problem.StartsWith(fault + ". ", StringComparison.Ordinal)));
    }

    /// <summary>
    /// Gives the same answer to every question, so a single flag makes all assets present or
    /// missing.
    /// </summary>
    sealed class Index(bool everything) : IContentIndex
    {
        public bool HasPicture(string path) => everything;
        public bool HasCue(string sheet, string cue) => everything;
        public bool HasAnimation(string path, string name) => everything;
        public bool HasFile(string path) => everything;
    }
}
