using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Tables;
using Hidamari.Game.Restaurant.Service.Till;

namespace Hidamari.Game.Hud.Clock;

sealed class ClockServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<TimeCycleRepository>().As<ITimeCycleRepository>().SingleInstance();
        builder.RegisterType<DayNightScheduler>().AsSelf().As<IReadonlyTimeCycle>().SingleInstance();
        builder.RegisterType<DailySalesManager>().SingleInstance();
        builder.RegisterType<GoodSignManager>().SingleInstance();
        builder.RegisterType<CustomerFactory>().SingleInstance();
        builder.RegisterType<MainMenuFactory>().SingleInstance();
        builder.RegisterType<MainTableFactory>().SingleInstance();
    }
}
