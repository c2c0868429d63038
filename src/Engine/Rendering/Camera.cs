using System.Numerics;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Objects;

namespace Hidamari.Engine.Rendering;

/// <summary>Shows the world without perspective, looking along z. The height of its view is twice its size.</summary>
public sealed class Camera : Component, IStageLayer
{
    /// <summary>So far beyond the view things get ready to be seen, as a part of its half height.</summary>
    const float Near = .3f;

    /// <summary>So far beyond it the player may look at any moment, and pictures stay as they are.</summary>
    const float Reach = 1;

    Renderer[] seen = new Renderer[64];
    Turn[] turns = new Turn[64];

    public int Order { get; set; }

    /// <summary>Half of the visible height, in units of the world.</summary>
    public float Size { get; set; } = 20;

    /// <summary>Painted first; clear leaves what lies below.</summary>
    public Color Background { get; set; } = Color.Clear;

    /// <summary>Bits of the object layers that it sees.</summary>
    public int LayerMask { get; set; } = -1;

    /// <summary>When set, of things with equal orders the one that lies further along this direction is drawn first.</summary>
    public Vector3? SortAxis { get; set; }

    public float Aspect => StageArea.Width / StageArea.Height;

    Rect StageArea => Stage.Of(World).Area;
    float PixelsPerUnit => StageArea.Height / (2 * Size);

    /// <summary>What it shows of the world.</summary>
    public Rect View
    {
        get
        {
            var at = Transform.Position;
            float height = 2 * Size, width = height * Aspect;
            return new(at.X - width / 2, at.Y - height / 2, width, height);
        }
    }

    public bool CanSee(Rect box) => View.Overlaps(box);

    /// <summary>From the world to pixels of the window.</summary>
    public Matrix3x2 ToWindow
    {
        get
        {
            var (view, scale, area) = (View, PixelsPerUnit, StageArea);
            return new(scale, 0, 0, scale, area.X - view.X * scale, area.Y - view.Y * scale);
        }
    }

    public Vector2 WorldToWindow(Vector2 point) => Vector2.Transform(point, ToWindow);
    public Vector2 WindowToWorld(Vector2 pixel) => (pixel - StageArea.Position) / PixelsPerUnit + View.Position;

    protected override void OnEnable() => Stage.Of(World).Add(this);
    protected override void OnDisable() => Stage.Of(World).Remove(this);

    public void Draw(DrawList list, Stage stage)
    {
        var toWindow = ToWindow;
        list.Transform = toWindow;
        if (Background.A > 0) list.Box(View.Grow(1), Background);
        var count = Collect();
        Array.Sort(turns, seen, 0, count);
        for (var i = 0; i < count; i++)
        {
            list.Transform = seen[i].Transform.Flat * toWindow;
            if (list.KeepsMarks) list.Mark = MarkOf(seen[i], list.Transform.Translation);
            seen[i].CallDraw(list);
        }
        list.Mark = default;
        Array.Clear(seen, 0, count);
    }

    /// <summary>Things that stand lower on the picture are nearer.</summary>
    PlaceMark MarkOf(Renderer renderer, Vector2 place)
    {
        var (frame, last) = (World.Clock.Frame, renderer.Seen);
        if (last.Frame != frame) renderer.Seen = last = (place, last.Frame == frame - 1 ? place - last.Place : Vector2.Zero, frame);
        return new(renderer.IsGround ? null : (place.Y - StageArea.Y) / StageArea.Height, last.Move);
    }

    /// <summary>Readies what the camera will show soon, such as things that are still switched off.</summary>
    public void Prepare(Renderer renderer)
    {
        if (renderer.Picture is { } picture) DrawingAhead.Of(World).PrepareAsync(picture).Forget();
    }

    /// <summary>What it would show of a thing that is still switched off.</summary>
    internal void Rehearse(Renderer renderer, DrawList list)
    {
        if ((LayerMask & 1 << renderer.Object.Layer) == 0 || !CanSee(renderer.Bounds)) return;
        list.Transform = renderer.Transform.Flat * ToWindow;
        renderer.CallDraw(list);
    }

    int Collect()
    {
        var (view, near, reach, count) = (View, View.Grow(Size * Near), View.Grow(Size * Reach), 0);
        var all = RendererList.Of(World).All;
        for (var i = 0; i < all.Count; i++)
        {
            var renderer = all[i];
            if ((LayerMask & 1 << renderer.Object.Layer) == 0) continue;
            var box = renderer.Bounds;
            if (!view.Overlaps(box))
            {
                if (near.Overlaps(box) || (reach.Overlaps(box) && renderer.Picture is { IsNew: false })) Prepare(renderer);
                continue;
            }
            if (count == seen.Length)
            {
                Array.Resize(ref seen, count * 2);
                Array.Resize(ref turns, count * 2);
            }
            (seen[count], turns[count]) = (renderer, new(renderer.Order, SortAxis is { } axis ? -Vector3.Dot(renderer.Transform.Position, axis) : 0, i));
            count++;
        }
        return count;
    }

    /// <summary>When something is drawn. The place in the list makes every turn different, so equal ones keep their row.</summary>
    readonly record struct Turn(int Order, float Nearness, int Place) : IComparable<Turn>
    {
        public int CompareTo(Turn other)
        {
            if (Order != other.Order) return Order.CompareTo(other.Order);
            return Nearness != other.Nearness ? Nearness.CompareTo(other.Nearness) : Place.CompareTo(other.Place);
        }
    }
}
