/*
 * Names for the ambience of the main screen and of the tutorial. Both use the same three cue
 * names, so only the sheet name tells their sounds apart.
 */
namespace Hidamari.Client.Presentation.Sounds;

/// <summary>Ambience: a loop, and a cue that fades it out.</summary>
public static class Env
{
    public static class Main
    {
        public const string KitchenCueSheetName = "env_main_kitchen", KitchenOneShotCueName = "oneShot", KitchenLoopCueName = "loop", KitchenStopCueName = "stop",
            TimeStretchVariableName = "timeStretch", KitchenControlName = "kitchenVolume";

        /// <inheritdoc cref="Se.CatMotion.MinTimeStretchValue"/>
        public const float MinTimeStretchValue = 1, MaxTimeStretchValue = 1.5f;
    }

    public static class Tutorial
    {
        /// <summary>
        /// The cues keep their kitchen names here, though the sheet is that of the street crowd.
        /// </summary>
        public const string StreetCrowdCueSheetName = "env_common_streetCrowd", KitchenOneShotCueName = "oneShot", KitchenLoopCueName = "loop", KitchenStopCueName = "stop";
    }
}
