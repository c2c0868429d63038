/*
 * Plays the medal's animation when the result is a high score, and otherwise hands back a finished
 * task. Prepare has to run before PlayIfHighScoreAsync, which reads the result, and Initialize
 * before the clip reaches its sound.
 */
using Hidamari.Client.Core.Animation;
using Hidamari.Client.Domain.MiniGames;

namespace Hidamari.Game.MiniGames.Results;

/// <summary>Celebrates a new high score. The medal's clip calls <see cref="AnimationEventPlaySe"/> at the moment of the sound.</summary>
public sealed class MiniGameResultHighScoreAnimator(AsyncAnimatorTrigger getMedalAnimator) : Component
{
    ISoundPlayer soundPlayer = null!;
    CueSoundData? highScoreSe;
    MiniGameResult result = null!;

    public void Initialize(ISoundPlayer soundPlayer, CueSoundData? highScoreSe) => (this.soundPlayer, this.highScoreSe) = (soundPlayer, highScoreSe);
    public void Prepare(MiniGameResult result) => this.result = result;

    public Task PlayIfHighScoreAsync(CancellationToken token = default) => result.IsHighScore ? getMedalAnimator.PlayAsync(token) : Task.CompletedTask;

    public void AnimationEventPlaySe()
    {
        // Without a loaded sound the clip runs on in silence.
        if (highScoreSe != null) soundPlayer.Play(highScoreSe.SetUniqueKeyId());
    }
}
