using Hidamari.Engine.Skeletons;
using System.Numerics;
using Hidamari.Engine.Navigation;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Figures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Restaurant.Service.Figures;

/// <summary>Chooses a figure's movements by its posture, its gait and what it carries, and turns it to where it walks.</summary>
public sealed partial class MainCharacterRigController(CharacterModel model, NavAgent agent)
{
    /// <summary>So close to the border between two directions the figure keeps the one that it has, or it would flicker.</summary>
    const float Doubt = .1f;

    /// <summary>Seconds for which it must walk another way before its picture turns: to the other side for a little longer, since a way round somebody also leads there.</summary>
    const float Hesitation = .045f, LongHesitation = .12f;

    /// <summary>Share of a walk's pass.</summary>
    const float FootBelowBody = .21f;

    float elsewhere;

    /// <summary>The picture; it exists from the beginning to the end of this controller.</summary>
    CharacterView View => model.CharacterView!;

    public PhysicalState CurrentPhysicalState { get; private set; }
    public WalkingStyle CurrentWalkingStyle { get; private set; } = WalkingStyle.Bipedal;
    public MoveStyle CurrentMoveStyle { get; private set; } = MoveStyle.Walk;
    public TakeTanvelStyle TanvelStyle { get; set; }

    /// <summary>The noodle maker works with a mask on.</summary>
    public bool HasMask { get; set; }

    /// <summary>Off while the figure works, sits down or jumps.</summary>
    public bool EnableSetDirectionInUpdate { get; set; } = true;

    public void ChangeStyles(PhysicalState? physicalState = null, WalkingStyle? walkingStyle = null, MoveStyle? moveStyle = null)
    {
        CurrentPhysicalState = physicalState ?? CurrentPhysicalState;
        CurrentWalkingStyle = walkingStyle ?? CurrentWalkingStyle;
        CurrentMoveStyle = moveStyle ?? CurrentMoveStyle;
    }

    /// <summary>Once a frame: it looks and steps where it walks.</summary>
    public void Follow()
    {
        if (agent.Pace > 0) gait = new(agent.StepOnPicture, 0);
        View.CurrentMainRig.Gait = gait with { Speed = agent.Pace * View.CurrentMainRig.Data.UnitsPerWorldUnit };
        elsewhere = IsLookingAhead ? 0 : elsewhere + World.Current.Clock.Delta;
        if (elsewhere > (IsGoingBack ? Hesitation : LongHesitation)) UpdateRotate();
    }

    Gait gait = new(Vector2.UnitX, 0);

    bool IsGoingBack => agent.Forward * model.Direction.ToVector() is { X: < 0, Y: < 0 };

    bool IsLookingAhead
    {
        get
        {
            var forward = agent.Forward;
            var isDoubtful = Math.Min(Math.Abs(forward.X), Math.Abs(forward.Y)) < Doubt;
            var look = model.Direction.ToVector();
            return isDoubtful ? Vector2.Dot(forward, look) > 0 : forward.X * look.X > 0 && forward.Y * look.Y > 0;
        }
    }

    /// <summary>At once.</summary>
    public void UpdateRotate()
    {
        elsewhere = 0;
        if (EnableSetDirectionInUpdate && !IsLookingAhead) model.SetDirectionByDegree(MathF.Atan2(agent.Forward.X, agent.Forward.Y) * (180 / MathF.PI));
    }

    public void SetSpeed(float speed) => View.SetAnimationSpeed(speed);

    /// <summary>
    /// Plays it once. Whoever waits goes on when it is over, also when the figure does not know it. False when something else took its place.
    /// </summary>
    public Task<bool> PlayAsync(string animationName) => View.SetAnimation(InGait(animationName), isLoop: false)?.WaitUntilEndAsync() ?? Task.FromResult(true);

    /// <summary>Seconds of a movement as the figure does it now.</summary>
    public float DurationOf(string animationName) => View.GetAnimationDuration(InGait(animationName));

    /// <summary>Who is on four legs does most things in a way of its own.</summary>
    string InGait(string animationName) =>
        CurrentWalkingStyle == WalkingStyle.Quadrupedal && View.ExistAnimation(animationName + "4") ? animationName + "4" : animationName;

    /// <summary>Goes on without a break when it plays already.</summary>
    /// <param name="from">Share of the pass at which it begins, for two who do it in turn.</param>
    public void Loop(string animationName, float? from = null)
    {
        animationName = InGait(animationName);
        var rig = View.CurrentMainRig;
        if (rig.GetAnimationName() == animationName && rig.IsAnimationLoop()) return;
        if (View.SetAnimation(animationName, isLoop: true) is not { } entry) return;
        // Who waits side by side does not breathe and blink in step. A walk begins where one foot stands below the body, as it did before.
        var start = from ?? (animationName.Contains("idle") ? Random.Shared.NextSingle() : entry.Motion is { FloorSpeed: > 0 } ? FootBelowBody : 0);
        entry.Time = start * View.GetAnimationDuration(animationName);
    }

    /// <summary>Who lies goes on as it is.</summary>
    public void SetIdleAnimation()
    {
        if (CurrentPhysicalState == PhysicalState.Standing) Loop("idle");
        else if (CurrentPhysicalState == PhysicalState.Sitting) Loop("sit_idle");
    }

    public void SetWalkAnimation() => Loop(WalkName(CurrentMoveStyle, TanvelStyle, HasMask));

    static string WalkName(MoveStyle move, TakeTanvelStyle carries, bool hasMask)
    {
        var name = move == MoveStyle.Run ? "run" : "walk";
        name += carries switch { TakeTanvelStyle.Tanvel => "_tanvel", TakeTanvelStyle.Tray => "_tray", _ => "" };
        return hasMask ? name + "_Mask" : name;
    }

    /// <summary>Up and away, or down again.</summary>
    public Task JumpAsync(bool isStart) => PlayAsync(
        TanvelStyle switch { TakeTanvelStyle.Tanvel => "tanvel_jump", TakeTanvelStyle.Tray => "tray_jump", _ => CurrentWalkingStyle == WalkingStyle.Quadrupedal ? "jump4" : "jump" } + (isStart ? "_1" : "_2"));

    public Task OpenDoorAsync() => PlayAsync("open_door");

    /// <summary>Takes something into its paws and walks accordingly.</summary>
    public void Carry(BetweenSpriteType type)
    {
        TanvelStyle = type == BetweenSpriteType.Tray ? TakeTanvelStyle.Tray : TakeTanvelStyle.Tanvel;
        View.ShowBetweenSprite(true, type);
    }

    public void PutDown()
    {
        TanvelStyle = TakeTanvelStyle.None;
        View.ShowBetweenSprite(false, BetweenSpriteType.Tanvel);
    }
}
