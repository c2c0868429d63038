/*
 * Lets the host race from spot to spot in its area for MinSeconds, then brings it back to walking
 * pace and to rest. PlayAsync keeps the time, while RunAsync picks one target after another beside
 * it.
 */
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Night.Scripts;

/// <summary>A cat has its wild five minutes. A friend who was asked to come looks on.</summary>
static class NightActionRunAround
{
    public static async Task PlayAsync(NightTimeMainCharacter cat, CharacterNightActionData record, CancellationToken token)
    {
        await cat.GoToGameAsync(record, token);
        // The friend stays at this wait until its token is cancelled, so it never starts a run of
        // its own.
        if (record.Game is { } game && game.Host != cat) await Wait.Until(static () => false, token);
        if (record.MainMapArea is not { } area) return;

        var rig = cat.Body.Rig;
        // Linked, so the run ends with the action's own token as well as when the time is up.
        using (var run = CancellationTokenSource.CreateLinkedTokenSource(token))
        {
            rig.ChangeStyles(moveStyle: MoveStyle.Run);
            rig.SetWalkAnimation();
            // Not awaited, since the loop has no end of its own; the cancel below stops it.
            RunAsync(cat, area.MapMeshArea, record.NightActionData with { ActionStyle = NightActionStyle.Run }, run.Token).Forget();
            try { await Wait.Seconds(record.NightActionData.MinSeconds, token); }
            finally { run.Cancel(); }
        }
        rig.ChangeStyles(moveStyle: MoveStyle.Walk);
        cat.Body.Agent.Cancel();
        rig.SetIdleAnimation();
        await Wait.Seconds(1, token);
    }

    static async Task RunAsync(NightTimeMainCharacter cat, CompositeMapMeshArea area, NightActionData action, CancellationToken token)
    {
        while (true) await cat.WalkAsync(cat.SomewhereIn(area), action, token);
    }
}
