/*
 * Loads the music, effects and cat voices of a brushing and plays them by occasion. Load queues
 * everything, and its callbacks fill the fields; once the asset manager has finished, PrepareAsync
 * registers the urgent sounds and starts the music. The other methods pick a sound and pass it to
 * Play, which ignores one that is not loaded, so a missing sound means silence and not an error.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Brushing;

namespace Hidamari.Game.Brushing.Play;

/// <summary>What is heard while a cat is brushed.</summary>
public sealed class BrushingSounds(ISoundPlayer player, IAssetManager assetManager)
{
    CueSoundData? music, start, littleTimeLeft, rewardComplete, success, failure, brush, brushStop, purr;
    /// <summary>
    /// Keyed by cue name, so that React, LevelUp and Result can choose a voice by its name alone.
    /// </summary>
    readonly Dictionary<string, CueSoundData> voices = [];

    /// <summary>Queues all of them.</summary>
    public void Load(int cat)
    {
        assetManager.LoadBgm(Bgm.Brushing.CueSheetName, sound => music = sound);
        assetManager.LoadSe(Se.Brushing.CueSheetName, Se.Brushing.StartCueName, sound => start = sound);
        assetManager.LoadSe(Se.Brushing.CueSheetName, Se.Brushing.LittleTimeLeftCueName, sound => littleTimeLeft = sound);
        assetManager.LoadSe(Se.Brushing.CueSheetName, Se.Brushing.RewardCompleteCueName, sound => rewardComplete = sound);
        assetManager.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.BrushingCueName, sound => brush = sound);
        assetManager.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.BrushingStopCueName, sound => brushStop = sound);
        assetManager.LoadMe(Me.Brushing.CueSheetName, Me.Brushing.ResultSuccessCueName, sound => success = sound);
        assetManager.LoadMe(Me.Brushing.CueSheetName, Me.Brushing.ResultFailureCueName, sound => failure = sound);
        assetManager.LoadVoice(Voice.Main.GetNightActionCueSheetName(cat), Voice.Main.PurrCueName, sound => purr = sound);
        // Each pass of the loop has its own cue variable, so a callback that arrives late still
        // files its sound under the right name.
        foreach (var cue in Voice.Brushing.CueNames) assetManager.LoadVoice(Voice.Brushing.GetCueSheetName(cat), cue, sound => voices[cue] = sound);
    }

    /// <summary>Reads what must answer the hand at once, and changes the music.</summary>
    public async Task PrepareAsync()
    {
        // Registered one after the other and awaited, so they are ready before the first touch.
        // The lookup gives null for a voice that did not load, and the check below skips it.
        foreach (var sound in (CueSoundData?[])[brush, purr, voices.GetValueOrDefault(Voice.Brushing.PositiveCueName), start])
            if (sound != null) await player.RegisterCueSheetAsync(sound);
        // Not awaited, so preparation does not depend on how long the player takes with the music.
        if (music != null) player.PlayBgmAsync(music).Forget();
    }

    public void Start() => Play(start);
    public void LittleTimeLeft() => Play(littleTimeLeft);
    public void RewardComplete() => Play(rewardComplete);
    public void Brush() => Play(brush);

    /// <summary>
    /// The purr is cut off as well as the brush sound replaced, so it does not go on after the hand
    /// has left.
    /// </summary>
    public void StopBrush()
    {
        Play(brushStop);
        if (purr != null) player.Stop(purr);
    }

    public void Purr() => Play(purr);
    /// <summary>
    /// Good and Normal share the positive voice; only Bad gets the negative one.
    /// </summary>
    public void React(BrushingLike like) => Speak(like == BrushingLike.Bad ? Voice.Brushing.NegativeCueName : Voice.Brushing.PositiveCueName);
    public void LevelUp() => Speak(Voice.Brushing.FriendShipLevelUpCueName);

    /// <summary>
    /// Plays a voice and a jingle together. The voice tells all three grades apart, while Success
    /// and GreatSuccess share one jingle.
    /// </summary>
    public void Result(BrushingResultType result)
    {
        Speak(result switch
        {
            BrushingResultType.Miss => Voice.Brushing.ResultFailureCueName,
            BrushingResultType.Success => Voice.Brushing.ResultSuccessCueName,
            _ => Voice.Brushing.ResultGreatSuccessCueName,
        });
        Play(result == BrushingResultType.Miss ? failure : success);
    }

    /// <summary>
    /// An unknown or unloaded cue yields null here, which Play passes over.
    /// </summary>
    void Speak(string cue) => Play(voices.GetValueOrDefault(cue));

    void Play(CueSoundData? sound)
    {
        if (sound != null) player.Play(sound);
    }
}
