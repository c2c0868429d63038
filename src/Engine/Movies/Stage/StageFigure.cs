using System.Numerics;
using Hidamari.Engine.Skeletons;

namespace Hidamari.Engine.Movies.Stage;

/// <summary>A figure on the stage, which can be seen at any moment: moved back it begins anew.</summary>
sealed class StageFigure(SkeletonData data, StageAct[] acts)
{
    SkeletonPlayer player = new(data);
    int next;
    float now;

    public SkeletonPlayer At(float time)
    {
        if (time < now) (player, next, now) = (new(data), 0, 0);
        for (; next < acts.Length && acts[next].At <= time; next++)
        {
            MoveOn(acts[next].At);
            Begin(acts[next]);
        }
        MoveOn(time);
        return player;
    }

    void MoveOn(float time)
    {
        player.Update(time - now);
        now = time;
    }

    void Begin(StageAct act)
    {
        if (act.Facing.Length > 0) player.Facing = Array.IndexOf(data.FacingNames, act.Facing);
        if (act.Motion.Length > 0) player.Set(act.Track, act.Motion, act.Loops);
        else player.Clear(act.Track);
    }

    /// <summary>A point of the figure in its own units, y upwards.</summary>
    public Vector2 PlaceOf(string point) => player.PlaceOf(point);
}
