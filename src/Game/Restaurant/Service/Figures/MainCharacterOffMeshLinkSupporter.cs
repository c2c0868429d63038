/*
 * Carries a figure across navigation links by comparing the agent's present link with the
 * remembered one each frame. A change first runs Leave for the old link, then Enter for the new
 * one, which sets the speed and starts a jump, a warp or a door. A jump has two halves: Enter
 * starts the first, and LandAsync plays the second once the agent is off the link. IsJumping
 * therefore outlasts IsOnOffMesh, and work states wait for it before they count a walk as
 * finished.
 */
using System.Numerics;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Map;

namespace Hidamari.Game.Restaurant.Service.Figures;

public enum OffMeshLinkJumpState { JumpUpStart, JumpUpEnd, JumpDownStart, JumpDownEnd }

public sealed record OffMeshLinkJumpContext(OffMeshLinkJumpState OffMeshLinkJumpState, MainMapNavMeshLink MainMapNavMeshLink);

/// <summary>Takes a figure over the links between floors: it jumps, opens doors, or is simply there.</summary>
public sealed class MainCharacterOffMeshLinkSupporter(CharacterModel model, MainCharacterNavMeshAgent agent, MainCharacterRigController rig) : IDisposable
{
    /// <summary>Levels at the top of a jump.</summary>
    const float JumpHeight = 5;

    readonly Subject<OffMeshLinkJumpContext> onJump = new();
    NavLink? current;

    public Observable<OffMeshLinkJumpContext> OnJump => onJump;

    /// <summary>Until the figure has landed and stands, which is after it left the link.</summary>
    public bool IsJumping { get; private set; }

    /// <summary>Whether it walks on after a jump or a door.</summary>
    public bool WalkOnJumpEnd { get; set; } = true;

    /// <summary>How far the picture is from the figure's place.</summary>
    public Vector3 PositionOffset { get; private set; }

    public bool IsOnOffMesh => current != null;

    /// <summary>
    /// A link whose owner is something else gets a fresh MainMapNavMeshLink, so callers read its
    /// default speed and type and need no null check.
    /// </summary>
    static MainMapNavMeshLink KindOf(NavLink link) => link.Owner as MainMapNavMeshLink ?? new();

    /// <summary>Once a frame.</summary>
    public void OnUpdate()
    {
        var link = agent.Agent.Link;
        if (link != current)
        {
            // Leave must come before Enter: it puts SpeedPower back to 1, which would wipe out the
            // speed of a link entered directly from another.
            if (current != null) Leave(current);
            current = link;
            if (link != null) Enter(link);
        }
        // Smaller Z is higher, so the arc is negative: a quarter of the way gives about -3.5, half
        // way -5, and both ends 0.
        PositionOffset = current is { } crossed ? new(0, 0, -JumpHeight * MathF.Sin(MathF.PI * ShareOf(crossed))) : default;
    }

    /// <summary>
    /// Works in both directions because the signs cancel: from 10 to 0, at 4, it is -6 / -10 = 0.6.
    /// A level link gives 0, which avoids dividing by zero and leaves the picture without an arc.
    /// </summary>
    float ShareOf(NavLink link) => link.Start.Z == link.End.Z ? 0 : Math.Clamp((agent.Position.Z - link.Start.Z) / (link.End.Z - link.Start.Z), 0, 1);

    void Enter(NavLink link)
    {
        var kind = KindOf(link);
        agent.SpeedPower = kind.Speed;
        agent.SetCurrentSpeed();
        switch (kind.LinkType)
        {
            case MainMapLinkType.Jump:
                IsJumping = true;
                Face(link);
                agent.JumpAsync().Forget();
                rig.JumpAsync(isStart: true).Forget();
                onJump.OnNext(new(IsDown(link) ? OffMeshLinkJumpState.JumpDownStart : OffMeshLinkJumpState.JumpUpStart, kind));
                break;
            case MainMapLinkType.Warp:
                agent.Agent.CompleteLink();
                break;
            case MainMapLinkType.Door:
                OpenDoorAsync(link).Forget();
                break;
        }
    }

    void Leave(NavLink link)
    {
        agent.SpeedPower = 1;
        agent.SetCurrentSpeed();
        // Only a jump has a second half to play here; a door finishes in OpenDoorAsync.
        if (KindOf(link).LinkType == MainMapLinkType.Jump) LandAsync(link).Forget();
    }

    static bool IsDown(NavLink link) => link.End.Z > link.Start.Z;

    async Task LandAsync(NavLink link)
    {
        agent.JumpAsync().Forget();
        onJump.OnNext(new(IsDown(link) ? OffMeshLinkJumpState.JumpDownEnd : OffMeshLinkJumpState.JumpUpEnd, KindOf(link)));
        // IsJumping stays true through this wait, so a walk that ends at the foot of the link is
        // not over before the landing is.
        await rig.JumpAsync(isStart: false);
        IsJumping = false;
        WalkOn();
    }

    async Task OpenDoorAsync(NavLink link)
    {
        Face(link);
        agent.IsAnimationStopping = true;
        // SetCurrentSpeed follows each change of the flag, just as it follows each change of
        // SpeedPower.
        agent.SetCurrentSpeed();
        await rig.OpenDoorAsync();
        agent.IsAnimationStopping = false;
        agent.SetCurrentSpeed();
        WalkOn();
    }

    void Face(NavLink link)
    {
        rig.EnableSetDirectionInUpdate = false;
        // X comes first in Atan2, so 0 degrees points along +Y and a link from (0, 0) to (3, 0)
        // gives 90. Turning in Follow stays off until WalkOn, or it could undo this.
        model.SetDirectionByDegree(MathF.Atan2(link.End.X - link.Start.X, link.End.Y - link.Start.Y) * (180 / MathF.PI));
    }

    void WalkOn()
    {
        rig.EnableSetDirectionInUpdate = true;
        if (WalkOnJumpEnd) rig.SetWalkAnimation();
    }

    public void Dispose() => onJump.Dispose();
}
