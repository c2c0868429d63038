using Autofac;
using Hidamari.Game.Startup.Scopes;

namespace Hidamari.Game.Restaurant.Clock;

sealed class ClockServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<TimeCycleRepository>().As<ITimeCycleRepository>().SingleInstance();
        builder.RegisterType<DayNightScheduler>().AsSelf().As<IReadonlyTimeCycle>().SingleInstance();
    }
}
