/*
 * Keeps the shapes of one world and tells listeners when contacts start and end. After a fixed
 * step, Step tests the pairs through Touch and Separation, only noting the changes, then stores
 * the places for the next step, and only then calls listeners. This order matters, because a
 * listener may switch shapes on or off, which changes the list that the search walks through. A
 * shape that is removed ends its contacts at once.
 */
using System.Numerics;
using System.Runtime.CompilerServices;
using Hidamari.Engine.Frames;

namespace Hidamari.Engine.Contacts;

/// <summary>Finds after each fixed step who began or ceased to touch whom, also when a body jumped over another within the step.</summary>
public sealed class ContactWorld
{
    /// <summary>Bodies that rest against each other stay in contact.</summary>
    const float Skin = .01f;
    const int MostHalts = 8;

    static readonly ConditionalWeakTable<World, ContactWorld> worlds = [];

    readonly List<Shape> shapes = [];
    /// <summary>
    /// Keyed by the shape that searched, then the one it found. The contact is kept as it was at
    /// its start, so the end is told with that same point and normal.
    /// </summary>
    readonly Dictionary<(Shape, Shape), Contact> touching = [];
    /// <summary>
    /// Positions at the end of the last search; a move made by a listener afterwards counts towards
    /// the next step's way.
    /// </summary>
    readonly Dictionary<Shape, Vector2> places = new(ReferenceEqualityComparer.Instance);
    readonly List<(Shape, Shape)> ended = [];
    readonly List<Contact> started = [];

    public static ContactWorld Of(World world) => worlds.GetValue(world, static w =>
    {
        var contacts = new ContactWorld();
        w.FixedStepped += _ => contacts.Step();
        return contacts;
    });

    internal void Add(Shape shape) => shapes.Add(shape);

    internal void Remove(Shape shape)
    {
        shapes.Remove(shape);
        places.Remove(shape);
        // Copied first, because End takes pairs out of the dictionary and listeners may change it
        // further.
        foreach (var pair in touching.Keys.Where(p => p.Item1 == shape || p.Item2 == shape).ToArray()) End(pair);
    }

    /// <summary>All running shapes that hold a point, the topmost by order of switching on last.</summary>
    public void At(Vector2 point, List<Shape> found)
    {
        found.Clear();
        foreach (var shape in shapes)
            if (shape.Contains(point)) found.Add(shape);
    }

    void Step()
    {
        started.Clear();
        ended.Clear();
        foreach (var a in shapes)
        {
            // Such a shape does not search, but others that meet its group can still find it.
            if (a.Meets == 0) continue;
            foreach (var b in shapes)
            {
                if (a == b || (a.Meets & b.Group) == 0 || b.Meets != 0 && touching.ContainsKey((b, a))) continue;
                var known = touching.ContainsKey((a, b));
                if (Touch(a, b) is { } contact) { if (!known) started.Add(contact); }
                else if (known) ended.Add((a, b));
            }
        }
        foreach (var shape in shapes) places[shape] = Place(shape);

        foreach (var pair in ended) End(pair);
        foreach (var contact in started)
            if (contact.Own.IsRunning && contact.Other.IsRunning && touching.TryAdd((contact.Own, contact.Other), contact)) Tell(contact, begins: true);
    }

    void End((Shape, Shape) pair)
    {
        // A pair that a listener's Remove has already ended is gone here, so its end is not told
        // again.
        if (touching.Remove(pair, out var contact)) Tell(contact, begins: false);
    }

    static void Tell(Contact contact, bool begins)
    {
        TellOne(contact, begins);
        // The partner gets the mirrored contact, so that Own is its own shape and the normal
        // points towards it.
        TellOne(new(contact.Other, contact.Own, contact.Point, -contact.Normal), begins);
    }

    static void TellOne(Contact contact, bool begins)
    {
        var components = contact.Own.Object.Components;
        for (var i = 0; i < components.Count; i++)
        {
            if (components[i] is not IContactListener listener) continue;
            try
            {
                if (begins) listener.OnContactStart(contact);
                else listener.OnContactEnd(contact);
            }
            catch (Exception e) { Unobserved.Report(e); }
        }
    }

    static Vector2 Place(Shape shape) => shape.Transform.Position.AsVector2();

    /// <summary>Looks at halts on the way since the last step; the first one that touches counts.</summary>
    Contact? Touch(Shape a, Shape b)
    {
        // Movement of a as seen from b, which lets b stand still at its present place while only a
        // is shifted.
        var way = Way(a) - Way(b);
        var size = MathF.Min(MathF.Min(a.Bounds.Width, a.Bounds.Height), MathF.Min(b.Bounds.Width, b.Bounds.Height));
        // Halts lie about half the smallest side apart, up to the limit: a way of 2 between boxes
        // of side 1 gives 2 / .5 = 4 halts.
        var halts = Math.Clamp((int)MathF.Ceiling(way.Length() / Math.Max(size * .5f, 1e-3f)), 1, MostHalts);
        for (var halt = 1; halt <= halts; halt++)
        {
            // Runs from the past to the present: with 4 halts, a is shifted by -.75, -.5, -.25 and
            // 0 of the way.
            var back = way * (halt / (float)halts - 1);
            if (Separation(a.Outline, b.Outline, back, out var normal) > Skin) continue;
            var middle = a.Bounds.Center + back;
            return new(a, b, b.Nearest(middle), normal);
        }
        return null;

        // A shape without a stored place counts as unmoved, so it is tested only where it is now.
        Vector2 Way(Shape shape) => places.TryGetValue(shape, out var before) ? Place(shape) - before : Vector2.Zero;
    }

    /// <summary>The gap between two convex outlines, negative when they overlap, and the direction from b to a in which it lies.</summary>
    static float Separation(ReadOnlySpan<Vector2> a, ReadOnlySpan<Vector2> b, Vector2 shiftA, out Vector2 normal)
    {
        // The widest gap over all edge directions decides: one positive gap proves convex outlines
        // apart, and if all are negative, the shallowest overlap gives the normal.
        var widest = float.MinValue;
        normal = Vector2.UnitY;
        for (var side = 0; side < 2; side++)
        {
            var outline = side == 0 ? b : a;
            for (int i = 0, j = outline.Length - 1; i < outline.Length; j = i++)
            {
                var edge = outline[i] - outline[j];
                // Two equal corners have no direction, and normalizing zero would give NaN.
                if (edge == Vector2.Zero) continue;
                // Points outwards only for corners against the clock: a bottom edge (1, 0) gives
                // (0, -1).
                var outwards = Vector2.Normalize(new Vector2(edge.Y, -edge.X));
                var axis = side == 0 ? outwards : -outwards;   // always from b to a
                // Lowest of b along the reversed axis is its highest corner negated. With b from 0
                // to 1 and a from 1.5 on, the gap is 1.5 - 1 = .5.
                var gap = Lowest(a, axis) + Vector2.Dot(shiftA, axis) + Lowest(b, -axis);
                if (gap > widest) (widest, normal) = (gap, axis);
            }
        }
        return widest;
    }

    static float Lowest(ReadOnlySpan<Vector2> outline, Vector2 axis)
    {
        var lowest = float.MaxValue;
        foreach (var corner in outline) lowest = MathF.Min(lowest, Vector2.Dot(corner, axis));
        return lowest;
    }
}
