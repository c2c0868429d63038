/*
 * Turns the figures now in the restaurant into Moments and passes them to a set of measures. The
 * constructor takes what it needs from the open restaurant scene and picks the measures; after
 * that Look must run once for each frame drawn. Look keeps the last Moment of each figure, from
 * which the next one gets its speed.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Game.Restaurant.Night;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;

namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Hands every figure of the floor to all measures, once a frame.</summary>
sealed class FigureWatch
{
    readonly IReadonlyTimeCycle timeCycle;
    readonly CustomerAreaManager customers;
    readonly RestaurantStaff staff;
    readonly NightTimeMainCharacterManager night;
    readonly Dictionary<CharacterBody, Moment> before = [];
    readonly List<Moment> now = [];

    public FigureWatch(SimulatedGame game)
    {
        // The restaurant's scene must be open already, or there is no container to ask.
        var restaurant = game.Player.Host.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container;
        (timeCycle, customers, staff, night) = (restaurant.Resolve<IReadonlyTimeCycle>(), restaurant.Resolve<CustomerAreaManager>(), restaurant.Resolve<RestaurantStaff>(),
            restaurant.Resolve<NightTimeMainCharacterManager>());
        // Chosen once, by the time of day at construction, so a watch for the night has to be made
        // after nightfall.
        Measures = [new Swaps(), new Pops(), new Faces(), new Halts(), new Jerks(), new Obstacles(), new Collisions(), .. IsDay ? (IMeasure[])[new Feet(), new Meals(customers), new Twins(customers)] : [new Heads(), new Sleepers()]];
    }

    public bool IsDay => timeCycle.IsDayTime;
    public IMeasure[] Measures { get; }

    IEnumerable<CharacterBody> Figures => IsDay ? customers.Characters.Concat(staff.All).Select(figure => figure.Body) : night.Cats.Select(cat => cat.Body);

    public void Look()
    {
        // The same list is filled anew each frame; a measure that remembers something must keep
        // the Moments, not the list.
        now.Clear();
        foreach (var figure in Figures)
        {
            if (figure.IsDestroyed || !figure.View.Object.IsActiveInTree) continue;
            // A figure seen for the first time has no earlier place and so no speed. It is only
            // remembered now and reaches the measures from its next frame, which leaves the list
            // of the very first Look empty.
            var isKnown = before.TryGetValue(figure, out var last);
            before[figure] = Moment.Of(figure, last, World.Current.Clock.Time);
            if (isKnown) now.Add(before[figure]);
        }
        foreach (var measure in Measures) measure.Look(now);
    }
}

interface IMeasure
{
    /// <summary>
    /// Called once a frame, also with an empty list; all Moments in it share one time.
    /// </summary>
    void Look(IReadOnlyList<Moment> figures);
}

/// <summary>Looks at every two figures of a frame, each pair once.</summary>
abstract class PairMeasure : IMeasure
{
    public void Look(IReadOnlyList<Moment> figures)
    {
        // The pair comes in the order of the list, the earlier figure first.
        for (var i = 0; i < figures.Count; i++)
            for (var j = i + 1; j < figures.Count; j++) Look(figures[i], figures[j]);
    }

    protected abstract void Look(Moment one, Moment other);
}
