namespace Hidamari.Game.Restaurant.GoodSigns;

/// <summary>Likes on the floor, for the scope of a living restaurant.</summary>
sealed class GoodSignServices : Module
{
    protected override void Load(ContainerBuilder builder)
    {
        builder.RegisterType<SuddenGoodSignEventModel>().SingleInstance();
        builder.RegisterType<GoodSignPlaces>().SingleInstance();
        builder.RegisterType<SuddenGoodSignEventController>().SingleInstance();
        builder.RegisterType<GoodSignsOfTheDay>().SingleInstance();
    }
}
