/*
 * Registers what a day of service needs, each as one instance, so that BusinessDay and the
 * managers for guests, hall and kitchen work on the same places and figures. Nothing is built
 * here: Autofac creates each object when it is first asked for. The scheduler that BusinessDay
 * also takes is registered in ClockServices.
 */
using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Figures;
using Hidamari.Game.Restaurant.Service.Hall;
using Hidamari.Game.Restaurant.Service.Kitchen;
using Hidamari.Game.Restaurant.Service.Till;

namespace Hidamari.Game.Restaurant.Days;

/// <summary>Guests, staff and their day, for the scope of a living restaurant.</summary>
sealed class BusinessDayServices : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<MainNavMeshAgentRepository>().As<IMainNavMeshAgentRepository>().SingleInstance();
        builder.RegisterType<CharacterBodyFactory>().SingleInstance();
        builder.RegisterType<MainCharacterFactory>().SingleInstance();

        builder.RegisterType<MainSceneRepository>().As<IMainSceneRepository>().SingleInstance();
        builder.RegisterType<MainMapSpeedController>().SingleInstance();
        builder.RegisterType<ServicePlaces>().SingleInstance();
        builder.RegisterType<MainAreaHallNotifier>().SingleInstance();
        builder.RegisterType<MainAreaOrderNotifier>().SingleInstance();
        builder.RegisterType<KitchenSounds>().SingleInstance();
        builder.RegisterType<CashierPaymentEffectController>().SingleInstance();
        builder.RegisterType<DoorSounds>().SingleInstance();
        builder.RegisterType<RestaurantStaff>().SingleInstance();
        builder.RegisterType<CustomerAreaManager>().SingleInstance();
        builder.RegisterType<HallMainAreaManager>().SingleInstance();
        builder.RegisterType<KitchenMainAreaManager>().SingleInstance();
        // Autofac disposes what it created together with the scope. For BusinessDay this cancels
        // its token, so a plan that arrives after the player has left is dropped.
        builder.RegisterType<BusinessDay>().SingleInstance();
    }
}
