/*
 * Describes the restaurant's scene: its name, the floor plan it needs and the objects it is made
 * of. Build creates the field and the area generator first, because the same two instances go into
 * the scope, which registers them for injection, and into the scene itself.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Objects;
using Hidamari.Game.Restaurant.Area;
using Hidamari.Game.Restaurant.Field;
using Hidamari.Game.Restaurant.Plan;
using Hidamari.Game.Startup.Navigation;
using Hidamari.Game.Startup.Screens;

namespace Hidamari.Game.RestaurantScreen;

sealed class MainFieldLayout : ISceneLayout
{
    public string Name => SceneName.MainFieldScene;
    public IEnumerable<string> Needs => [FloorPlan.RestaurantPath];

    public void Build(Scene scene)
    {
        var field = new FieldStage(FloorPlan.RestaurantPath);
        // The normal floor and the tutorial's floor both get their root from the same CreateRoot.
        var generator = new MainMapAreaGenerator
        {
            MainMapAreaRoot = NormalMainAreaLifeTimeScope.CreateRoot, TutorialMapAreaRoot = NormalMainAreaLifeTimeScope.CreateRoot,
        };
        scene.Add(new SceneObject("MainField")
        {
            new MainSceneLifeTimeScope { Field = field, Generator = generator },
            // The restaurant itself reports the end of a day.
            new MainScene { Option = new SceneOption { IsShowHeader = true, IsShowFooter = true, EnableTimeCycleObserve = false } },
            field.Root,
            new SceneObject("AreaRoot") { generator },
        });
    }
}
