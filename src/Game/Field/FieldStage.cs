/*
 * Builds the scene objects of the field and hands them to a screen's container. The constructor
 * reads the floor plan, shapes the camera's bounds from it, joins background, light and lamps in
 * one view, and hangs all of these under Root. Register then offers the same instances as
 * services, next to others that the container makes itself. Constructing comes first, placing Root
 * and calling Register are left to the screen.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Engine.Navigation;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Furnitures;
using Hidamari.Game.Field.Map;
using Hidamari.Game.Field.Plan;

namespace Hidamari.Game.Field;

/// <summary>The field with its camera, as every screen that shows it has them. Put the root into the screen's layout and register it in its scope.</summary>
public sealed class FieldStage
{
    /// <summary>Below all interfaces.</summary>
    public const int CameraOrder = -10;

    /// <param name="plan">What the screen's layout needs: <see cref="FloorPlan.RestaurantPath"/> or its neighbour.</param>
    public FieldStage(string plan)
    {
        // The plan must already be in the content of the current world. A path that is not found
        // there ends the construction here, before a camera or a view exists.
        Plan = FloorPlan.Read(World.Current.Content.Find<byte[]>(plan) ?? throw new FileNotFoundException($"{plan} is not among the needs of the scene."));
        Camera = new() { Order = CameraOrder, Size = FieldConstant.DEFAULT_CAMERA_SIZE };
        CameraController = new() { Camera = Camera };
        // Takes the first two numbers of each corner as x and y, so a corner of 3 and 5 becomes
        // the point (3, 5).
        CameraController.SetMapMeshPolygon(new([.. Plan.Camera.Outline.Select(corner => new System.Numerics.Vector2(corner[0], corner[1]))]));
        SceneObject furniture = new("Furniture"), characters = new("Characters"), camera = new("Camera") { Camera, CameraController };
        // Camera and controller share this object, so one position places both.
        camera.Transform.LocalPosition = FieldConstant.DEFAULT_CAMERA_POSITION;
        FieldBackground background = new() { Camera = Camera };
        FieldLight light = new();
        FieldLamps lamps = new() { Marks = Plan.Lamps };
        // Grid and DrawOrder come from property initialisers, which run before this body, so they
        // can be passed on here.
        View = new()
        {
            GridController = Grid, DrawOrder = DrawOrder, Background = background, Light = light, Lamps = lamps, FurnitureRoot = furniture, CharacterRoot = characters, CharacterRenderCamera = Camera,
        };
        FieldManager = new() { FieldObjectView = View };
        // The view only refers to the furniture and character roots; here they get their place in
        // the tree, as its siblings.
        Root = new("Field") { Grid, DrawOrder, View, FieldManager, new SceneObject("Ground") { background }, furniture, characters, new SceneObject("Lamps") { lamps }, new SceneObject("Light") { light }, camera };
    }

    public SceneObject Root { get; }
    public FloorPlan Plan { get; }
    public Camera Camera { get; }
    public CameraController CameraController { get; }
    public GridController Grid { get; } = new();
    public ContentDrawOrder DrawOrder { get; } = new();
    public FieldObjectView View { get; }
    public FieldManager FieldManager { get; }

    /// <summary>All services of the field, for the scope of the screen.</summary>
    public void Register(ContainerBuilder builder)
    {
        // Existing instances are registered, so that a service asking for the camera or the grid
        // gets the one in the scene and not a second one.
        builder.RegisterExisting(Plan);
        builder.RegisterExisting(Camera);
        builder.RegisterExisting(CameraController);
        builder.RegisterExisting(Grid);
        builder.RegisterExisting(DrawOrder);
        builder.RegisterExisting(View);
        builder.RegisterExisting(FieldManager);
        // Whoever walks joins this crowd.
        builder.Register(_ => new NavCrowd(WalkableFloor.Build(Plan), World.Current)).SingleInstance();
        builder.RegisterType<FurnitureCreator>().SingleInstance();
        builder.RegisterType<FieldRepository>().As<IFieldRepository>().SingleInstance();
        builder.RegisterType<FieldObjectModel>().SingleInstance();
        builder.RegisterType<MobileMainMapInput>().As<IMainMapInput>().SingleInstance();
        builder.RegisterType<MainMapCameraDataRepository>().As<IMainMapCameraDataRepository>().SingleInstance();
        builder.RegisterType<DecoEditCameraDataRepository>().As<IDecoEditCameraDataRepository>().SingleInstance();
        builder.RegisterType<MainAreaFactory>().SingleInstance();
        builder.RegisterType<MainMapAreaAllocator>().SingleInstance();
        builder.RegisterType<CameraAreaObserver>().SingleInstance();
        builder.RegisterType<MainMapWallController>().SingleInstance();
    }
}
