using Hidamari.Game.Restaurant.Service.Customers;
using Hidamari.Game.Restaurant.Service.Tables;

namespace Hidamari.Game.Restaurant.Service;

/// <summary>Who comes and where they may sit, as the rows of the game say.</summary>
sealed class GuestServices : SystemModule
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<CustomerFactory>().SingleInstance();
        builder.RegisterType<MainTableFactory>().SingleInstance();
    }
}
