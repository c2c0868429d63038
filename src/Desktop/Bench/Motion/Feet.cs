/*
 * Collects how fast a standing foot moves over the floor, sorted by how far the way strays from
 * the direction faced. For each walking figure the public Look hands both legs to the private one,
 * which compares the sole with the frame before and files the speed under the step that Class
 * returns. ToString prints the average of each step.
 */
using Hidamari.Engine.Skeletons;
using Hidamari.Game.Restaurant.Service.Figures;
using System.Globalization;
using System.Numerics;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>How fast the feet that stand on the floor slide over it, by the angle between the way and the row of tiles along which a figure looks.</summary>
sealed class Feet : IMeasure
{
    /// <summary>
    /// Steps of ten degrees up to 40; a way further off is not counted.
    /// </summary>
    const int Step = 10, Steps = 4;

    /// <summary>Units by which a foot must be up to be in the air.</summary>
    const float Lift = .01f;

    readonly Dictionary<(CharacterBody, string), (Vector2 Place, float Height, Direction Face, double Time)> soles = [];
    readonly Dictionary<(CharacterBody, string, Direction), float> lowest = [];
    readonly List<float>[] slides = [.. Enumerable.Range(0, Steps).Select(_ => new List<float>())];

    public void Look(IReadOnlyList<Moment> figures)
    {
        foreach (var figure in figures)
        {
            // Skipping those who stand also keeps Class from normalizing a speed of zero.
            if (figure.IsStill || figure.Movement?.Motion is not { FloorSpeed: > 0 }) continue;
            Look(figure, "legN", "soleN");
            Look(figure, "legF", "soleF");
        }
    }

    void Look(Moment figure, string leg, string sole)
    {
        var rig = figure.Figure.View.CurrentMainRig;
        Vector3 shown = rig.GetWorldPositionByBone(sole);
        var (place, height) = (shown.AsVector2(), rig.GetWorldPositionByBone(leg).Y - shown.Y);
        // The smallest height so far for this leg and face serves as the ground, so the reference
        // may still sink during a run.
        var ground = lowest[(figure.Figure, leg, figure.Face)] = Math.Min(height, lowest.GetValueOrDefault((figure.Figure, leg, figure.Face), float.MaxValue));
        // Both frames must have the foot down and the same face. The limit of .02 s lets
        // neighbours at 60 frames a second through (.017 s) and drops a sole remembered from
        // before a pause.
        if (soles.TryGetValue((figure.Figure, leg), out var before) && before.Face == figure.Face && figure.Time - before.Time < .02
            && Math.Max(height, before.Height) - ground < Lift && Class(figure) is < Steps and var off)
            slides[off].Add(Vector2.Distance(place, before.Place) / (float)(figure.Time - before.Time));
        soles[(figure.Figure, leg)] = (place, height, figure.Face, figure.Time);
    }

    static int Class(Moment figure)
    {
        // Rounding can push the product just past 1, where Acos gives NaN, hence the clamp. An
        // angle of 27 degrees becomes 27 / 10 = 2, printed as 20 to 30.
        var along = Vector2.Dot(Vector2.Normalize(figure.Speed), Vector2.Normalize(figure.Face.ToVector()));
        return (int)(MathF.Acos(Math.Clamp(along, -1, 1)) * (180 / MathF.PI)) / Step;
    }

    public override string ToString() => string.Join('\n', slides.Select((found, i) => string.Create(CultureInfo.InvariantCulture,
        $"{(found.Count == 0 ? 0 : found.Average()),6:0.0}  units a second slides a standing foot {i * Step} to {(i + 1) * Step} degrees off the row of tiles ({found.Count} frames)")));
}
