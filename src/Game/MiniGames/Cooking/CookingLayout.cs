/*
 * Builds the object tree of the cooking mini game: the frame with its buttons, one sign, one gauge
 * and one splash per phase, and the field with the kitchen. Build first makes the parts that are
 * needed twice, then hands the same instances to the view, which drives them, and to the tree,
 * which holds them. The lifetime scope in that tree receives the view and the field stage, so the
 * model and the kitchen can be created for them.
 */
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Game.Field;
using Hidamari.Game.Field.Plan;
using Hidamari.Game.MiniGames.Frame;
using Hidamari.Game.MiniGames.Tower;

namespace Hidamari.Game.MiniGames.Cooking;

sealed class CookingLayout : ISceneLayout
{
    public string Name => SceneName.Cooking;
    public IEnumerable<string> Needs => [MiniGameSprites.Atlas, FloorPlan.RestaurantPath];

    public void Build(Scene scene)
    {
        // By the medal that the bowl earns.
        Finish[] finishes =
        [
            new(SceneText.MiniGame.Clear, IsFeast: false), new(SceneText.MiniGame.Cooked, IsFeast: true),
            new(SceneText.MiniGame.Tasty, IsFeast: true), new(SceneText.MiniGame.Perfect, IsFeast: true),
        ];
        var frame = new MiniGameFrame(player: DinerCat.Kuro, finishes: finishes);
        var tap = frame.ActionButton(SceneText.MiniGame.Tap, Sprites.Paw);
        var score = MiniGameFrame.Counter();
        var floater = new ScoreFloater(Place.Top(350, 700, 260, 120));
        var gauge = new PhaseGauge(Place.Top(0, 1330, 0, 0));
        var field = new FieldStage(FloorPlan.RestaurantPath);
        // The offsets count from the middle of the card, which is 780 wide. The dotted way is 480
        // wide and so runs from -240 to 240, the centres of the outer steps; change these numbers
        // together.
        CookingStep[] steps =
        [
            new(PhaseType.Draining, SceneText.MiniGame.Draining, -240), new(PhaseType.Shredding, SceneText.MiniGame.Shredding, 0), new(PhaseType.Topping, SceneText.MiniGame.Topping, 240),
        ];
        // Needs an entry for each phase that a stage can hold, since the view looks its splash up
        // by phase without a check.
        Dictionary<PhaseType, ParticleGraphic> splashes = new()
        {
            [PhaseType.Draining] = Splash(MiniGameSprites.Drop), [PhaseType.Shredding] = Splash(MiniGameSprites.Onion), [PhaseType.Topping] = Splash(Sprites.StarRimmed),
        };
        var view = new CookingView { Frame = frame, Gauge = gauge, TapButton = tap, ScoreText = score, Floater = floater, Praise = new(Place.Top(0, 428, 0, 0)), Steps = steps, Splashes = splashes };
        scene.Add(new SceneObject("Cooking")
        {
            new CookingLifetimeScope { View = view, Field = field }, new CookingScene(), view, field.Root,
            new SceneObject("Screen", new RectTransform())
            {
                new Canvas { Order = CanvasOrder.Screen },
                new SceneObject("Steps", Place.Top(0, 244, 780, 196))
                {
                    new Skin(Sprites.Card) { TakesTouches = false }, new SceneObject("Way", Place.Center(0, -26, 480, 6)) { new Skin(Sprites.DottedLine, TextLook.Ink.WithAlpha(.3f)) { TakesTouches = false } },
                    steps.Select(step => step.Object),
                },
                gauge, splashes.Select(splash => new SceneObject("Splash", Source(splash.Key)) { splash.Value }), score, floater, view.Praise, MiniGameFrame.Foot(), tap, frame.PauseButton, frame.Banners,
            },
            frame.Presentation,
        });
    }

    /// <summary>The strainer, the board, the bowl.</summary>
    static RectTransform Source(PhaseType type) => type switch
    {
        PhaseType.Draining => Place.Top(-235, 780, 0, 0), PhaseType.Shredding => Place.Top(20, 900, 0, 0), _ => Place.Top(0, 1330, 0, 0),
    };

    /// <summary>
    /// Throws 16 pieces at once. One that flies straight up at 1000 turns after 1000 / 1700, about
    /// .59 seconds, so it is already falling when its life of .7 to 1.1 seconds ends. A sprite that
    /// isn't found leaves the list empty instead of putting null into it.
    /// </summary>
    static ParticleGraphic Splash(string sprite) => new(new ParticleEmitter(new()
    {
        Bursts = [new(0, 16)], Sprites = World.Current.Content.Sprite(sprite) is { } picture ? [picture] : [], Shape = BirthShape.Disc, Radius = 40, Direction = new(40, 140),
        Speed = new(500, 1000), Gravity = new(0, -1700), Life = new(.7f, 1.1f), Size = new(30, 56), Rotation = new(-30, 30), Spin = new(-160, 160),
        ColorOverLife = new((0, Color.White), (.7f, Color.White), (1, Color.White.WithAlpha(0))),
    }));
}
