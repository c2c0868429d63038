using Hidamari.Engine.Rendering;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Overlays;
using System.Numerics;

namespace Hidamari.Game.Restaurant.Screen.Facilities;

/// <summary>The level of a facility on a pill over it. Now and then it draws the player's eye, unless its pop-up is open.</summary>
public sealed class FacilityButton : Component
{
    public required AppButton Button { get; init; }
    public required Animator EffectAnimator { get; init; }
    public required ParticleGraphic Particle { get; init; }
    public required Skin Face { get; init; }
    public required PaleBeforeFaces Pale { get; init; }
    public required Label LevelText { get; init; }

    /// <summary>Seconds from one call to the next.</summary>
    public float LoopDuration { get; init; } = 2.5f;

    /// <summary>From the pill up to the top of a usual facility.</summary>
    static readonly Vector3 aboveFacility = new(0, 2.8f, 0);

    /// <summary>From the tip of the pill to its middle.</summary>
    static readonly Vector2 middle = new(0, .8f);

    readonly Subject<int> onClick = new();
    float loopTime;
    bool isPopupOpen, canRaise;

    public int FacilityId { get; private set; }
    public Transform TrackTarget { get; private set; } = null!;

    /// <summary>Where the pop-up points, so that it does not hide what it raises.</summary>
    public Transform PopupTarget { get; private set; } = null!;
    public Observable<int> OnClick => onClick;

    public void Initialize(int facilityId, Transform marker, Camera camera, FieldObjectModel field)
    {
        (FacilityId, TrackTarget) = (facilityId, marker);
        PopupTarget = new SceneObject("Popup").Place(marker.Object).Transform;
        PopupTarget.LocalPosition = aboveFacility;
        var tracker = Object.Get<FieldObjectTracker>()!;
        tracker.SetCamera(camera);
        tracker.SetTarget(marker);
        Pale.Initialize(field, marker, middle);
        Button.OnClickAsObservable.Subscribe(_ => Press()).AddTo(this);
    }

    void Press()
    {
        isPopupOpen = true;
        onClick.OnNext(FacilityId);
    }

    public void ResumeEffects() => isPopupOpen = false;

    /// <param name="canRaise">The pill turns golden.</param>
    /// <param name="isMax">There is no next level.</param>
    public void Show(int level, bool canRaise, bool isMax = false)
    {
        this.canRaise = canRaise;
        LevelText.Text = $"<size=22>{SceneText.Common.Level.ToText()}</size>{level}";
        LevelText.Color = canRaise ? TextLook.Cream : null;
        // The arrow leaves its room to the text.
        ((RectTransform)LevelText.Transform).AnchoredPosition = new(isMax ? 61 : FacilityLayout.LevelAt.X, -FacilityLayout.LevelAt.Y);
        Face.Sprite = isMax ? Sprites.LevelPillFull : canRaise ? Sprites.LevelPillReady : Sprites.LevelPill;
    }

    public void SetActive(bool isActive)
    {
        Object.Active = isActive;
        TrackTarget.Object.Active = isActive;
    }

    protected override void OnUpdate()
    {
        loopTime += World.Clock.Delta;
        if (loopTime <= LoopDuration) return;
        loopTime = 0;
        if (isPopupOpen || !canRaise) return;
        Particle.Play();
        EffectAnimator.Play("Loop", 0);
    }
}
