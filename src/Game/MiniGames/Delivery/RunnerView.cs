using System.Numerics;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Frame;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.MiniGames.Delivery;

public enum RunnerState { None, Idling, Sprinting, Jumping, Landing }

/// <summary>The cat with the delivery. Her body rises from the road, her shadow stays on it.</summary>
public sealed class RunnerView : Component
{
    public const float ShadowAlpha = .3f;

    const float LandingStartHeight = 1;

    /// <summary>High enough to be over anything on the road.</summary>
    const float Clearance = .5f;

    const float ThrownBack = 2.5f, ThrownHeight = 1.5f, ThrownSeconds = .46f;

    const float JumpStretch = .16f, LandingPress = -.2f, JoltSeconds = .4f, JoltStrength = .2f;

    /// <summary>Round which she rolls.</summary>
    static readonly Vector2 belly = new(0, 1.6f * RoadSegmentLayout.CatSize);

    public static readonly Vector2 BoxSize = new(1.9f, 2.08f);

    readonly SceneObject rigRoot = new("Rig");
    RunnerModel model = null!;
    ISoundPlayer sounds = null!;
    MainRigTemplate rig = null!;
    CueSoundData jump = null!, landing = null!;
    RunnerState state;

    /// <summary>Where she is on the road. It touches things only while she is low.</summary>
    public required Shape Feet { get; init; }
    public required SpriteRenderer Shadow { get; init; }

    /// <summary>What she delivers, in her paw.</summary>
    public required SpriteRenderer Box { get; init; }

    /// <summary>Behind her feet while she runs.</summary>
    public required ParticleRenderer Dust { get; init; }

    /// <summary>Where she jumps off and comes down.</summary>
    public required ParticleRenderer Puff { get; init; }
    public required ParticleRenderer Stars { get; init; }

    public void Prepare(RunnerModel model, MainRigTemplate template, ISoundPlayer sounds, CueSoundData jump, CueSoundData landing, CueSoundData footstep)
    {
        (this.model, this.sounds, this.jump, this.landing) = (model, sounds, jump, landing);
        rigRoot.Transform.LocalScale = new(RoadSegmentLayout.CatSize, RoadSegmentLayout.CatSize, 1);
        Object.Add(rigRoot);
        rig = template.Object.CopyInto(rigRoot).Get<MainRigTemplate>()!;
        rig.Initialize(RigType.World);
        rig.SetOrderInLayer([.. Enumerable.Repeat(RoadSegmentLayout.ThingOrder, rig.GetSkeletonPartsRendererCount)]);
        rig.Show(Direction.SE);
        rig.OnAllDirectionEvent.Where(moment => moment.Event.Name == RigEventConstant.FOOT_STEP).Subscribe(_ => sounds.Play(footstep.SetUniqueKeyId())).AddTo(this);
        SetState(RunnerState.Idling);
    }

    /// <summary>How fast her legs go; 0 holds her still.</summary>
    public void SetSpeed(float speed)
    {
        rig.SetAnimationSpeed(speed);
        foreach (var emitter in Dust.Emitters.Concat(Puff.Emitters)) emitter.SimulationSpeed = speed > 0 ? 1 : 0;
    }

    // Her legs and arms have moved by then.
    protected override void OnLateUpdate()
    {
        if (rig == null) return;
        var hand = rig.GetWorldPositionByBone("handN");
        var foot = hand.Y - BoxSize.Y * .8f;
        // Just in front of her, however high she jumps.
        Box.Transform.Position = new(hand.X, foot, -(foot + .02f) / RoadSegmentLayout.SortAxis.Z);
    }

    /// <summary>Counts for the next step only: in the air it is lost.</summary>
    public bool WantsJump { get; set; }

    public void Follow()
    {
        if (WantsJump && model.TryJump()) SetState(RunnerState.Jumping);
        WantsJump = false;
        Feet.Enabled = model.Height < Clearance;
        // Farther in front by as much as she is higher: her place among the things on the road is that of her shadow.
        Transform.LocalPosition = new(0, model.Height, -model.Height / RoadSegmentLayout.SortAxis.Z);
        Shadow.Transform.LocalPosition = new(0, -model.Height, 0);
        var near = 1 / (1 + model.Height * .35f);
        Shadow.Transform.LocalScale = RoadSegmentLayout.ShadowSize * near;
        Shadow.Color = Color.Hex("#43265c").WithAlpha(ShadowAlpha * near);
        if (model.IsGrounded) SetState(RunnerState.Sprinting);
        else if (state == RunnerState.Jumping && model.IsFalling && model.Height <= LandingStartHeight) SetState(RunnerState.Landing);
    }

    /// <summary>Rolls head over heels back up the street, onto her seat, where she looks round for what it was.</summary>
    public void Fall()
    {
        rig.SetAnimationSpeed(1);
        (Feet.Enabled, state) = (false, RunnerState.None);
        rig.SetAnimation("tumble", isLoop: false);
        rig.AddAnimation("sit_dazed", isLoop: true);
        var (back, from) = (Vector2.Normalize(RunSprites.Step) * -ThrownBack, Transform.LocalPosition.Y);
        Tween.Run(this, ThrownSeconds, t =>
        {
            var height = from * (1 - t) + ThrownHeight * 4 * t * (1 - t);
            Transform.LocalPosition = new(back.X * t, back.Y * t + height, -height / RoadSegmentLayout.SortAxis.Z);
            Shadow.Transform.LocalPosition = new(0, -height, 0);
            rigRoot.Transform.LocalAngle = 360 * t;
            rigRoot.Transform.LocalPosition = new(belly - Vector2.Transform(belly, Matrix3x2.CreateRotation(MathF.Tau * t)), 0);
            if (t >= 1) Sit();
        }, Ease.Linear);
    }

    void Sit()
    {
        rigRoot.Transform.LocalAngle = 0;
        Press();
        Puff.Transform.Position = Transform.Position with { Z = 0 };
        Puff.Play();
    }

    void Press()
    {
        sounds.Play(landing.SetUniqueKeyId());
        Weight.Stretch(rigRoot, RoadSegmentLayout.CatSize, LandingPress);
    }

    void SetState(RunnerState next)
    {
        if (next == state) return;
        var before = state;
        state = next;
        switch (next)
        {
            case RunnerState.Idling: rig.SetAnimation("stand", isLoop: true); break;
            case RunnerState.Sprinting:
                rig.SetAnimation("run", isLoop: true);
                Dust.Play();
                if (before != RunnerState.Landing) break;
                Puff.Play();
                Press();
                break;
            case RunnerState.Jumping:
                sounds.Play(jump.SetUniqueKeyId());
                rig.SetAnimation("jump_1", isLoop: false)!.Time = TakeOff;
                Dust.StopEmitting();
                Puff.Play();
                Weight.Stretch(rigRoot, RoadSegmentLayout.CatSize, JumpStretch);
                break;
            case RunnerState.Landing: rig.SetAnimation("jump_2", isLoop: false); break;
        }
    }

    /// <summary>The part of the jump in which she still crouches is left out: she leaves the road at once.</summary>
    const float TakeOff = .28f;

    public void Touch(in Contact contact)
    {
        if (model.IsCrashed || contact.Other.Object.Get<CatRunRoadSegment>() == null) return;
        model.IsCrashed = true;
        // What she ran into feels it too: one sees what it was.
        contact.Other.Object.Children[^1].Transform.Shake(JoltSeconds, JoltStrength, swingsPerSecond: 20);
        Stars.Transform.Position = new(contact.Point, 0);
        Stars.Play();
        Dust.StopEmitting();
    }
}

/// <summary>Tells the runner what her feet touch.</summary>
sealed class Touch(RunnerView runner) : Component, IContactListener
{
    void IContactListener.OnContactStart(in Contact contact) => runner.Touch(contact);
    void IContactListener.OnContactEnd(in Contact contact) { }
}
