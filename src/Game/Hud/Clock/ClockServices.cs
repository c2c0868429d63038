/*
 * Registers the clock's repository, scheduler, pay and counters, and MainMenuFactory, as single
 * instances, so that whoever resolves one shares its state with the rest.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Hud.Clock;

sealed class ClockServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<TimeCycleRepository>().As<ITimeCycleRepository>().SingleInstance();
        // Both registrations lead to one instance, so readers of IReadonlyTimeCycle see the very
        // clock that the observer moves.
        builder.RegisterType<DayNightScheduler>().AsSelf().As<IReadonlyTimeCycle>().SingleInstance();
        builder.RegisterType<DayPay>().SingleInstance();
        builder.RegisterType<DailySalesManager>().SingleInstance();
        builder.RegisterType<GoodSignManager>().SingleInstance();
        builder.RegisterType<MainMenuFactory>().SingleInstance();
    }
}
