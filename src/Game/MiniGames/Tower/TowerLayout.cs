/*
 * Builds the scene of the tower game: camera, background, table, foot of the tower, cat, line of
 * the best score and the controls on the screen. Build makes the components first, because many
 * are needed twice, once in the tree and once as a reference in TowerView or ClimberView. The
 * world, the best line and the screen are layered by canvas order, and the pictures within the
 * world by the order constants.
 */
using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Tower;

/// <summary>A hundred units of the screen are one of this world. The tower begins on a table at height 0.</summary>
sealed class TowerLayout : ISceneLayout
{
    /// <summary>
    /// The higher number lies in front; the dust takes CatOrder + 1 to lie before the cat.
    /// </summary>
    public const int BackgroundOrder = 0, FloorOrder = 1, SteamerOrder = 2, CatOrder = 3;

    /// <summary>Groups of the shapes that can touch.</summary>
    public const int Cat = 1, Steamers = 2;

    /// <summary>
    /// At a hundred to one, 19.2 is a screen 1920 high. With the camera at its lowest, 3.6, the
    /// view reaches from -6 to 13.2. SteamerHeight must equal the height of the body in
    /// ObstacleView, or the cat would not start on top of the foot.
    /// </summary>
    const float ViewHeight = 19.2f, SteamerHeight = .92f, LowestCamera = 3.6f;

    public string Name => SceneName.Tower;
    public IEnumerable<string> Needs => [MiniGameSprites.Atlas];

    public void Build(Scene scene)
    {
        var camera = new Camera { Size = ViewHeight / 2, Order = CanvasOrder.Screen - 2 };
        var towerCamera = new TowerCamera(LowestCamera);
        SpriteRenderer background = new() { Order = BackgroundOrder }, floor = new() { Order = FloorOrder }, foot = new() { Order = SteamerOrder };
        // Reaches from her feet at 0 up to 2, as the model's position is that of her feet. It
        // starts disabled, so she touches nothing until it is switched on.
        var body = new BoxShape { Size = new(.7f, 2), Center = new(0, 1), Group = Cat, Meets = Steamers, Enabled = false };
        var dust = new ParticleRenderer(Dust()) { Order = CatOrder + 1, Reach = 3 };
        // One instance for both: it sits on the steamers' root, and the cat reads it to move along
        // while she stands.
        var sway = new TowerSway();
        var climber = new ClimberView { Body = body, Dust = dust, Sway = sway };
        var steamers = new SceneObject("Steamers") { sway };
        var frame = new MiniGameFrame();
        var jump = frame.JumpButton();
        var score = MiniGameFrame.Counter();
        var floater = new ScoreFloater(Place.Top(250, 880, 260, 120));
        var bestCaption = new Tag("Best", Sprites.Pill, Place.Left(160, 0, 0, 58));
        var best = new BestLine { Caption = bestCaption };
        var view = new TowerView
        {
            Frame = frame, Climber = climber, Camera = towerCamera, Background = background, Floor = floor, MostUnderSteamer = foot, SteamerRoot = steamers, JumpButton = jump,
            ScoreText = score, Floater = floater, BestLine = best,
        };
        // The foot has the same shape as a steamer, so its top is at .92, just where the climber
        // is placed. The background rests at the camera's lowest place, and TowerBackground shifts
        // it from there.
        scene.Add(new SceneObject("Tower")
        {
            new TowerLifetimeScope { View = view }, new TowerScene(), view,
            new SceneObject("Camera") { camera, towerCamera },
            At(new("Background") { background, new TowerBackground(camera) }, 0, LowestCamera),
            new SceneObject("Floor") { floor }, new SceneObject("Foot") { foot, ObstacleView.Body() }, steamers,
            At(new("Climber") { climber, body, dust }, 0, SteamerHeight),
            BestLineOf(best, bestCaption, camera),
            new SceneObject("Screen", new RectTransform()) { new Canvas { Order = CanvasOrder.Screen }, score, floater, MiniGameFrame.Foot(), jump, frame.PauseButton, frame.Banners },
            frame.Presentation,
        });
    }

    static ParticleEmitter Dust() => new(new()
    {
        Bursts = [new(0, 12)], Sprites = World.Current.Content.Sprite(Sprites.WhiteRound) is { } puff ? [puff] : [], Shape = BirthShape.Box, BoxSize = new(1.5f, .05f),
        Speed = new(.6f, 2), Direction = new(10, 170), Drag = 4, Gravity = new(0, .6f), Life = new(.3f, .6f), Size = new(.16f, .42f), SizeOverLife = new((0, .6f), (.3f, 1), (1, .3f)),
        Colors = Color.Hex("#fff6e4e0"), ColorOverLife = new((0, Color.White), (1, Color.White.WithAlpha(0))),
    });

    /// <summary>
    /// Gives back the same object, so that it can be placed in the middle of the tree above.
    /// </summary>
    static SceneObject At(SceneObject thing, float x, float y)
    {
        thing.Transform.LocalPosition = new(x, y, 0);
        return thing;
    }

    static SceneObject BestLineOf(BestLine line, Tag caption, Camera camera)
    {
        // Laid out in screen units and scaled by .01, so 1080 by 60 becomes 10.8 by .6 in the
        // world. The insets of 27 leave 60 - 54 = 6 for the dotted line, or .06. BestLine can then
        // set its height in world units.
        var place = new RectTransform { StoredSize = new(1080, 60), LocalScale = new Vector3(.01f, .01f, 1) };
        return new("BestLine", place)
        {
            line, new Canvas { WorldCamera = camera, Order = CanvasOrder.Screen - 1 },
            new SceneObject("Line", Place.Fill(0, 27, 0, 27)) { new Skin(Sprites.DottedLine, TextLook.Cream) { TakesTouches = false } }, caption,
        };
    }
}
