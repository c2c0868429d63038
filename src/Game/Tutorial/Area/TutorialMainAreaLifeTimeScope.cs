/*
 * Builds the tutorial's part of the scene and registers its services. CreateRoot lays out header
 * and arrow, hands them to the scope and puts scope, manager and guides under one root. Configure
 * then registers those same objects, so what gets injected is what stands in the scene.
 */
using Hidamari.Game.Field.Map;
using Hidamari.Game.Hud.Header;
using Hidamari.Game.Restaurant.Days;
using Hidamari.Game.Restaurant.Service.Area;
using Hidamari.Game.Tutorial.Guides;
using Hidamari.Game.Tutorial.Steps;

namespace Hidamari.Game.Tutorial.Area;

sealed class TutorialArea : ITutorialArea
{
    public SceneObject CreateRoot()
    {
        var (header, animator) = TutorialHeaderLayout.Build();
        var arrow = TutorialArrowLayout.Build();
        var scope = new TutorialMainAreaLifeTimeScope { Header = header, HeaderAnimator = animator, Arrow = arrow };
        return new("TutorialArea")
        {
            scope, scope.Manager,
            // Over the field and its pills, below everything that is asked.
            new SceneObject("Guides", new RectTransform()) { new Canvas { Order = CanvasOrder.Bars + 1, TakesTouches = false }, header.Object, arrow.Object },
        };
    }
}

/// <summary>The services of the first evening, below those of the restaurant's screen.</summary>
public sealed class TutorialMainAreaLifeTimeScope : LifetimeScope, IMainAreaLifeTimeScope
{
    public required TutorialHeader Header { get; init; }
    public required TutorialHeaderAnimator HeaderAnimator { get; init; }
    public required TutorialArrowController Arrow { get; init; }
    /// <summary>
    /// Made together with the scope, so that CreateRoot can place the same instance that Configure
    /// registers.
    /// </summary>
    public TutorialMainAreaManager Manager { get; } = new();
    public IMainAreaManagerRoot MainAreaManager => Manager;

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        builder.RegisterExisting(Manager);
        // One header under two types, its own and the interface. ExternallyOwned keeps the
        // container from disposing it, as it belongs to the scene.
        builder.RegisterInstance(Header).AsSelf().As<ITutorialHeaderController>().ExternallyOwned();
        builder.RegisterExisting(HeaderAnimator);
        builder.RegisterExisting(Arrow);
        builder.RegisterType<MainMapMeshPhysics>().SingleInstance();
        builder.RegisterModule<BusinessDayServices>();
        // Single, because it holds the tables, the guests and the count, which its users have to
        // share.
        builder.RegisterType<TutorialCustomerAreaManager>().SingleInstance();
        builder.RegisterType<TutorialKitchenAreaManager>().SingleInstance();
        builder.RegisterType<TutorialStepFactory>().SingleInstance();
        builder.RegisterType<TutorialEnd>().SingleInstance();
    }
}
