/*
 * Names of the jingle sheets and their cues; a cue name counts only together with its sheet, as
 * Voice.Brushing has result cues of the same text.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Jingles.</summary>
public static class Me
{
    public static class Main
    {
        public const string CueSheetName = "me_main", StoreLevelUpCueName = "store_levelUp", FacilityLevelUpCueName = "facility_levelUp",
            FanfareCueName = "fanfare", BadgeCueName = "badge", StoreKiraCueName = "store_kira", FacilityKiraCueName = "facility_kira";
    }

    public static class Brushing { public const string CueSheetName = "me_brushing", ResultFailureCueName = "result_failure", ResultSuccessCueName = "result_success"; }
}
