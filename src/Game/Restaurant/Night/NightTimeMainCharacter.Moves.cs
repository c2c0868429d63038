using System.Numerics;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>What actions are made of.</summary>
public sealed partial class NightTimeMainCharacter
{
    /// <summary>Seconds without a step after which a cat no longer wants to get there.</summary>
    const double Patience = 3;

    async Task ChangeStylesAsync(NightActionData action, CancellationToken token)
    {
        var change = (body.Rig.CurrentPhysicalState, action.PhysicalState) switch
        {
            (PhysicalState.Standing, PhysicalState.Sitting) => "sit",
            (PhysicalState.Sitting, PhysicalState.Standing) => "stand_up",
            _ => null,
        };
        body.Rig.ChangeStyles(action.PhysicalState, action.WalkingStyle, action.MoveStyle);
        if (change != null) await body.Rig.PlayAsync(change).WaitAsync(token);
        body.Rig.SetIdleAnimation();
    }

    /// <summary>Turns round when it has its back to the player. Before a movement, because turning begins it anew.</summary>
    void ShowFace()
    {
        var walker = body.Agent.Agent;
        walker.Forward = walker.Forward with { Y = -Math.Abs(walker.Forward.Y) };
        body.Rig.UpdateRotate();
    }

    /// <summary>Plays the first movement once and goes on with the second. A single one goes on by itself; it has been seen once when this ends.</summary>
    public async Task AnimateAsync(string first, string second, CancellationToken token)
    {
        if (first.Length == 0) return;
        if (second.Length == 0)
        {
            body.Rig.Loop(first);
            await Wait.Seconds(body.View.GetAnimationDuration(first), token);
            return;
        }
        await body.Rig.PlayAsync(first).WaitAsync(token);
        body.Rig.Loop(second);
    }

    /// <summary>Ends on arrival, and also when there is no getting on.</summary>
    public async Task WalkAsync(Vector3 place, NightActionData action, CancellationToken token)
    {
        var (agent, clock) = (body.Agent, World.Current.Clock);
        agent.SetDestination(place, action.ActionStyle == NightActionStyle.Run ? agent.RunSpeed : 1);
        var lastStep = clock.Time;
        await Wait.Until(() =>
        {
            if (agent.IsMoving) lastStep = clock.Time;
            return agent.IsArrived && !body.Links.IsJumping || clock.Time - lastStep > Patience;
        }, token);
        agent.Cancel();
    }

    /// <summary>To a place of the action's area; the guest of a game comes close to its host.</summary>
    public async Task GoToGameAsync(CharacterNightActionData record, CancellationToken token)
    {
        if (record.MainMapArea is { } area)
        {
            var host = record.Game?.Host;
            if (record.NightActionData.AnimationName2 is { Length: > 0 } onTheWay) body.Rig.Loop(onTheWay);
            else body.Rig.SetWalkAnimation();
            await WalkAsync(places.Take(CharacterId, area.MapMeshArea, near: host == this ? null : host?.Body.Agent.Position), record.NightActionData, token);
            body.Rig.SetIdleAnimation();
        }
        if (record.Game is { } game) await game.GatherAsync(this).WaitAsync(token);
    }
}
