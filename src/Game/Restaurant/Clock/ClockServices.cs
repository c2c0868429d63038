/*
 * Registers the clock, the day's sales and the factories for guests, menus and tables, each as one
 * shared instance.
 */
using Autofac;
using Hidamari.Game.Restaurant.Customers;
using Hidamari.Game.Restaurant.Menus;
using Hidamari.Game.Restaurant.Sales;
using Hidamari.Game.Restaurant.Tables;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Restaurant.Clock;

sealed class ClockServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<TimeCycleRepository>().As<ITimeCycleRepository>().SingleInstance();
        // One registration under two types gives one object: BusinessDay sets the clock through
        // the class, and readers of IReadonlyTimeCycle see the same state.
        builder.RegisterType<DayNightScheduler>().AsSelf().As<IReadonlyTimeCycle>().SingleInstance();
        builder.RegisterType<DailySalesManager>().SingleInstance();
        builder.RegisterType<GoodSignManager>().SingleInstance();
        builder.RegisterType<CustomerFactory>().SingleInstance();
        builder.RegisterType<MainMenuFactory>().SingleInstance();
        builder.RegisterType<MainTableFactory>().SingleInstance();
    }
}
