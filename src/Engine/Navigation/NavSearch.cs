/*
 * Runs an A* search over the floor's walkable cells and links and reduces the result to a few
 * bends. Find snaps both ends to cells, Search fills the per-cell tables, Find then follows them
 * back from the goal, and Straighten turns that row of cells into steps. The tables and the cell
 * list are shared by all calls, so one instance can run only one search at a time. Walkability is
 * read afresh in each search, but links only in the constructor, so the floor must be closed and
 * its links added before.
 */
using System.Numerics;

namespace Hidamari.Engine.Navigation;

/// <summary>Finds short ways over a floor. Keeps its tables between searches, so one search allocates nothing.</summary>
public sealed class NavSearch
{
    readonly NavFloor floor;
    readonly float[] cost;
    /// <summary>
    /// For each cell, seen holds round once it is reached and -round once it is settled; any other
    /// value is left from an earlier search and makes the cell's other entries void.
    /// </summary>
    readonly int[] from, seen;
    readonly NavLink?[] by;
    readonly PriorityQueue<int, float> open = new();
    readonly Dictionary<int, List<(int To, NavLink Link)>> linksAt = [];
    readonly List<int> cells = [];
    readonly (int X, int Y, float Cost)[] neighbours;
    int round;

    public NavSearch(NavFloor floor)
    {
        this.floor = floor;
        var count = floor.Grid.Columns * floor.Grid.Rows;
        (cost, from, seen, by) = (new float[count], new int[count], new int[count], new NavLink?[count]);
        (int X, int Y)[] around = [(1, 0), (-1, 0), (0, 1), (0, -1), (1, 1), (-1, -1), (1, -1), (-1, 1)];
        // Costs are lengths in the world, so on a slanted grid the diagonals differ: with Column
        // (2, 1) and Row (-2, 1), the step (1, 1) costs 2 and (1, -1) costs 4.
        neighbours = [.. around.Select(n => (n.X, n.Y, (floor.Grid.Column * n.X + floor.Grid.Row * n.Y).Length()))];
        foreach (var link in floor.Links)
        {
            int start = floor.Nearest(link.Start), end = floor.Nearest(link.End);
            if (start < 0 || end < 0) throw new ArgumentException($"The link from {link.Start} to {link.End} touches no floor.");
            if (!linksAt.TryGetValue(start, out var list)) linksAt[start] = list = [];
            list.Add((end, link));
        }
    }

    /// <summary>Fills in the bends of the way, the goal last; false when there is none. A goal off the floor counts as the nearest place on it.</summary>
    public bool Find(Vector3 start, Vector3 goal, List<NavStep> path)
    {
        path.Clear();
        int first = floor.Nearest(start), last = floor.Nearest(goal);
        if (first < 0 || last < 0 || !Search(first, last)) return false;

        cells.Clear();
        for (var at = last; at != first; at = from[at]) cells.Add(at);
        cells.Add(first);
        cells.Reverse();
        var end = floor.CenterOf(last);
        // A walkable goal keeps its exact place within the cell, but takes its height from the
        // floor.
        if (floor.IsWalkable(goal.AsVector2())) end = new(goal.X, goal.Y, end.Z);
        Straighten(start, end, path);
        return true;
    }

    bool Search(int first, int last)
    {
        round++;
        open.Clear();
        var goal = floor.CenterOf(last);
        Reach(first, 0, first, null);
        while (open.TryDequeue(out var at, out _))
        {
            if (at == last) return true;
            // A cell reached again more cheaply is queued twice; the dearer entry comes out later
            // and is dropped here.
            if (seen[at] == -round) continue;
            seen[at] = -round;   // settled
            int x = at % floor.Grid.Columns, y = at / floor.Grid.Columns;
            foreach (var (dx, dy, step) in neighbours)
            {
                if (!floor.Grid.Contains(x + dx, y + dy)) continue;
                var next = floor.Index(x + dx, y + dy);
                // Heights must match exactly, so only a link leads from one height to another.
                if (!floor.IsWalkable(next) || floor.Height(next) != floor.Height(at)) continue;
                // No squeezing between two corners.
                if (dx != 0 && dy != 0 && (!floor.IsWalkable(floor.Index(x + dx, y)) || !floor.IsWalkable(floor.Index(x, y + dy)))) continue;
                Reach(next, cost[at] + step, at, null);
            }
            if (linksAt.TryGetValue(at, out var links))
                foreach (var (to, link) in links) Reach(to, cost[at] + Vector3.Distance(link.Start, link.End), at, link);
        }
        return false;

        void Reach(int next, float costs, int before, NavLink? link)
        {
            if (seen[next] == -round || seen[next] == round && cost[next] <= costs) return;
            (seen[next], cost[next], from[next], by[next]) = (round, costs, before, link);
            var center = floor.CenterOf(next);
            // Links may be shorter than the straight line looks, so the guess stays cautious where there are any.
            var guess = Vector2.Distance(center.AsVector2(), goal.AsVector2());
            open.Enqueue(next, costs + guess * (linksAt.Count > 0 ? .9f : 1));
        }
    }

    /// <summary>Keeps only the cells at which the way has to bend.</summary>
    void Straighten(Vector3 start, Vector3 end, List<NavStep> path)
    {
        var corner = start.AsVector2();
        for (var i = 1; i < cells.Count; i++)
        {
            // The link is stored at the cell where it arrives, so its step is added here and the
            // next stretch is measured from its far end.
            if (by[cells[i]] is { } link)
            {
                path.Add(new(link.Start, link));
                corner = link.End.AsVector2();
                continue;
            }
            var isLast = i == cells.Count - 1;
            // The next pass adds the link's start as a step, so no bend is needed here.
            if (!isLast && by[cells[i + 1]] != null) continue;
            var ahead = isLast ? end : floor.CenterOf(cells[i + 1]);
            // Looks one cell ahead: with cells A, B, C, D and a clear line from A to C but not to
            // D, the bend falls on C.
            if (!isLast && floor.IsStraight(corner, ahead.AsVector2())) continue;
            if (isLast && floor.IsStraight(corner, end.AsVector2())) continue;
            var bend = floor.CenterOf(isLast ? cells[i - 1] : cells[i]);
            // With two cells the one before the last is the start's own, and a bend there would
            // lead the walker back to its centre.
            if (isLast && cells.Count < 3) continue;
            path.Add(new(bend));
            corner = bend.AsVector2();
        }
        path.Add(new(end));
    }
}
