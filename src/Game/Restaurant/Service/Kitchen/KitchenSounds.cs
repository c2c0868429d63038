/*
 * Gives the kitchen two sources of sound, the board for the knife and the stove for the water, so
 * that stopping one leaves the other alone. Prepare asks for the sounds, and each place stays
 * silent until its own has arrived. Volume goes straight to the players and can be set before
 * that.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Engine.Sound;

namespace Hidamari.Game.Restaurant.Service.Kitchen;

/// <summary>The knife and the water, as loud as the kitchen is near and as fast as it works.</summary>
public sealed class KitchenSounds(AppCueSoundPlayer appCueSoundPlayer) : IDisposable
{
    readonly Place board = new(appCueSoundPlayer), stove = new(appCueSoundPlayer);

    public void Prepare(IAssetManager assetManager)
    {
        assetManager.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.CutCueName, sound => board.Sound = sound);
        assetManager.LoadSe(Se.CatMotion.CueSheetName, Se.CatMotion.DrainageCueName, sound => stove.Sound = sound);
    }

    public void PlayCut(float speed) => board.Play(speed);
    public void StopCut() => board.Stop();
    public void PlayDrainage(float speed) => stove.Play(speed);

    public void SetVolume(float volume)
    {
        board.Player.SetVolume(volume);
        stove.Player.SetVolume(volume);
    }

    public void Dispose()
    {
        board.Dispose();
        stove.Dispose();
    }

    /// <summary>One sound at a time comes from each.</summary>
    sealed class Place : IDisposable
    {
        readonly CueSource source = new(SoundSystem.Of(World.Current));

        public Place(AppCueSoundPlayer appCueSoundPlayer) => Player = new(appCueSoundPlayer, source);

        public KitchenSoundPlayer Player { get; }

        /// <summary>None until it is loaded.</summary>
        public CueSoundData? Sound { get; set; }

        public void Play(float speed)
        {
            const float slow = Se.CatMotion.MinTimeStretchValue, fast = Se.CatMotion.MaxTimeStretchValue;
            // The share of the way from the slowest to the fastest stretch: halfway between gives
            // .5, and speeds outside the range count as 0 or 1.
            var share = Math.Clamp((speed - slow) / (fast - slow), 0, 1);
            // Nobody waits for the start, so the caller's frame goes on at once.
            if (Sound != null) Player.PlayAsync(Sound.SetGameVariable(Se.CatMotion.TimeStretchVariableName, share)).Forget();
        }

        public void Stop()
        {
            if (Sound != null) Player.Stop(Sound);
        }

        public void Dispose()
        {
            // The player goes before the source through which it plays.
            Player.Dispose();
            source.Dispose();
        }
    }
}
