/*
 * Turns the states of the ClimberModel into place, animation and sound, and reports contacts back
 * to it. A contact calls Land, Crash or LeaveGround, the model changes its state, and Show
 * compares that state with the one before to choose what to play. The object itself follows the
 * model, while sway and knock-back move only the rig root below it. Initialize must come first;
 * after a crash this view ends the run by calling Finish.
 */
using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Rendering;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>Shows the climbing cat and feels for her what she touches.</summary>
public sealed class ClimberView : Component, IContactListener
{
    /// <summary>From the size of figures in the restaurant to that of this one.</summary>
    const float Size = .69f;

    /// <summary>
    /// The knock-back height is 7t - 24t²: it peaks near t = .15 at about half a unit, is back at 0
    /// near t = .29 and reaches -17 at t = 1.
    /// </summary>
    const float KnockBackDistance = 1.5f, KnockBackDuration = 1, KnockBackHop = 7, KnockBackWeight = 24, Straight = 1e-5f, JumpStretch = .12f, LandingPress = -.16f;

    /// <summary>
    /// A child of its own, so that sway, stretch and knock-back leave the object's position, which
    /// follows the model, untouched.
    /// </summary>
    readonly SceneObject rigRoot = new("Rig");
    ClimberModel model = null!;
    TowerModel tower = null!;
    ISoundPlayer soundPlayer = null!;
    FrontRigTemplate rig = null!;

    public required Shape Body { get; init; }

    public required TowerSway Sway { get; init; }

    /// <summary>Flies up where she lands.</summary>
    public required ParticleRenderer Dust { get; init; }

    public void Initialize(ClimberModel model, TowerModel tower, FrontRigTemplate template, ISoundPlayer soundPlayer)
    {
        (this.model, this.tower, this.soundPlayer) = (model, tower, soundPlayer);
        rigRoot.Transform.LocalScale = new(Size, Size, 1);
        Object.Add(rigRoot);
        rig = template.Object.CopyInto(rigRoot).Get<FrontRigTemplate>()!;
        rig.Initialize(RigType.World);
        rig.SetOrderInLayer([TowerLayout.CatOrder]);
        rig.SetAnimation(RigAnimation.Front.IDLE, isLoop: true);
        model.Prepare(Transform.Position.AsVector2());
        model.State.Pairwise().Subscribe(states => Show(states.Previous, states.Current)).AddTo(this);
    }

    public void PauseAnimation(bool isPaused) => rig.PauseAnimation(isPaused);

    void Show(ClimberState before, ClimberState now)
    {
        // Starts once a run: Crash only works while running, and after it the model ignores
        // everything but Prepare, Run and Finish.
        if (now.Phase is ClimberPhase.CrashKnockBackToLeft or ClimberPhase.CrashKnockBackToRight) KnockBackAsync(now.Phase == ClimberPhase.CrashKnockBackToLeft).Forget();
        if (now.Phase != ClimberPhase.Running) return;
        Transform.Position = new(now.Position, 0);
        // The jump shows when contact ends, not when Jump is called, because only LeaveGround
        // clears IsGrounded.
        if (before.IsGrounded && !now.IsGrounded)
        {
            Play(RigAnimation.Front.JUMP_UP);
            Weight.Stretch(rigRoot, Size, JumpStretch);
            soundPlayer.Play(Se.Common.BuiltinOkButton.SetUniqueKeyId());
        }
        else if (!before.IsGrounded && now.IsGrounded)
        {
            Play(RigAnimation.Front.LANDING);
            Weight.Stretch(rigRoot, Size, LandingPress);
            rig.AddAnimation(RigAnimation.Front.IDLE, isLoop: true);
        }
        else if (!now.IsGrounded && rig.IsCompleteAnimation()) Play(RigAnimation.Front.JUMP_DOWN);
    }

    /// <summary>While she stands she moves with the tower.</summary>
    protected override void OnLateUpdate()
    {
        // Also skips the time before Initialize, when model is null. After a crash it keeps its
        // hands off, or it would overwrite the place the knock-back sets.
        if (model is { IsRunning: true }) rigRoot.Transform.LocalPosition = model.State.CurrentValue.IsGrounded ? new(Sway.Top, 0) : default;
    }

    void Play(string animation) => rig.SetAnimation(animation, isLoop: false)!.Speed = tower.TimeScale;

    async Task KnockBackAsync(bool isToLeft)
    {
        soundPlayer.Play(Se.Common.BuiltinCancelButton);
        rig.SetAnimation(isToLeft ? RigAnimation.Front.HIT_LEFT : RigAnimation.Front.HIT_RIGHT, isLoop: false);
        var way = new Vector3(isToLeft ? -KnockBackDistance : KnockBackDistance, 0, 0);
        // A hop, then down beside the tower and out of sight.
        Vector3 At(float t) => way * t + new Vector3(0, KnockBackHop * t - KnockBackWeight * t * t, 0);
        // Linear, because At already bends the path; another ease would distort the fall.
        await Tween.Run(rigRoot, KnockBackDuration, t => rigRoot.Transform.LocalPosition = At(t), Ease.Linear).WaitAsync(DestroyToken);
        // The hit animation may outlast the fall, and Finish waits for both. If the view is
        // destroyed first, the token cancels and Finish is not reached.
        await Wait.Until(rig.IsCompleteAnimation, DestroyToken);
        model.Finish();
    }

    void IContactListener.OnContactStart(in Contact contact)
    {
        // Only a normal pointing straight up is a landing. (0, 1) gives 0 and lands; (-1, 0) gives
        // 1 and knocks her to the left; (0, -1) gives 2 and, with X not below 0, knocks her to the
        // right.
        if (MathF.Abs(contact.Normal.Y - 1) >= Straight)
        {
            model.Crash(contact.Normal.X < 0);
            return;
        }
        // Null at the foot of the tower, which has a shape but no ObstacleView. She lands there
        // too, but OnGrounded stays silent.
        var steamer = contact.Other.Object.Get<ObstacleView>();
        model.Land(steamer?.Model, contact.Point.Y);
        Dust.Play();
    }

    void IContactListener.OnContactEnd(in Contact contact) => model.LeaveGround();
}
