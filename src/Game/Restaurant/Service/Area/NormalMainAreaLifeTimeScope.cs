/*
 * Ties the manager of the normal restaurant to the services it needs. MainMapAreaGenerator places
 * the tree from CreateRoot, finds this scope on its root, builds it below the screen's scope and
 * then takes MainAreaManager from it.
 */
using Hidamari.Game.Field.Map;
using Hidamari.Game.Restaurant.Ambience;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.GoodSigns;
using Hidamari.Game.Restaurant.Night;

namespace Hidamari.Game.Restaurant.Service.Area;

/// <summary>The living restaurant with its services.</summary>
public sealed class NormalMainAreaLifeTimeScope : LifetimeScope, IMainAreaLifeTimeScope
{
    /// <summary>
    /// Made before any container exists, because CreateRoot already puts it into the tree.
    /// </summary>
    readonly MainAreaManager mainAreaManager = new();

    public IMainAreaManagerRoot MainAreaManager => mainAreaManager;

    /// <summary>Components that others ask for are registered in <see cref="Configure"/>.</summary>
    public static SceneObject CreateRoot()
    {
        var scope = new NormalMainAreaLifeTimeScope();
        return new("Area") { scope, scope.mainAreaManager };
    }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // Registers the instance from the tree, so that whoever asks gets the one the screen
        // updates, not a second.
        builder.RegisterExisting(mainAreaManager);
        builder.RegisterType<MainMapMeshPhysics>().SingleInstance();
        builder.RegisterModule<BusinessDayServices>();
        builder.RegisterModule<NightServices>();
        builder.RegisterModule<GoodSignServices>();
        builder.RegisterModule<AmbienceServices>();
    }
}
