using Hidamari.Client.Core.Animation;
using Hidamari.Client.Screens.Effects;

namespace Hidamari.Game.MiniGames.Frame;

/// <summary>"Ready? Go!" over the game.</summary>
public sealed class MiniGameStartAnimator : Component
{
    ISoundPlayer soundPlayer = null!;

    public CueSoundData? Sound { get; set; }

    void Constructor(ISoundPlayer soundPlayer) => this.soundPlayer = soundPlayer;

    public async Task PlayAsync(CancellationToken token)
    {
        Object.Active = true;
        await Object.Get<AsyncAnimatorTrigger>()!.PlayAsync(token);
        Object.Active = false;
    }

    void AnimationEventPlaySe() => soundPlayer.Play(Sound!);
}

/// <summary>Cheers when a run is over, and stays, out of focus, behind the result.</summary>
public sealed class MiniGameClearAnimator : Component
{
    const float BlurDuration = 1 / 3f;

    ISoundPlayer soundPlayer = null!;
    BlurEffector blur = null!;

    public CueSoundData? Sound { get; set; }
    public required Finish[] Finishes { get; init; }
    public required SceneObject Confetti { get; init; }

    /// <summary>There is something to look at, so that the blur waits until somebody asks for it.</summary>
    public bool StaysSharp { get; set; }

    void Constructor(ISoundPlayer soundPlayer, BlurEffector blurEffector) => (this.soundPlayer, blur) = (soundPlayer, blurEffector);

    /// <param name="finish">Its place among all.</param>
    public Task PlayAsync(CancellationToken token, int finish = 0)
    {
        Confetti.Active = Finishes[finish].IsFeast;
        Object.Active = true;
        return Object.Get<AsyncAnimatorTrigger>()!.PlayAsync(token, FinishBanner.NameOf(finish));
    }

    void AnimationEventPlaySe() => soundPlayer.Play(Sound!);

    void AnimationEventShowBlur()
    {
        if (!StaysSharp) BlurAsync().Forget();
    }

    public Task BlurAsync() => blur.ExecuteAsync(1, BlurDuration, DestroyToken);

    /// <summary>The blur outlives the game.</summary>
    protected override void OnDestroy() => blur?.ExecuteAsync(0, 0, default).Forget();
}
