/*
 * Turns a touched cat to a fixed direction, plays its voice and animation together, and lets it
 * rest for a second before the action ends.
 */
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Restaurant.Night.Scripts;

/// <summary>A cat that was touched turns to the player and answers.</summary>
static class NightActionTouchReaction
{
    public static async Task PlayAsync(NightTimeMainCharacter cat, NightActionData action, CancellationToken token)
    {
        cat.Body.Rig.EnableSetDirectionInUpdate = false;
        cat.Body.Model.SetDirection(Direction.SW);
        cat.Model.PlayVoice();
        // Lasts as long as the longer of the two, so a short animation still fills MinSeconds and
        // a long one is not cut off.
        await Task.WhenAll(cat.AnimateAsync(action.AnimationName, action.AnimationName2, token), Wait.Seconds(action.MinSeconds, token));
        cat.Body.Rig.SetIdleAnimation();
        await Wait.Seconds(1, token);
    }
}
