/*
 * Fills the container of the restaurant's screen. The components that already exist come in
 * through the required properties and are registered as they are; models, presenters and
 * repositories are registered by type, one instance each, because they keep state that several
 * users must see alike. Field and the two modules get the builder and add their own services.
 */
using Hidamari.Game.Events.Entry;
using Hidamari.Game.Field;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Banners;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.Promotions;
using Hidamari.Game.Restaurant.Screen.Revenue;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Restaurant.Screen;

/// <summary>The services of the restaurant's screen. The living restaurant has a scope of its own below this one.</summary>
public sealed class MainSceneLifeTimeScope : LifetimeScopeBase
{
    public required FieldStage Field { get; init; }
    public required MainMapAreaGenerator Generator { get; init; }
    public required MainView View { get; init; }
    public required IndicatorView IndicatorView { get; init; }
    public required IndicatorAnimator IndicatorAnimator { get; init; }
    public required TurnChangeAnimator TurnChangeAnimator { get; init; }
    public required FacilityLevelManager FacilityLevelManager { get; init; }
    public required MainAreaLockView LockView { get; init; }
    public required MainBannerView MainBannerView { get; init; }
    public required NextMissionBalloonView NextMissionBalloonView { get; init; }

    protected override void Configure(ContainerBuilder builder)
    {
        base.Configure(builder);
        // With no input, or one of another scene, a new one serves: default camera, and every flag
        // false.
        builder.RegisterExisting(Input as MainScene.Input ?? new());
        builder.RegisterExisting(Generator);
        Field.Register(builder);
        builder.RegisterExisting(View);
        builder.RegisterExisting(IndicatorView);
        builder.RegisterExisting(IndicatorAnimator);
        builder.RegisterExisting(TurnChangeAnimator);
        builder.RegisterExisting(FacilityLevelManager);
        builder.RegisterExisting(LockView);
        builder.RegisterExisting(MainBannerView);
        builder.RegisterExisting(NextMissionBalloonView);
        builder.RegisterModule<MainBannerModule>();
        builder.RegisterModule<NextMissionBalloonModule>();

        // One of each for the screen and the living restaurant below it.
        builder.RegisterType<MainModel>().SingleInstance();
        // It holds the loaded music, so a second instance would have none until its own
        // PrepareAsync.
        builder.RegisterType<MainPresenter>().SingleInstance();
        // It remembers the time for the push notification from one request to a later question,
        // which works only if everybody asks the same instance.
        builder.RegisterType<MainRepository>().As<IMainRepository>().SingleInstance();
        // Its IsTelling knows only the celebration which this very instance has begun.
        builder.RegisterType<RevenueCollection>().SingleInstance();
        // RevenueCollection asks its IsOpen before it shows a report, so it must be the instance
        // that opens the dialogs. Whether they were shown is static and outlives this scope.
        builder.RegisterType<CurrentPromotions>().SingleInstance();
        builder.RegisterType<TurnOfDay>().SingleInstance();
        // One object under two types: what is changed through IIndicatorController is seen by
        // those who hold the IndicatorModel.
        builder.RegisterType<IndicatorModel>().AsSelf().As<IIndicatorController>().SingleInstance();
        builder.RegisterType<FacilityRepository>().As<IFacilityRepository>().SingleInstance();
        builder.RegisterType<FacilityLevelUp>().SingleInstance();
        builder.RegisterType<RewardPresentation>().SingleInstance();
        builder.RegisterType<EventTransitionModel>().SingleInstance();
        builder.RegisterType<MainAreaLockModel>().AsSelf().As<IMainAreaLockController>().SingleInstance();
    }
}
