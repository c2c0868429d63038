/*
 * Builds the descriptors of the title voices from a character id and a cue name, by way of
 * CueUtility, which points them at files shipped with the program.
 */
using System.Globalization;
using Hidamari.Game.Core.AssetPaths;

namespace Hidamari.Game.Presentation.Sounds;

/// <summary>The voices of the cats.</summary>
public static class Voice
{
    public static class Title
    {
        /// <summary>Cats whose title voices come with the program.</summary>
        public static readonly IReadOnlyList<int> BuiltinCharacterIds = [1, 2, 3, 4, 5, 6];

        /// <summary>
        /// The id is padded to three digits, so 5 gives "Title/voice_chara005_title"; the invariant
        /// culture keeps the name the same on every device.
        /// </summary>
        public static string GetCueSheetName(int characterId) => string.Create(CultureInfo.InvariantCulture, $"Title/voice_chara{characterId:D3}_title");
        public static CueSoundData GetBuiltinTitleCallVoice(int characterId) => Of(characterId, "titleCall");
        public static CueSoundData GetBuiltinGameStartVoice(int characterId) => Of(characterId, "gameStart");

        static CueSoundData Of(int characterId, string cue) => CueUtility.CreateBuiltinSoundData(GetCueSheetName(characterId), cue, CueSoundCategory.Voice);
    }
}
