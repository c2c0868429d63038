/*
 * Builds the names of the cats' voice sheets from their ids, and lists the cues within them. The
 * part before the slash is a folder and belongs to the sheet name. Title and Loading return
 * finished sound data for voices that come with the program; the other classes give names only,
 * from which the caller makes the data.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Voices of the cats, a sheet for each.</summary>
public static class Voice
{
    public static class Title
    {
        /// <summary>The cats whose calls come with the program.</summary>
        public static int[] BuiltinCharacterIds { get; } = [1, 2, 3, 4, 5, 6];

        /// <summary>
        /// D3 pads the id to three digits: 7 gives Title/voice_chara007_title, while an id of four
        /// digits is written in full.
        /// </summary>
        public static string GetCueSheetName(int characterId) => $"Title/voice_chara{characterId:D3}_title";
        /// <summary>
        /// The id isn't checked against BuiltinCharacterIds; another one still gives data, with
        /// paths made from its number.
        /// </summary>
        public static CueSoundData GetBuiltinTitleCallVoice(int characterId) => Builtin(GetCueSheetName(characterId), "titleCall");
        public static CueSoundData GetBuiltinGameStartVoice(int characterId) => Builtin(GetCueSheetName(characterId), "gameStart");
    }

    public static class Loading
    {
        public static CueSoundData GetBuiltinLoadingVoice(int characterId) => Builtin($"Loading/voice_chara{characterId:D3}_loading", "loading");
    }

    public static class Main
    {
        /// <summary>Written unlike the jingle of the same moment.</summary>
        public const string StoreLevelUpCueName = "store_levelUP";
        /// <summary>
        /// The tutorial sheet is fixed to cat 1, and the one for favorites belongs to no single
        /// cat, so neither takes an id.
        /// </summary>
        public const string CallCueName = "call", PurrCueName = "purr",
            TutorialCueSheetName = "Main/Tutorial/voice_chara001_tutorial", TutorialServeCueName = "serveFood",
            FavoriteAcquisitionCueSheetName = "Main/voice_main", FavoriteAcquisitionCueName = "favorite_acquisition";

        public static string GetCueSheetName(int characterId) => $"Main/voice_chara{characterId:D3}_main";
        public static string GetNightActionCueSheetName(int characterId) => $"Main/NightAction/voice_chara{characterId:D3}_nightAction";
    }

    public static class Brushing
    {
        public const string PositiveCueName = "positive", NegativeCueName = "negative", ResultSuccessCueName = "result_success",
            ResultGreatSuccessCueName = "result_greatSuccess", ResultFailureCueName = "result_failure", FriendShipLevelUpCueName = "friendship_levelUp";

        /// <summary>
        /// The cues of a brushing sheet as a list, for going through them all; a new constant above
        /// must be added here too.
        /// </summary>
        public static IReadOnlyList<string> CueNames { get; } =
            [PositiveCueName, NegativeCueName, ResultSuccessCueName, ResultGreatSuccessCueName, ResultFailureCueName, FriendShipLevelUpCueName];

        public static string GetCueSheetName(int characterId) => $"Brushing/voice_chara{characterId:D3}_brushing";
    }

    public static class LoginBonus
    {
        public const string RewardCueName = "reward";

        /// <summary>
        /// Takes an unsigned id, unlike its siblings; the padding is the same, so 12 gives
        /// voice_chara012.
        /// </summary>
        public static string GetCueSheetName(uint characterId) => $"LoginBonus/voice_chara{characterId:D3}_loginBonus";
    }

    /// <summary>
    /// The voice category makes CueUtility fill in both paths, .acb and .awb.
    /// </summary>
    static CueSoundData Builtin(string cueSheetName, string cueName) => CueUtility.CreateBuiltinSoundData(cueSheetName, cueName, CueSoundCategory.Voice);
}
