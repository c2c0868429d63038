using Hidamari.Client.Assets.Sevrane;

namespace Hidamari.Game.Hud.Header;

/// <summary>The few coins of the first lesson, in a purse of its own.</summary>
public sealed class TutorialHeaderAnimator(HeaderAnimator headerAnimator) : Component
{
    public void Construct(ISoundPlayer soundPlayer, IAssetManager assetManager) => headerAnimator.Construct(soundPlayer, assetManager);
    public Task PrepareAsync() => headerAnimator.PrepareAsync();
    public void PlayCoinGetAnimation(Action? onFinish) => headerAnimator.PlayCoinGetAnimation(CoinGetAnimationType.CoinGetSingle, onFinish);
}
