using Autofac;
using Hidamari.Engine.Frames;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Kitchen;
namespace Hidamari.Desktop.Bench.Motion;

/// <summary>Hands every figure of the floor to all measures, once a frame.</summary>
sealed class FigureWatch
{
    readonly CustomerAreaManager customers;
    readonly RestaurantStaff staff;
    readonly Dictionary<MainCharacter, Moment> before = [];
    readonly List<Moment> now = [];

    public FigureWatch(SimulatedGame game)
    {
        var restaurant = game.Player.Host.World.Scenes.Find<NormalMainAreaLifeTimeScope>()!.Container;
        (customers, staff) = (restaurant.Resolve<CustomerAreaManager>(), restaurant.Resolve<RestaurantStaff>());
    }

    public IMeasure[] Measures { get; } = [new Swaps(), new Faces(), new Halts(), new Jerks(), new Feet(), new Meals()];

    public void Look()
    {
        now.Clear();
        foreach (var figure in customers.Characters.Concat(staff.All))
            if (!figure.IsDestroyed && figure.Body.View.Object.IsActiveInTree)
                now.Add(before[figure] = Moment.Of(figure, before.GetValueOrDefault(figure), World.Current.Clock.Time));
        foreach (var measure in Measures) measure.Look(now);
    }
}

interface IMeasure
{
    void Look(IReadOnlyList<Moment> figures);
}
