namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Music. Every sheet also has a cue that fades its tracks out.</summary>
public static class Bgm
{
    public static class Title
    {
        public const string CueSheetName = "bgm_title";
        public static CueSoundData BuiltinBgm { get; } = CueUtility.CreateBuiltinSoundData(CueSheetName, CueSheetName, CueSoundCategory.Bgm);
    }

    public static class Main
    {
        public const string CueSheetName = "bgm_main", DayBgmCueName = "bgm_main_day", NightBgmCueName = "bgm_main_night";
    }

    public static class Brushing { public const string CueSheetName = "bgm_brushing"; }
    public static class Gacha { public const string CueSheetName = "bgm_gacha"; }
    public static class GachaMenu { public const string CueSheetName = "bgm_gachaMenu"; }

    public static class MiniGame
    {
        public const string MenuBgmCueSheetName = "bgm_miniGameMenu", MiddleTempoBgmCueSheetName = "bgm_miniGame_middle", UpTempoBgmCueSheetName = "bgm_miniGame_up";
    }
}
