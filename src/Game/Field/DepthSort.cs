namespace Hidamari.Game.Field;

/// <summary>
/// Puts the figures of a field among its pieces. Only things whose pictures touch are compared, so that nobody changes places because
/// of somebody at the other end of the room.
/// </summary>
sealed class DepthSort
{
    enum State : byte { Waiting, Begun, Done }

    readonly List<ContentBase> things = [], sorted = [];
    readonly List<Rect> covers = [];
    State[] states = [];
    int pieces;

    /// <param name="still">From the nearest to the farthest; they keep that order wherever one hides another.</param>
    /// <returns>All that is not part of another, from the farthest to the nearest. Valid until the next call.</returns>
    public IReadOnlyList<ContentBase> Sort(LinkedList<ContentBase> still, HashSet<ContentBase> figures)
    {
        things.Clear();
        sorted.Clear();
        covers.Clear();
        for (var node = still.Last; node != null; node = node.Previous) Add(node.Value);
        pieces = things.Count;
        foreach (var figure in figures) Add(figure);
        if (states.Length < things.Count) states = new State[things.Count * 2];
        Array.Clear(states);
        for (var i = 0; i < things.Count; i++) Place(i);
        for (var i = 0; i < sorted.Count; i++) sorted[i].Rank = i;
        return sorted;
    }

    void Add(ContentBase thing)
    {
        if (thing.IsInclusionByOtherContent) return;
        things.Add(thing);
        covers.Add(thing.Cover);
    }

    /// <summary>After all that it hides.</summary>
    void Place(int thing)
    {
        if (states[thing] != State.Waiting) return;
        states[thing] = State.Begun;
        for (var other = 0; other < things.Count; other++)
            if (states[other] == State.Waiting && covers[thing].Overlaps(covers[other]) && Hides(thing, other) && !IsTooNear(other)) Place(other);
        states[thing] = State.Done;
        sorted.Add(things[thing]);
    }

    /// <summary>Where figures ask for the impossible, pieces keep their order: this one hides one that still waits for what is behind it.</summary>
    bool IsTooNear(int piece)
    {
        for (var far = 0; far < piece && piece < pieces; far++)
            if (states[far] == State.Begun && covers[far].Overlaps(covers[piece]) && Hides(piece, far)) return true;
        return false;
    }

    bool Hides(int one, int other) => (one < pieces, other < pieces) switch
    {
        (true, true) => DepthRule.SideOfGuests(things[one], things[other]) is { } side ? side > 0 : one > other,
        (true, false) => DepthRule.SideOf(things[other], things[one]) < 0,
        (false, true) => DepthRule.SideOf(things[one], things[other]) > 0,
        _ => SideOfFigures(one, other) > 0,
    };

    /// <summary>A piece that stands between two figures decides, else their feet.</summary>
    int SideOfFigures(int one, int other)
    {
        for (var piece = 0; piece < pieces; piece++)
        {
            if (!covers[piece].Overlaps(covers[one]) || !covers[piece].Overlaps(covers[other])) continue;
            var (side, otherSide) = (DepthRule.SideOf(things[one], things[piece]), DepthRule.SideOf(things[other], things[piece]));
            if (side * otherSide < 0) return side;
        }
        return DepthRule.SideOfFigures(things[one], things[other]);
    }
}
