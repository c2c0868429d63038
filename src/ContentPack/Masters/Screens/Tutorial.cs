/*
 * Writes the script of the first session as numbered MainTutorialStepMaster rows, after the rows
 * for tutorial movies and pictures. The local functions Step and Speech add the steps in the order
 * of their ids, and the After value of each decides whether it is repeated or saved for a restart.
 * The money in the script is computed from the price of the starting dish, so the menu rows must
 * be there before Add runs.
 */
using System.Globalization;
using Hidamari.ContentPack.Masters.Economy;
using Hidamari.ContentPack.Masters.Restaurant;
using Hidamari.Masters;
using Hidamari.Masters.Codes;
using static Hidamari.Masters.Codes.MainTutorialStepType;

namespace Hidamari.ContentPack.Masters.Screens;

/// <summary>A player's first evening: from the street stall to the diner.</summary>
static class Tutorial
{
    public const int BeginnerMovie = 2;

    /// <summary>What a step does when the game is started again half-way.</summary>
    enum After
    {
        Nothing,
        /// <summary>Done steps of this kind run again, to restore what was on the screen.</summary>
        ShowAgain,
        /// <summary>The server remembers that it was reached.</summary>
        Save,
    }

    const string Voices = "Main/Tutorial/voice_chara001_tutorial";
    /// <summary>
    /// Guests sets both the steps that show the first customers and the sum they bring, so the two
    /// agree.
    /// </summary>
    const int Guests = 3, StallFacility = 1;

    public static void Add(MasterRows rows)
    {
        foreach (var (id, movie, kind) in new[]
            { (1, "opening", TutorialMovieType.MainTutorialStart), (BeginnerMovie, "beginner", TutorialMovieType.BeginnerMovie),
                (3, "gacha_deco", TutorialMovieType.GachaDecoTutorial) })
            rows.Add(new TutorialMovieMaster
            {
                Id = id, MoviePath = $"Movies/Tutorial/{movie}", MovieType = (int)kind, IsServerSave = true, StartAt = EventCalendar.Always,
                EndAt = EventCalendar.Forever,
            });
        rows.Add(new TutorialImageMaster { Id = 1000, ImagePath = "Images/Tutorial/decorate_1" });
        rows.Add(new TutorialImageMaster { Id = 1001, ImagePath = "Images/Tutorial/decorate_2" });

        // The sales are three bowls of the starting dish: at a price of 10 they would be 30. First
        // throws when that dish is not among the rows yet.
        var purse = Guests * rows.Of<MenuMaster>().First(dish => dish.Id == GameSettings.StartingDish).Price;
        var sales = purse.ToString(CultureInfo.InvariantCulture);
        Step(100, DisplayIndicator, "0", after: After.ShowAgain);
        Step(110, PlayMotionComicMovie, "1");
        Step(120, InputPlayerName, after: After.Save);
        Step(130, EnablePasserby, after: After.ShowAgain);
        Step(140, VisibleCharacter, "1", "1", After.ShowAgain);
        Step(150, VisibleCharacter, "2", "1", After.ShowAgain);
        Step(160, WaitGorClickOrTime, "2");
        Speech(170, "ようこそ、{0}！\nきょうから いっしょに がんばろうね。", "Welcome, {0}!\nFrom today we're a team.", "line1");
        Step(180, WaitStoreOperation);
        Speech(190, "はじめての お客さんだ！\nとびきりの 一杯を だすよ。", "Our very first guests!\nBowls of our best, coming up.", "line2");
        Step(200, ViewStoreOperation, $"{Guests}");
        // No likes yet: the report shows just what the first level-up costs.
        Step(210, ShowSales, $"{Guests}", "0,0");
        Step(220, DisplayHeader, "1", after: After.ShowAgain);
        // The counting is not marked to run again; the next step is, and sets the same sum, so a
        // restart restores the amount without it.
        Step(230, CountUpCurrency, sales);
        Step(240, UpdateCurrency, sales, after: After.ShowAgain);
        Step(250, ShowDialog, rows.Text("売上が 入りました！\nさっそく せつびを レベルアップ！", "Your first sales!\nSpend the Coins on a level-up."), "2");
        Step(260, FacilityLevelUp, $"{StallFacility}", "1");
        // The level-up takes the whole purse. This must stay behind the step that sets the sales,
        // or repeating the steps would bring the Coins back.
        Step(261, UpdateCurrency, "0", after: After.ShowAgain);
        Speech(266, "スープが おいしくなった！\nこんどは ほんものの お店を ひらこう。", "The soup tastes even better!\nNow let's open a real diner.", "line3");
        Step(270, PlaySecondDayAnimation, after: After.Save);
        // Only now: the first level has just been celebrated.
        Step(272, DisplayIndicator, "1", after: After.ShowAgain);
        Step(274, UpdateStoreLevel, "1", after: After.ShowAgain);
        Step(280, ChangeTimeCycle, "1", after: After.ShowAgain);
        Step(4000, MoveToRestaurant);
        Step(4010, SetRestaurant, after: After.ShowAgain);
        Step(4040, ShowDialogWithImage, "Images/Tutorial/restaurant", rows.Text("ここが 新しい お店です。\nお客さんが 待っていますよ！", "This is your new diner.\nThe guests are waiting!"));
        Step(9999, End, after: After.Save);

        // Packs the speaker, the cue sheet and the cue into one parameter with commas between
        // them, so none of the three may contain a comma.
        void Speech(int id, string ja, string en, string cue) => Step(id, ShowMessage, rows.Text(ja, en), $"{ItemIds.Cat(1)},{Voices},{cue}");

        // One After value sets at most one of the two flags, so a step is either repeated or
        // saved, not both. StepName is the name of the type.
        void Step(int id, MainTutorialStepType type, string first = "", string second = "", After after = After.Nothing) => rows.Add(new MainTutorialStepMaster
        {
            Id = id, IsDisplayStep = after == After.ShowAgain, IsServerSaveStep = after == After.Save, Type = (int)type, Param1 = first, Param2 = second,
            StepName = type.ToString(),
        });
    }
}
