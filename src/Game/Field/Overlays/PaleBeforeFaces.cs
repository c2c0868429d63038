using System.Numerics;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Overlays;

/// <summary>Lets the face of a cat be seen through what hangs over the field. It can still be tapped.</summary>
public sealed class PaleBeforeFaces : Component
{
    const float FadeSeconds = .4f;

    /// <summary>Half the room that a face takes, with a sign beside it.</summary>
    static readonly Vector2 face = new(2.9f, 2.6f);

    FieldObjectModel? field;
    Transform? target;
    Vector2 middle;

    /// <summary>Of the picture alone; what bursts around it keeps its own.</summary>
    public required CanvasGroup Group { get; init; }

    /// <summary>How much of it stays. Nothing by itself: a trace would look like a stain on the face.</summary>
    public float Least { get; init; }

    /// <summary>The player is being shown it.</summary>
    public bool IsAlwaysClear { get; set; }

    /// <param name="target">The place on the field that it marks.</param>
    /// <param name="middle">Of the picture in the usual view, from that place on.</param>
    public void Initialize(FieldObjectModel field, Transform target, Vector2 middle) => (this.field, this.target, this.middle) = (field, target, middle);

    protected override void OnUpdate()
    {
        var step = World.Clock.Delta / FadeSeconds;
        Group.Alpha = Math.Clamp(Group.Alpha + (!IsAlwaysClear && HidesFace() ? -step : step), Least, 1);
    }

    bool HidesFace()
    {
        if (field == null || target == null) return false;
        var at = target.Position.AsVector2() + middle;
        foreach (var cat in field.CharacterModels)
            if (cat.CharacterView is { } view && view.Object.IsActiveInTree && Distance(at, view.CurrentMainRig.GetWorldPositionByBone(FieldConstant.FACE_BONE_NAME).AsVector2()) < 1) return true;
        return false;
    }

    /// <summary>1 and more when a sign at one of these places leaves the face at the other free.</summary>
    public static float Distance(Vector2 a, Vector2 b) => (Vector2.Abs(a - b) / face).Length();
}
