/*
 * Brings a cat to the meeting place, turns it to its friend and plays its voice and wave; both
 * cats can run the same method, and the guest starts a little after the host.
 */
namespace Hidamari.Game.Restaurant.Night.Scripts;

/// <summary>Two cats meet and wave to each other.</summary>
static class NightActionWave
{
    public static async Task PlayAsync(NightTimeMainCharacter cat, CharacterNightActionData record, CancellationToken token)
    {
        await cat.GoToGameAsync(record, token);
        if (record.Game is not { } game) return;
        var way = game.FriendOf(cat).Body.Agent.Position - cat.Body.Agent.Position;
        cat.Body.Rig.EnableSetDirectionInUpdate = false;
        // With X first, the angle counts from straight up towards the right: a friend at (0, 1)
        // gives 0 degrees, one at (1, 0) gives 90.
        cat.Body.Model.SetDirectionByDegree(MathF.Atan2(way.X, way.Y) * (180 / MathF.PI));
        // A greeting and its answer.
        if (cat != game.Host) await Wait.Seconds(.45, token);
        cat.Model.PlayVoice();
        // WaitAsync lets a cancelled action leave at once, although the animation itself takes no
        // token.
        await Task.WhenAll(cat.Body.Rig.PlayAsync(record.NightActionData.AnimationName).WaitAsync(token), Wait.Seconds(record.NightActionData.MinSeconds, token));
        cat.Body.Rig.SetIdleAnimation();
        await Wait.Seconds(1, token);
    }
}
