using Hidamari.Game.Field.Map;
using System.Numerics;

namespace Hidamari.Game.Restaurant.Night;

/// <summary>What actions are made of.</summary>
public sealed partial class NightTimeMainCharacter
{
    /// <summary>Seconds without a step after which a cat no longer wants to get there.</summary>
    const double Patience = 3;

    /// <summary>Floor that a sleeper takes for itself, with room for who passes.</summary>
    const float SleepersRoom = 2.6f;

    async Task ChangeStylesAsync(NightActionData action, CancellationToken token)
    {
        string[] change = (body.Rig.CurrentPhysicalState, action.PhysicalState) switch
        {
            (PhysicalState.Standing, PhysicalState.Sitting) => ["sit"],
            (PhysicalState.Sitting, PhysicalState.Standing) => ["stand_up"],
            (not PhysicalState.Sleeping, PhysicalState.Sleeping) => ["lie_down", "curl_in"],
            (PhysicalState.Sleeping, not PhysicalState.Sleeping) => ["wake_up", "get_up", "stretch"],
            _ => [],
        };
        if (change.Length > 0) ShowFace();
        body.Rig.ChangeStyles(action.PhysicalState, action.WalkingStyle, action.MoveStyle);
        body.Agent.Agent.Covers = action.PhysicalState == PhysicalState.Sleeping ? SleepersRoom : 0;
        foreach (var movement in change) await body.Rig.PlayAsync(movement).WaitAsync(token);
        body.Rig.SetIdleAnimation();
    }

    /// <summary>A place for its next run, beside those who rest.</summary>
    public Vector3 SomewhereIn(CompositeMapMeshArea area) => places.Take(CharacterId, area);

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
            await Wait.Seconds(body.Rig.DurationOf(first), token);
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

    /// <summary>Who wants to stay, but stopped before somebody's face, first goes where there is room.</summary>
    async Task StepAsideAsync(CharacterNightActionData record, CancellationToken token)
    {
        const float Crowded = .25f;
        if (record is not { NightActionData.AnimationStyle: NightActionAnimationStyle.PlayOnly, MainMapArea.MapMeshArea: { } area }) return;
        if (body.Rig.CurrentPhysicalState != PhysicalState.Standing || places.TroubleAt(body.Agent.Position, CharacterId) < Crowded) return;
        body.Rig.ChangeStyles(moveStyle: MoveStyle.Walk);
        body.Rig.SetWalkAnimation();
        await WalkAsync(places.Take(CharacterId, area), record.NightActionData, token);
        body.Rig.SetIdleAnimation();
    }

    /// <summary>To a place of the action's area; the guest of a game comes close to its host.</summary>
    public async Task GoToGameAsync(CharacterNightActionData record, CancellationToken token)
    {
        if (record.MainMapArea is { } area)
        {
            var host = record.Game?.Host;
            if (record.NightActionData.AnimationName2 is { Length: > 0 } onTheWay) body.Rig.Loop(onTheWay);
            else body.Rig.SetWalkAnimation();
            await WalkAsync(places.Take(CharacterId, area.MapMeshArea, friendId: host == this ? null : host?.CharacterId), record.NightActionData, token);
            ShowFace();
            body.Rig.SetIdleAnimation();
        }
        if (record.Game is { } game) await game.GatherAsync(this).WaitAsync(token);
    }
}
