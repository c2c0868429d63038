using Hidamari.Engine.Contacts;
using System.Numerics;
using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Skeletons;

/// <summary>One figure in motion. All places are in skeleton space: y upwards, origin on the floor between the feet.</summary>
public sealed class SkeletonPlayer
{
    readonly Tracks tracks;
    readonly Pose pose;
    readonly Drawing drawing;
    int facing;
    bool moved = true, posed;
    float sinceRead;

    public SkeletonPlayer(SkeletonData data)
    {
        Data = data;
        pose = new(data);
        tracks = new(data, StartMix, (entry, moment) => Happened?.Invoke(entry, moment));
        drawing = new(data);
    }

    public SkeletonData Data { get; }

    /// <summary>0 pauses.</summary>
    public float Speed { get; set; } = 1;

    /// <summary>None steps on the spot, or straight ahead at the motion's own speed.</summary>
    public Gait? Gait
    {
        get => gait;
        set
        {
            gait = value;
            tracks.FloorSpeed = value?.Speed;
        }
    }

    Gait? gait;

    /// <summary>A named moment of a motion, such as a footstep.</summary>
    public event Action<TrackEntry, MotionEvent>? Happened;

    /// <summary>Index into <see cref="SkeletonData.FacingNames"/>.</summary>
    public int Facing
    {
        get => facing;
        set
        {
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)value, (uint)Data.FacingNames.Length, nameof(value));
            facing = value;
            moved = true;
        }
    }

    /// <summary>Replaces what the track plays and drops what waits there. Fails for an unknown motion.</summary>
    public TrackEntry Set(int track, string motion, bool loop)
    {
        var entry = tracks.Set(track, motion, loop);
        moved = true;
        return entry;
    }

    /// <summary>Plays after all that the track holds, "delay" seconds after the end of the pass that runs then; at once on an empty track.</summary>
    public TrackEntry Add(int track, string motion, bool loop, float delay = 0) => tracks.Add(track, motion, loop, delay);

    /// <summary>Lets go of the figure after what the track holds: it slides back to rest, or to what lower tracks say.</summary>
    public TrackEntry AddRest(int track, float mixSeconds, float delay = 0) => tracks.AddRest(track, mixSeconds, delay);

    /// <summary>What the track plays; none for an empty or unknown one.</summary>
    public TrackEntry? this[int track] => tracks[track];

    /// <summary>With nothing left to play, the figure keeps its last pose.</summary>
    public void Clear(int track) => tracks.Clear(track);

    public void ClearAll() => tracks.ClearAll();

    /// <summary>Drops what waits behind the entry.</summary>
    public void DropNext(TrackEntry entry) => Tracks.DropNext(entry);

    /// <summary>Lasts until the next push of that bone; the empty one lets go of it.</summary>
    public void Push(int bone, in Push push)
    {
        pose.Push(bone, push);
        moved = true;
    }

    /// <summary>Back to the pose at rest, at once.</summary>
    public void Rest()
    {
        pose.Rest();
        posed = false;
        moved = true;
    }

    /// <summary>Moves on. The pose itself is worked out when somebody looks at it.</summary>
    public void Update(float seconds)
    {
        seconds *= Speed;
        tracks.Advance(seconds);
        if (seconds <= 0) return;
        sinceRead += seconds;
        moved = true;
    }

    void StartMix(float seconds)
    {
        if (!posed) return;   // a figure that appears does not slide in from its rest
        Look();
        pose.StartMix(seconds);
    }

    Facing Look()
    {
        var motion = LowestMotion();
        var view = Data.Facings[motion?.Posture ?? posture][facing];
        if (!moved) return view;
        moved = false;
        if (motion != null && motion.Posture != posture)
        {
            posture = motion.Posture;
            pose.StopMix();
        }
        for (var i = 0; i < tracks.Count; i++)
        {
            if (tracks[i] == null) continue;
            pose.Read(tracks, sinceRead);
            posed = true;
            break;
        }
        pose.Solve(view, gait?.Way, sinceRead);
        sinceRead = 0;
        drawing.Arrange(view, pose, motion?.Cuts?[facing] ?? view.Cuts);
        return view;
    }

    byte posture;

    Motion? LowestMotion()
    {
        for (var i = 0; i < tracks.Count; i++)
            if (tracks[i]?.Motion is { } motion) return motion;
        return null;
    }

    /// <summary>Place of a bone or a named point; zero for one that the figure lacks.</summary>
    public Vector2 PlaceOf(string name)
    {
        var view = Look();
        for (var i = 0; i < Data.Points.Length; i++)
            if (Data.Points[i].Name == name) return Vector2.Transform(view.Points[i], pose.Bones[Data.Points[i].Bone]);
        for (var i = 0; i < Data.Bones.Length; i++)
            if (Data.Bones[i].Name == name)
                return Vector2.Transform(view.Places[i].Kind == BoneKind.Reach ? view.Places[i].End : view.Places[i].Joint, pose.Bones[i]);
        return Vector2.Zero;
    }

    /// <summary>Pieces that the drawing falls into, so that others can draw between them.</summary>
    public int PartCount => Data.Facings[posture][facing].Cuts.Length + 1;

    /// <summary>What the figure, or a range of its pieces, covers now after a transformation.</summary>
    public Rect BoundsIn(in Matrix3x2 space, int firstPiece = 0, int lastPiece = int.MaxValue)
    {
        Vector2 low = new(float.MaxValue), high = new(float.MinValue);
        foreach (ref readonly var quad in Quads)
        {
            if (quad.IsShade || quad.Piece < firstPiece || quad.Piece > lastPiece) continue;
            var m = quad.Place * space;
            Vector2 x = new(m.M11, m.M12), y = new(m.M21, m.M22);
            low = Vector2.Min(low, m.Translation + Vector2.Min(x, Vector2.Zero) + Vector2.Min(y, Vector2.Zero));
            high = Vector2.Max(high, m.Translation + Vector2.Max(x, Vector2.Zero) + Vector2.Max(y, Vector2.Zero));
        }
        return low.X > high.X ? default : Rect.Between(low, high);
    }

    /// <summary>Pictures of this moment back to front, see <see cref="Quad"/>. Valid until the next call.</summary>
    public ReadOnlySpan<Quad> Quads
    {
        get
        {
            Look();
            return drawing.Quads;
        }
    }

    /// <summary>Touch area at a point, of several the one drawn last; none beside them all.</summary>
    public TouchArea? AreaAt(Vector2 point)
    {
        var areas = Look().Areas;
        for (var i = areas.Length - 1; i >= 0; i--)
            if (IsIn(areas[i], point)) return areas[i];
        return null;
    }

    public bool IsIn(TouchArea area, Vector2 point)
    {
        Look();
        return Matrix3x2.Invert(pose.Bones[area.Bone], out var back) && Shape.IsInside(area.Outline, Vector2.Transform(point, back));
    }

    /// <summary>The places that can be touched from the side that is seen now, in drawing order.</summary>
    public IReadOnlyList<TouchArea> Areas => Look().Areas;

    /// <summary>The outline of a touch area as it lies now.</summary>
    public void OutlineOf(TouchArea area, Span<Vector2> into)
    {
        Look();
        for (var i = 0; i < area.Outline.Length; i++) into[i] = Vector2.Transform(area.Outline[i], pose.Bones[area.Bone]);
    }
}
