/*
 * Times one flight of coins: particles, sounds, glitter and the hop of the number. Construct must
 * come first, then PrepareAsync, which asks for the four sounds. Each play then runs on two
 * tracks: fixed waits bring the sounds and the glitter, while the attractor reports the end of the
 * flight, which starts the hop and calls onFinish. The two tracks don't wait for each other.
 */
using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Hud.Header;

/// <summary>
/// Starts at 1, so a value left at 0 is neither name; PlayCoinGetAnimation plays it as the single
/// one.
/// </summary>
public enum CoinGetAnimationType { CoinGetSingle = 1, CoinGetDouble }

/// <summary>Lets earned coins fly into the purse. Hold the purse's numbers meanwhile, and let them go when it has finished.</summary>
public sealed class HeaderAnimator : Component, ISharedView
{
    /// <summary>Seconds until the coins appear, and from there until the first one is caught.</summary>
    const float DelayCoinGetSe = .85f, DelayCoinAppearanceSe = 1.35f;

    public required HeaderParticleAttractor CoinGetSmallAttractor { get; init; }
    public required HeaderParticleAttractor CoinGetLargeAttractor { get; init; }
    public required Animator CoinTextAnimator { get; init; }
    public required ParticleGraphic CoinAttractSmallParticle { get; init; }
    public required ParticleGraphic CoinAttractLargeParticle { get; init; }

    ISoundPlayer soundPlayer = null!;
    IAssetManager assetManager = null!;
    /// <summary>
    /// Null until its sound has loaded; Sound skips a null, so an early flight is silent but
    /// otherwise complete.
    /// </summary>
    CueSoundData? appearance, get, appearanceDouble, getDouble;

    public void Construct(ISoundPlayer soundPlayer, IAssetManager assetManager) => (this.soundPlayer, this.assetManager) = (soundPlayer, assetManager);

    /// <summary>The sounds arrive with the next wait for the content.</summary>
    public Task PrepareAsync()
    {
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CoinAppearanceCueName, sound => appearance = sound);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CoinGetCueName, sound => get = sound);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CoinAppearanceDoubleCueName, sound => appearanceDouble = sound);
        assetManager.LoadSe(Se.Main.CueSheetName, Se.Main.CoinGetDoubleCueName, sound => getDouble = sound);
        return Task.CompletedTask;
    }

    public void PlayCoinGetAnimation(CoinGetAnimationType type, Action? onFinish) =>
        (type == CoinGetAnimationType.CoinGetDouble ? PlayCoinGetDoubleAnimation(onFinish) : PlayCoinGetSingleAnimation(onFinish)).Forget();

    /// <summary>
    /// The sounds are passed as functions, so the field is read when the sound is due and one that
    /// loads during the flight is still heard.
    /// </summary>
    public Task PlayCoinGetSingleAnimation(Action? onFinish) => Play(CoinGetSmallAttractor, CoinAttractSmallParticle, () => appearance, () => get, onFinish);
    public Task PlayCoinGetDoubleAnimation(Action? onFinish) => Play(CoinGetLargeAttractor, CoinAttractLargeParticle, () => appearanceDouble, () => getDouble, onFinish);

    async Task Play(HeaderParticleAttractor coins, ParticleGraphic catching, Func<CueSoundData?> appearanceSound, Func<CueSoundData?> getSound, Action? onFinish)
    {
        // Runs when the last coin arrives or the flight is stopped early, so onFinish may come
        // before the waits below are over.
        coins.Play(() =>
        {
            CoinTextAnimator.Play("CoinValueChange", 0);
            onFinish?.Invoke();
        });
        // Counted from the start, the first sound falls at .85 and the catch at .85 + 1.35 = 2.2
        // seconds, when a coin born at .8 ends its flight of 1.4. DestroyToken ends the waits with
        // the component, and what follows them is not played.
        await Wait.Seconds(DelayCoinGetSe, DestroyToken);
        Sound(appearanceSound());
        await Wait.Seconds(DelayCoinAppearanceSe, DestroyToken);
        catching.Play();
        Sound(getSound());
    }

    void Sound(CueSoundData? sound)
    {
        if (sound != null) soundPlayer.Play(sound);
    }
}
