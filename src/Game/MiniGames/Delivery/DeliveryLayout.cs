/*
 * Builds the scene of the delivery run: street, runner, passer-by, camera and screen. Build makes
 * the parts first, passes them to the runner and to the delivery view as references, and then
 * hangs the same instances in the tree. Shadow and box are children of the runner and follow her
 * transform. Feet, dust, puff and stars are objects beside her, so they don't move with her by
 * themselves.
 */
using System.Numerics;
using Hidamari.Engine.Contacts;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Game.MiniGames.Frame;

namespace Hidamari.Game.MiniGames.Delivery;

/// <summary>The runner stands at the origin; the camera looks ahead of her, down the street.</summary>
sealed class DeliveryLayout : ISceneLayout
{
    const float ViewHeight = 25;
    /// <summary>
    /// The feet belong to RunnerGroup and meet RoadGroup, so shapes of the road have to carry that
    /// same number to be met.
    /// </summary>
    const int RunnerGroup = 2, RoadGroup = 1;

    /// <summary>
    /// Moves the eye right and up, so the runner at the origin appears left of the middle and a
    /// little below it, which leaves more room for the street ahead.
    /// </summary>
    static readonly Vector3 lookAhead = new(2.5f, .9f, 0);

    public string Name => SceneName.CatRun;
    public IEnumerable<string> Needs => [MiniGameSprites.Atlas];

    public void Build(Scene scene)
    {
        // Size is half the height of the view. With the eye at .9 it shows 12.5 either way, from
        // -11.6 to 13.4. The order keeps the street beneath the screen's canvas.
        var camera = new Camera { Size = ViewHeight / 2, Order = CanvasOrder.Screen - 2, SortAxis = RoadSegmentLayout.SortAxis, Background = Color.Hex("#cfe4ea") };
        var road = new RoadView(camera);
        var shadow = new SpriteRenderer { Sprite = World.Current.Content.Sprite(Sprites.WhiteRound), Size = Vector2.One, Order = RoadSegmentLayout.ShadowOrder };
        // Dust and puff come from the same recipe, once as a steady trail and once as a single
        // burst. The stars are one order above the things, so the box doesn't cover them.
        ParticleRenderer dust = new(Dust(loops: true)) { Order = RoadSegmentLayout.ShadowOrder, Reach = 3 }, puff = new(Dust(loops: false)) { Order = RoadSegmentLayout.ShadowOrder, Reach = 3 },
            stars = new(Stars()) { Order = RoadSegmentLayout.ThingOrder + 1, Reach = 4 };
        var feet = new BoxShape { Size = new(.3f, .3f), Group = RunnerGroup, Meets = RoadGroup };
        var box = new SpriteRenderer { Sprite = World.Current.Content.Sprite(PropSprites.Carrier), Size = RunnerView.BoxSize, Order = RoadSegmentLayout.ThingOrder };
        var runner = new RunnerView { Feet = feet, Shadow = shadow, Box = box, Dust = dust, Puff = puff, Stars = stars };
        // The passer-by's shadow takes its alpha from RunnerView, so a change there shows here
        // too.
        var shade = new SpriteRenderer
        {
            Sprite = World.Current.Content.Sprite(Sprites.WhiteRound), Size = RoadSegmentLayout.ShadowSize.AsVector2(), Order = RoadSegmentLayout.ShadowOrder,
            Color = Color.Hex("#43265c").WithAlpha(RunnerView.ShadowAlpha),
        };
        var passerBy = new PasserBy();
        var frame = new MiniGameFrame(player: DinerCat.Sora);
        var jump = frame.JumpButton();
        var score = MiniGameFrame.Counter();
        var view = new DeliveryView { Frame = frame, Runner = runner, Road = road, PasserBy = passerBy, Camera = camera, JumpButton = jump, ScoreText = score };
        var eye = new SceneObject("Camera") { camera };
        eye.Transform.LocalPosition = lookAhead;
        // The Touch sits on the same object as the feet's shape but is given the runner, who is on
        // another object.
        scene.Add(new SceneObject("Delivery")
        {
            new DeliveryLifetimeScope { View = view }, new DeliveryScene(), view, eye,
            new SceneObject("Road") { road },
            new SceneObject("PasserBy") { passerBy, new SceneObject("Shadow") { shade } },
            new SceneObject("Runner")
            {
                runner, new SceneObject("Shadow") { shadow }, new SceneObject("Box") { box },
            },
            new SceneObject("Feet") { feet, new Touch(runner) }, new SceneObject("Dust") { dust }, new SceneObject("Puff") { puff }, new SceneObject("Stars") { stars },
            new SceneObject("Screen", new RectTransform()) { new Canvas { Order = CanvasOrder.Screen }, score, MiniGameFrame.Foot(), jump, frame.PauseButton, frame.Banners },
            frame.Presentation,
        });
    }

    /// <summary>
    /// Fills either the rate or the burst. A loop sends 9 grains a second up and to the left,
    /// behind the runner; with lives of .3 to .6 seconds about three to five are there at a time.
    /// Otherwise 12 grains spread to both sides at once. The gravity points upwards, so the grains
    /// float while the drag slows them.
    /// </summary>
    static ParticleEmitter Dust(bool loops) => new(new()
    {
        IsLoop = loops, Rate = loops ? 9 : 0, Bursts = loops ? [] : [new(0, 12)], Sprites = Picture(Sprites.WhiteRound), Shape = BirthShape.Box, BoxSize = new(.8f, .13f),
        Speed = new(.8f, 2.7f), Direction = loops ? new(130, 170) : new(10, 170), Drag = 3, Gravity = new(0, .6f), Life = new(.3f, .6f), Size = new(.2f, .54f),
        SizeOverLife = new((0, .6f), (.3f, 1), (1, .3f)), Colors = Color.Hex("#fff6e4e0"), ColorOverLife = new((0, Color.White), (1, Color.White.WithAlpha(0))),
    });

    /// <summary>
    /// A star thrown straight up at 12 would climb for 12 / 9, about 1.3 seconds, longer than it
    /// lives, so the fastest fade while rising. One at 6.5 turns after about .7 seconds and may be
    /// seen falling.
    /// </summary>
    static ParticleEmitter Stars() => new(new()
    {
        Bursts = [new(0, 12)], Sprites = Picture(Sprites.Star), Speed = new(6.5f, 12), Direction = new(20, 160), Gravity = new(0, -9), Life = new(.6f, 1), Size = new(.7f, 1.1f),
        Rotation = new(0, 360), Spin = new(-300, 300), ColorOverLife = new((0, Color.White), (.7f, Color.White), (1, Color.White.WithAlpha(0))),
    });

    /// <summary>
    /// A sprite that isn't found gives an empty list, so no null reaches the emitter.
    /// </summary>
    static Sprite[] Picture(string name) => World.Current.Content.Sprite(name) is { } picture ? [picture] : [];
}
