/*
 * Names the effect sheets and their cues, grouped by where they are used. A sound is looked up by
 * sheet first and then by cue, so a cue constant belongs with the CueSheetName of its own class.
 * Only Common goes further and offers finished sound data, made by CueUtility from paths below the
 * shipped files.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Effects.</summary>
public static class Se
{
    /// <summary>Sounds of the interface, which come with the program.</summary>
    public static class Common
    {
        public const string CueSheetName = "se_common";
        /// <summary>
        /// These are built once, when the first of them is read, and handed out again after that.
        /// They share one sheet, so registering it for the OK button, as SoundStartUp does, readies
        /// the sheet for the others too.
        /// </summary>
        public static CueSoundData BuiltinOkButton { get; } = Builtin("positive");
        public static CueSoundData BuiltinCancelButton { get; } = Builtin("negative");
        public static CueSoundData BuiltinSwitchingTab { get; } = Builtin("switchingTab");
        public static CueSoundData BuiltinFrameProgression { get; } = Builtin("frameProgression");
        public static CueSoundData BuiltinReward { get; } = Builtin("reward");
        public static CueSoundData BuiltinLocked { get; } = Builtin("locked");

        /// <summary>
        /// For effects CueUtility gives only an .acb path; the .awb path is empty, unlike that of
        /// voices and music.
        /// </summary>
        static CueSoundData Builtin(string cueName) => CueUtility.CreateBuiltinSoundData(CueSheetName, cueName, CueSoundCategory.Se);
    }

    public static class Main
    {
        /// <summary>
        /// Opening and closing a sliding door are two cues, and so are a single and a double coin:
        /// the caller picks the one that fits.
        /// </summary>
        public const string CueSheetName = "se_main",
            OpenCueName = "opening", CloseCueName = "closing", PaymentCueName = "payment", SlidingDoorCueName = "slidingDoor", SlidingDoorCloseCueName = "slidingDoor_close", CatTouchCueName = "catTouch", SalesSlipCueName = "salesSlip",
            GoodAppearanceCueName = "favorite_appearance", GoodGetCueName = "favorite_acquisition",
            CoinAppearanceCueName = "coin_appearance", CoinGetCueName = "coin_acquisition",
            CoinAppearanceDoubleCueName = "coin_appearance_double", CoinGetDoubleCueName = "coin_acquisition_double";
    }

    public static class Brushing
    {
        public const string CueSheetName = "se_brushing", StartCueName = "start", LittleTimeLeftCueName = "littleTimeLeft", RewardCompleteCueName = "rewardComplete";
    }

    public static class CatMotion
    {
        /// <summary>
        /// Brushing has a cue of its own for stopping. The variable and control names are the same
        /// texts as in Env.Main, where the kitchen's ambience uses them.
        /// </summary>
        public const string CueSheetName = "se_catMotion",
            CutCueName = "cut", DrainageCueName = "drainage", BrushingCueName = "brushing", BrushingStopCueName = "brushing_stop", JumpCueName = "jump", LandCueName = "land", FootStepCueName = "footstep",
            TimeStretchVariableName = "timeStretch", KitchenControlName = "kitchenVolume";

        /// <summary>Speeds of the kitchen between which the variable goes from 0 to 1.</summary>
        public const float MinTimeStretchValue = 1, MaxTimeStretchValue = 1.5f;
    }

    /// <summary>
    /// The text is what is looked up, so the sheet is se_deko with a k, whatever the class is
    /// called.
    /// </summary>
    public static class Deco { public const string CueSheetName = "se_deko", InstallationCueName = "installation", RemovalCueName = "removal"; }
    public static class LoginBonus { public const string CueSheetName = "se_loginBonus", StampCueName = "stamp", RewardCueName = "reward"; }

    public static class MiniGame
    {
        /// <summary>
        /// The Result names without the CueName ending are cues of this sheet as well.
        /// </summary>
        public const string CueSheetName = "se_miniGame", GameStartCueName = "gameStart", GameClearCueName = "gameClear",
            ResultInsertGold = "result_insert_gold", ResultInsertSilver = "result_insert_silver", ResultInsertBronze = "result_insert_bronze",
            ResultInsertUnEarned = "result_insert_unearned", ResultRewardMedals = "result_rewardMedals", HighScoreCueName = "result_highScore",
            PuzzleGameStartCueName = "jigsawPuzzle_start", PuzzleTakeCueName = "jigsawPuzzle_takingPiece", PuzzleFitCueName = "jigsawPuzzle_fittingPiece",
            PuzzleNotFitCueName = "jigsawPuzzle_notFittingPiece", PuzzleCompleteCueName = "jigsawPuzzle_complete";
    }

    public static class Gacha
    {
        /// <summary>
        /// The star cues come in threes, one for each count from 1 to 3. The ticket cues are
        /// spelled chitketChange in the text, which differs from their constants; change neither to
        /// match the other.
        /// </summary>
        public const string CueSheetName = "se_decorGacha",
            ItemGet1StarCueName = "itemGet_1star", ItemGet2StarCueName = "itemGet_2star", ItemGet3StarCueName = "itemGet_3star",
            DisappearCueName = "disappear", NewCueName = "new", CatMeowingCueName = "catMeowing", DecorationMixCueName = "decorMix",
            DecoTicket1StarCueName = "chitketChange_1star", DecoTicket2StarCueName = "chitketChange_2star", DecoTicket3StarCueName = "chitketChange_3star",
            ResultDecorationDisplayCueName = "result_decorDisplay";
    }

    /// <summary>
    /// SuddenlyGoodCueName has the same text as Main.GoodAppearanceCueName; the sheet decides which
    /// of the two is heard.
    /// </summary>
    public static class Event { public const string CueSheetName = "se_event", SuddenlyGoodCueName = "favorite_appearance", LevelUpCueName = "levelUp"; }
}
