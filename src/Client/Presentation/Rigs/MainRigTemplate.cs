using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Client.Presentation.Rigs;

/// <summary>A figure of the floor that looks in four directions. It is hidden until it is shown in one of them.</summary>
public sealed class MainRigTemplate : RigTemplate
{
    const int Directions = 4;

    /// <summary>Shows the figure without its clothes, if it was drawn so too. Holds from the next time that it is shown.</summary>
    public bool IsBare { get; set; }

    public int GetSkeletonPartsRendererCount => Rig.GetPartsCount();

    /// <summary>Whichever way the figure looks.</summary>
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnAllDirectionEvent => OnCallBackEvent;

    // Only while it looks along one axis of the floor.
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnZMinusEvent => EventsOf(FieldConstant.Direction.NE);
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnZPlusEvent => EventsOf(FieldConstant.Direction.SW);
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnXMinusEvent => EventsOf(FieldConstant.Direction.NW);
    public Observable<(TrackEntry TrackEntry, MotionEvent Event)> OnXPlusEvent => EventsOf(FieldConstant.Direction.SE);

    Observable<(TrackEntry TrackEntry, MotionEvent Event)> EventsOf(FieldConstant.Direction direction) =>
        OnCallBackEvent.Where(_ => Rig.Player.Facing % Directions == FacingOf(direction));

    protected override RigSkeletonBase MakeWorldRig() => new MainRigBase();

    public override void Initialize(RigType rigType)
    {
        base.Initialize(rigType);
        Rig.SetActive(false);
    }

    public void Show(FieldConstant.Direction direction)
    {
        Rig.Player.Facing = FacingOf(direction) + (IsBare && Rig.Player.Data.FacingNames.Length > Directions ? Directions : 0);
        Rig.SetActive(true);
    }

    static int FacingOf(FieldConstant.Direction direction) => direction == FieldConstant.Direction.None
        ? throw new ArgumentOutOfRangeException(nameof(direction), direction, "A figure looks in one of four directions.")
        : (int)direction - 1;

    /// <summary>Fits the figure into an element of that height, standing on its lower edge. Once for each copy.</summary>
    public void ShowCostumeUI(FieldConstant.Direction direction, float uiHeight)
    {
        Show(direction);
        float top = GetLocalPositionByBone(FieldConstant.TOP_BONE_NAME).Y, bottom = GetLocalPositionByBone(FieldConstant.BOTTOM_BONE_NAME).Y;
        if (top == bottom) return;
        var scale = uiHeight / (top - bottom);
        var at = Transform.LocalPosition;
        Transform.LocalPosition = new(at.X, at.Y - bottom * scale, 0);
        Transform.LocalScale *= scale;
    }

    /// <summary>Of a figure in the world.</summary>
    public float Opacity { set => ((RigSkeletonAnimationBase)Rig).Opacity = value; }

    /// <inheritdoc cref="MainRigBase.ShowAgain"/>
    public void ShowAgain(ReadOnlySpan<int> orders, float opacity) => ((MainRigBase)Rig).ShowAgain(orders, opacity);

    /// <summary>How it gets over the floor; its walk follows.</summary>
    public Gait? Gait { get => Rig.Player.Gait; set => Rig.Player.Gait = value; }

    /// <summary>Turns the figure. What it does once begins anew; a walk or a pause goes on, or each turn would be a stumble.</summary>
    public void SetDirection(FieldConstant.Direction direction)
    {
        if (IsAnimationLoop()) Show(direction);
        else Show(direction, GetAnimationName(), isLoop: false);
    }

    void Show(FieldConstant.Direction direction, string animationName, bool isLoop)
    {
        if (animationName.Length > 0)
        {
            StopAnimation();
            ResetAnimation();
        }
        Show(direction);
        if (ExistAnimation(animationName)) Rig.SetAnimation(animationName, isLoop);
    }

    /// <summary>Takes the place of another figure and goes on with what that one does.</summary>
    public void Synchronization(MainRigTemplate before, FieldConstant.Direction direction)
    {
        var (name, isLoop, speed) = (before.GetAnimationName(), before.IsAnimationLoop(), before.GetAnimationSpeed());
        if (before != this)
        {
            before.StopAnimation();
            before.ResetAnimation();
            before.Rig.SetActive(false);
        }
        SetAnimationSpeed(speed);
        Show(direction, name, isLoop);
    }

    public string GetAnimationName() => Rig.GetAnimationName();
    public bool IsAnimationLoop() => Rig.IsLoop();
    public float GetAnimationSpeed() => Rig.GetAnimationSpeed();
    public TrackEntry? SetAnimation(string animationName, bool isLoop) => Set(animationName, isLoop);
}
