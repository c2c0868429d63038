using Hidamari.Engine.Movies.Stage;

namespace Hidamari.ContentPack.Films;

/// <summary>Somebody or something on the stage of a film. Times are those of the film.</summary>
sealed class Part(int content, float from, float until)
{
    readonly Line x = new(0), y = new(0), size = new(1), width = new(1), turn = new(0), opacity = new(1);
    readonly List<StageAct> acts = [];
    float round, ahead, depth = 1;
    Part? carrier;
    string point = "";

    internal int Index { get; set; }
    internal IReadOnlyList<StageAct> Acts => acts;

    public Part At(float atX, float atY, float big = 1, float turned = 0)
    {
        x.Set(atX);
        y.Set(atY);
        size.Set(big);
        turn.Set(turned);
        return this;
    }

    /// <summary>From that moment on it goes where it is told; what is left out stays.</summary>
    public Part Go(float at, float over, float? toX = null, float? toY = null, float? big = null, float? wide = null, float? turned = null, Pace pace = Pace.Soft)
    {
        Change(x, toX);
        Change(y, toY);
        Change(size, big);
        Change(width, wide);
        Change(turn, turned);
        return this;

        void Change(Line line, float? value)
        {
            if (value is { } to) line.Go(at - from, to, over, pace);
        }
    }

    public Part Fade(float at, float to, float over = 0)
    {
        opacity.Go(at - from, to, over, Pace.Even);
        return this;
    }

    public Part Fade(float to)
    {
        opacity.Set(to);
        return this;
    }

    /// <summary>Comes up like a soap bubble.</summary>
    public Part Pop(float at, float big = 1, float over = .4f)
    {
        size.Set(0);
        return Go(at, over, big: big, pace: Pace.Springy);
    }

    /// <summary>All its changes begin again after some seconds.</summary>
    public Part Round(float every, float started = 0)
    {
        (round, ahead) = (every, started);
        return this;
    }

    /// <summary>How much it follows the camera: far things less.</summary>
    public Part Far(float share)
    {
        depth = share;
        return this;
    }

    public Part Still() => Far(0);

    /// <summary>It is carried by a figure; its place counts from that point of the figure.</summary>
    public Part On(Part figure, string at = "ref_tanvel")
    {
        (carrier, point) = (figure, at);
        return this;
    }

    /// <param name="looking">"Front", "SW" or "SE".</param>
    public Part Do(float at, string motion, bool once = false, string looking = "")
    {
        acts.Add(new(MathF.Max(0, at - from), motion, !once, looking));
        return this;
    }

    internal StagePart ToStage() => new(content, from, until)
    {
        X = x.ToKeys(), Y = y.ToKeys(), Size = Of(size), Width = Of(width), Turn = turn.ToKeys(), Opacity = Of(opacity), Round = round, Ahead = ahead, Depth = depth,
        Acts = [.. acts.OrderBy(act => act.At)], Carrier = carrier?.Index, Point = point,
    };

    static StageKey[] Of(Line line) => line.ToKeys() is [{ Value: 1 }] ? [] : line.ToKeys();
}
