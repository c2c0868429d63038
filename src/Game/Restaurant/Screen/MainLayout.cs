/*
 * Builds the scene of the main field, in the restaurant or in the street. Build first lets IsStall
 * choose the floor, then creates the views, and finally adds one root that holds them. Most parts
 * are passed on twice, to MainSceneLifeTimeScope or another component that works with them and to
 * the tree that shows them, so both places must get the same instance. The indicator, level-up and
 * turn-change layouts each return such a pair: an object for the tree and the component that
 * drives it.
 */
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Engine.Containers;
using Hidamari.Game.Events.Entry;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.Restaurant.Screen.Balloons;
using Hidamari.Game.Restaurant.Screen.Banners;
using Hidamari.Game.MiniGames.Entry;
using Hidamari.Game.Restaurant.Screen.Facilities;
using Hidamari.Game.Restaurant.Screen.Indicator;
using Hidamari.Game.Restaurant.Screen.StoreLevelUp;
using Hidamari.Game.Restaurant.Screen.TableLocks;
using Hidamari.Game.Restaurant.Screen.TurnChange;
using Hidamari.Game.Restaurant.Service.Area;

namespace Hidamari.Game.Restaurant.Screen;

sealed class MainLayout : ISceneLayout
{
    public string Name => SceneName.MainFieldScene;
    /// <summary>
    /// Names both floors, because the choice between them is only made in Build.
    /// </summary>
    public IEnumerable<string> Needs => [FloorPlan.RestaurantPath, FloorPlan.StallPath, PropSprites.Atlas];

    public void Build(Scene scene)
    {
        var field = new FieldStage(IsStall(scene) ? FloorPlan.StallPath : FloorPlan.RestaurantPath);
        // Both roots are given as functions, so neither area is created until MainModel asks the
        // generator for one. The tutorial's area is looked up at that moment, and Single throws
        // unless exactly one is found.
        var generator = new MainMapAreaGenerator
        {
            MainMapAreaRoot = NormalMainAreaLifeTimeScope.CreateRoot, TutorialMapAreaRoot = () => GameParts.Find<ITutorialArea>().Single().CreateRoot(),
        };
        MiniGameTransitionView miniGames = new(Place.TopRight(104, 282, 116, 116));
        EventTransitionView events = new(Place.TopRight(104, 442, 116, 116));
        var view = new MainView { MiniGameTransitionView = miniGames, EventTransitionView = events };
        var (indicator, indicatorView) = IndicatorLayout.Build();
        var (levelUp, indicatorAnimator) = StoreLevelUpLayout.Build();
        var (turnChange, turnChangeAnimator) = TurnChangeLayout.Build();
        // Empty parents that others fill later. Markers and lock anchors go beside the field,
        // outside the canvases; pills and popups stretch over the screen.
        SceneObject markers = new("FacilityMarkers"), lockAnchors = new("LockAnchors"), pills = new("Facilities", Place.Fill()), popups = new("Popups", Place.Fill());
        var banners = new MainBannerView(Place.BottomLeft(232, 330, 416, 114));
        var nextMission = new NextMissionBalloonView(Place.Bottom(230, 358, 520, 108));
        AppButton background = new() { Sound = AppButton.SeType.Cancel };
        // The background button is handed over here and also placed under "BesidePopup" below; the
        // manager must hold the very button that is on the screen.
        var facilities = new FacilityLevelManager { FacilityLevelMarkerParent = markers, FacilityButtonParent = pills, PopupParent = popups, BackgroundButton = background };
        // The view itself lies on the screen's canvas while its anchors stand in the field, hence
        // the field's camera.
        var locks = new MainAreaLockView { Anchors = lockAnchors, FieldCamera = field.Camera };
        // Field, markers and anchors stay outside the canvases. The turn of the day and the
        // level-up get a canvas of their own with the order Animation, apart from the cards and
        // popups under "Screen".
        scene.Add(new SceneObject("MainField")
        {
            new MainSceneLifeTimeScope
            {
                // Setting a part here does not show it: a new view also needs its place in the
                // tree below, and one placed only there is unknown to the scope.
                Field = field, Generator = generator, View = view, IndicatorView = indicatorView, IndicatorAnimator = indicatorAnimator, TurnChangeAnimator = turnChangeAnimator,
                FacilityLevelManager = facilities, LockView = locks, MainBannerView = banners, NextMissionBalloonView = nextMission,
            },
            // The restaurant itself reports the end of a day.
            new MainScene
            {
                Option = new SceneOption
                {
                    IsShowHeader = true, HeaderAlignment = HeaderAlignment.AlignRight, IsShowFooter = true, FooterButtonType = FooterButtonType.Character,
                    EnableTimeCycleObserve = false,
                },
            },
            view, facilities,
            field.Root, markers, lockAnchors,
            new SceneObject("AreaRoot") { generator },
            new SceneObject("Screen", new RectTransform())
            {
                new Canvas { Order = CanvasOrder.Screen },
                new SceneObject("Locks", Place.Fill()) { locks }, pills, banners, nextMission, miniGames.TransitionButton, events.TransitionButton, indicator,
                new SceneObject("BesidePopup", Place.Fill()) { background, new BesideCard(pills) }, popups,
            },
            new SceneObject("Presentations", new RectTransform()) { new Canvas { Order = CanvasOrder.Animation }, turnChange, levelUp },
        });
    }

    /// <summary>The player's first evening takes place in the street. Asked before anything is built, since the floor decides about all else.</summary>
    static bool IsStall(Scene scene)
    {
        // The tutorial comes from the system scene's container. When that scope is missing, not
        // built yet or does not know the repository, the answer is false and the restaurant's
        // floor is laid.
        if (scene.World.Scenes.Find<SystemSceneLifetimeScope>() is not { IsBuilt: true } system || !system.Container.TryResolve<IMainTutorialRepository>(out var tutorial)) return false;
        // Comes before the two reads below, so that they see the updated step.
        tutorial.UpdateLocalStep();
        // Both must hold: a tutorial step that plays in another field gets the restaurant's floor.
        return tutorial.IsTutorial && tutorial.CurrentFieldId == FieldId.Stall;
    }
}
