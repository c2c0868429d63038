/*
 * Sets up a scene with the restaurant's field alone: the stage is built from the path that Needs
 * names, its Root enters the scene, and the scope receives the stage to register it.
 */
using Hidamari.Engine.Containers;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Samples.Fields;

sealed class GridTestLayout : ISceneLayout
{
    public string Name => "GridTest";
    public IEnumerable<string> Needs => [FloorPlan.RestaurantPath];

    public void Build(Scene scene)
    {
        var (view, field) = (new GridTestView(), new FieldStage(FloorPlan.RestaurantPath));
        // Wide enough to see who stands before whom.
        (field.Camera.Size, field.Camera.Transform.LocalPosition) = (31, new(-10, 22, -100));
        scene.Add(new SceneObject("GridTest") { new GridTestLifetimeScope { Field = field }, new GridTestScene(), view, field.Root });
    }
}
