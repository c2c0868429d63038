using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Figures;

namespace Hidamari.Game.Field;

/// <summary>
/// Two who pass each other closely change places before and behind while one face lies on the other. So that no face replaces another
/// from one frame to the next, the one who passes is shown at both places for a moment, and the nearer picture comes or goes softly.
/// </summary>
sealed class Passings
{
    /// <summary>Orders that a figure takes.</summary>
    const int Room = 4;

    /// <summary>Free orders around each thing: behind it for a figure that waits there and for the second picture of one that passes that figure.</summary>
    public const int RoomBehind = 2 * Room, RoomBefore = Room;

    const double Seconds = .13;

    /// <summary>From one face to the other across the picture. Farther away no face is hidden, and nobody sees the change.</summary>
    const float Near = 2.4f;

    readonly record struct Passing(CharacterView Other, bool IsFront, double Since);

    readonly Dictionary<CharacterView, Passing> running = [];
    readonly List<(CharacterView Figure, CharacterView Other, bool IsFront, ContentBase Thing)> changes = [];
    readonly List<CharacterView> over = [];

    /// <summary>
    /// Who touches whom, whether the figure lies before the other, and which thing the other is part of: itself, or what it sits in or
    /// works at.
    /// </summary>
    Dictionary<(CharacterView Figure, CharacterView Other), (bool IsFront, ContentBase Thing)> before = [], now = [];

    /// <summary>After all have their orders.</summary>
    /// <param name="things">From the farthest to the nearest.</param>
    /// <param name="firstOrders">Of each thing.</param>
    public void Show(IReadOnlyList<ContentBase> things, List<int> firstOrders, double time)
    {
        (before, now) = (now, before);
        now.Clear();
        for (var i = 0; i < things.Count; i++)
        {
            if (things[i] is not CharacterView figure) continue;
            var cover = figure.OwnCover;
            // Of several that it passes in one frame, the last one told counts: the one farthest from its new place.
            for (var other = i - 1; other >= 0; other--) Compare(figure, cover, things[other], isFront: true);
            for (var other = i + 1; other < things.Count; other++) Compare(figure, cover, things[other], isFront: false);
        }
        Begin(time);
        // Those who wait behind something first: who falls behind them is shown before them there.
        Show(firstOrders, time, isFront: true);
        Show(firstOrders, time, isFront: false);
        foreach (var figure in over) End(figure);
        over.Clear();
    }

    void Show(List<int> firstOrders, double time, bool isFront)
    {
        foreach (var (figure, passing) in running)
        {
            if (passing.IsFront != isFront) continue;
            var share = (float)((time - passing.Since) / Seconds);
            if (share < 1 && now.TryGetValue((figure, passing.Other), out var seen)) Show(figure, seen.Thing, isFront, share, firstOrders);
            else over.Add(figure);
        }
    }

    void Compare(CharacterView figure, Rect cover, ContentBase thing, bool isFront)
    {
        if (thing is CharacterView walker) Compare(figure, cover, walker, thing, isFront);
        var those = thing.InclusionContentList;
        for (var i = 0; i < those.Count; i++)
            if (those[i] is CharacterView inside) Compare(figure, cover, inside, thing, isFront);
    }

    void Compare(CharacterView figure, Rect cover, CharacterView other, ContentBase thing, bool isFront)
    {
        if (!cover.Overlaps(other.OwnCover)) return;
        now[(figure, other)] = (isFront, thing);
        if (WasFront(figure, other) is not { } wasFront || wasFront == isFront) return;
        if (MathF.Abs(FaceOf(figure) - FaceOf(other)) < Near) changes.Add((figure, other, isFront, thing));
    }

    /// <summary>On four feet it is far from them.</summary>
    static float FaceOf(CharacterView figure) => figure.CurrentMainRig.GetWorldPositionByBone(FieldConstant.FACE_BONE_NAME).X;

    /// <summary>Who sat a frame ago was only the other one then.</summary>
    bool? WasFront(CharacterView figure, CharacterView other) =>
        before.TryGetValue((figure, other), out var last) ? last.IsFront : before.TryGetValue((other, figure), out last) ? !last.IsFront : null;

    /// <summary>Of two who walk, the one is shown twice whose second picture disturbs fewer of those who kept their places; else the one who falls behind.</summary>
    void Begin(double time)
    {
        foreach (var (figure, other, isFront, thing) in changes)
        {
            var more = thing == other ? Disturbed(figure, other) - Disturbed(other, figure) : -1;
            if (more < 0 || more == 0 && !isFront) running[figure] = new(other, isFront, time);
        }
        changes.Clear();
    }

    /// <summary>Figures between the two places of a picture whose side has not changed.</summary>
    int Disturbed(CharacterView figure, CharacterView passed)
    {
        var (low, high) = (Math.Min(figure.Rank, passed.Rank), Math.Max(figure.Rank, passed.Rank));
        var count = 0;
        foreach (var ((one, other), (isFront, thing)) in now)
            if (one == figure && thing.Rank > low && thing.Rank < high && WasFront(figure, other) == isFront) count++;
        return count;
    }

    static void Show(CharacterView figure, ContentBase other, bool isFront, float share, List<int> firstOrders)
    {
        var (there, place) = (firstOrders[other.Rank], firstOrders[figure.Rank]);
        if (isFront)
        {
            // The whole picture waits behind, so that the room never shines through.
            firstOrders[figure.Rank] = there - RoomBehind;
            figure.SetDrawOrder(there - RoomBehind);
            figure.ShowAgain(place, share);
        }
        else figure.ShowAgain(there + other.DrawOrderRange, 1 - share);
    }

    void End(CharacterView figure)
    {
        running.Remove(figure);
        if (!figure.IsDestroyed) figure.EndPassing();
    }

    public void Clear()
    {
        over.AddRange(running.Keys);
        foreach (var figure in over) End(figure);
        over.Clear();
        before.Clear();
        now.Clear();
    }
}
