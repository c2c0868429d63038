using Autofac;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Hosting;
using Hidamari.Game.Domain.Items;
using Hidamari.Game.Restaurant.Clock;
using Hidamari.Game.RestaurantScreen;
using Hidamari.Game.RestaurantScreen.StoreLevelUp;
using Hidamari.Game.RestaurantScreen.TurnChange;
using Hidamari.Game.Startup.Navigation;

namespace Hidamari.Desktop.Gallery;

/// <summary>The restaurant's screen at some moment of its day.</summary>
abstract class RestaurantExhibit(string name, double seconds) : IExhibit
{
    public string Name => name;
    public double Seconds => seconds;

    public async Task BuildAsync(GameHost host)
    {
        await RunningGame.OpenAsync(host.World, SceneName.MainFieldScene);
        var services = host.World.Scenes.Find<MainSceneLifeTimeScope>()!.Container;
        var clock = services.Resolve<ITimeCycleRepository>();
        services.Resolve<DayNightScheduler>().SetCurrentCycleTime(clock.GetCurrentTimeCycleData());
        await Wait.Seconds(1);
        Begin(services);
    }

    protected abstract void Begin(ILifetimeScope services);
}

sealed class RestaurantScreenExhibit() : RestaurantExhibit("restaurant", 1)
{
    protected override void Begin(ILifetimeScope services) { }
}

sealed class NightfallExhibit() : RestaurantExhibit("turn-change", 5)
{
    protected override void Begin(ILifetimeScope services) =>
        services.Resolve<TurnChangeAnimator>().PlayNight(new(services.Resolve<DayNightScheduler>().CurrentTimeCycleData, IsBlur: true, IsLoopWait: true));
}

sealed class MorningExhibit() : RestaurantExhibit("turn-change-morning", 5)
{
    protected override void Begin(ILifetimeScope services) =>
        services.Resolve<TurnChangeAnimator>().PlayMorning(new(services.Resolve<DayNightScheduler>().CurrentTimeCycleData, IsBlur: true, IsLoopWait: true));
}

sealed class StoreLevelUpExhibit() : RestaurantExhibit("store-level-up", 4)
{
    protected override void Begin(ILifetimeScope services) =>
        services.Resolve<IndicatorAnimator>().Play(new(13, DisableBlur: false, [new Item { Name = "ジェム", Qty = 50 }], []));
}
