/*
 * Shows masks, particles, gauges and tiles on one canvas, and a blur between two further canvases.
 * BuildAsync opens the content first, because every sprite is looked up there by name, then fills
 * the upper part and passes its Show helper on to BuildCard. BuildCard stacks three layers by
 * their order: pictures, the blur and a sharp card. The blur is a component that joins the stage
 * as a layer of its own for as long as it is enabled.
 */
using Hidamari.Client.Screens.Effects;
using Hidamari.Client.Ui;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Particles;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery.Engine;

/// <summary>Masks within masks, tints, gauges and particles, and a blurred stage behind a card.</summary>
sealed class EffectsExhibit : IExhibit
{
    public string Name => "effects";
    public bool IsWordless => true;
    public double Seconds => 1.2;

    public async Task BuildAsync(GameHost host)
    {
        var world = host.World;
        await Paper.OpenAsync(world);
        Sprite Find(string name) => world.Content.Sprite(name)!;
        Image Show(string name) => new(Find(name));

        SceneObject Caption(string text, float x, float y) => new("caption", Place.TopLeft(x, y, 460, 50)) { new Label(text, Paper.Text(32, Paper.Soft)) };

        // Throws coins up to 16 degrees either side of straight up. At speed 760 against gravity
        // 900 one rises 760² / 1800 ≈ 321 and would be back after 1.7 seconds, just over the
        // longest life of 1.6. With 26 a second living 1.3 on average, about 34 are in the air,
        // and StartsFull has them there from the start.
        var fountain = new ParticleEmitter(new()
        {
            Sprites = [Find(Sprites.Coin), Find(Sprites.Sparkle)], Rate = 26, IsLoop = true, StartsFull = true, Life = new(1, 1.6f), Size = new(30, 70),
            Speed = new(500, 760), Direction = new(74, 106), Gravity = new(0, -900), Spin = new(-200, 200),
        });
        // The image cuts itself at 64 percent, while its object keeps the full width of the gauge.
        var gauge = Show(Sprites.GaugeFill);
        (gauge.Kind, gauge.FillAmount) = (ImageKind.Filled, .64f);
        // A fill of .7 leaves 252 of the 360 degrees, measured clockwise.
        var turning = Show(Sprites.Active(Sprites.RingMustard));
        (turning.Kind, turning.Fill, turning.FillAmount) = (ImageKind.Filled, Fill.Clockwise, .7f);

        Paper.Canvas("Effects").Place(null).Add(
        [
            new SceneObject("mask", Place.TopLeft(290, 400, 400, 400))
            {
                // A mask clips the children of its object. The rays reach 80 beyond the star on
                // each side, so the star alone gives them their outline. The colour shows only
                // where the paw and the star overlap.
                new SpriteMask(Find(Sprites.LargeStar)),
                new SceneObject("rays", Place.Fill(-80, -80, -80, -80)) { Show(Sprites.LargeFrame(3)) },
                new SceneObject("inner mask", Place.Center(230, 230))
                {
                    new SpriteMask(Find(Sprites.Paw)),
                    new SceneObject("colour", Place.Fill()) { new Image(Color.Hex("#e0694f")) },
                },
            },
            Caption("a mask in a mask", 290, 640),
            new SceneObject("fountain", Place.TopLeft(790, 560, 10, 10)) { new ParticleGraphic(fountain) { PlaysOnEnable = true } },
            Caption("particles", 790, 640),
            new SceneObject("gauge", Place.TopLeft(290, 760, 420, 40)) { Show(Sprites.Gauge), new SceneObject("fill", Place.Fill()) { gauge } },
            new SceneObject("dial", Place.TopLeft(860, 770, 180, 180)) { turning },
            Caption("gauges", 290, 830),
            new SceneObject("tiles", Place.TopLeft(620, 760, 160, 160)) { new PolygonTileEffect { Value = .5f, NoiseFineness = 40, Color = Color.Hex("#7cc3b4") } },
            Caption("tiles", 620, 870),
        ]);
        BuildCard(host, Show);
    }

    static void BuildCard(GameHost host, Func<string, Image> show)
    {
        // The twelve pictures stand in rows of four: i % 4 is the column and i / 4 the row. Number
        // 6 comes to 130 + 2 × 270 = 670 and 200 + 280 = 480, and is a bowl because 6 is even.
        new SceneObject("below the card", new RectTransform())
        {
            // One below the blur, so that the pass catches this canvas. Whatever has to stay sharp
            // needs an order above Blur, as the card has.
            new Canvas { Order = CanvasOrder.Blur - 1 },
            new SceneObject("stripes", Place.Bottom(0, 480, 1080, 960))
            {
                show(Sprites.LargeFrame(2)),
                Enumerable.Range(0, 12).Select(i => new SceneObject("bowl", Place.TopLeft(130 + i % 4 * 270, 200 + i / 4 * 280, 200, 200)) { show(i % 2 == 0 ? Sprites.Bowl : Sprites.Gift) }),
            },
        }.Place(null);
        new SceneObject("soft") { new LowerHalf(new() { Intensity = 1 }) }.Place(null);
        new SceneObject("card", new RectTransform())
        {
            new Canvas { Order = CanvasOrder.Dialogs },
            new SceneObject("paper", Place.Bottom(0, 480, 760, 360)) { show(Sprites.Dialog), new SceneObject("text", Place.Fill(60, 60, 60, 60)) { new Label("What lies behind a dialog\nis out of focus.", Paper.Text(42)) } },
        }.Place(null);
    }

    /// <summary>The game blurs the whole stage; here half of it shows what it looked like.</summary>
    sealed class LowerHalf(BlurPass pass) : Component, IStageLayer
    {
        public int Order => CanvasOrder.Blur;

        /// <summary>
        /// Must stay paired with OnDisable, or the stage would go on drawing a layer that is
        /// switched off.
        /// </summary>
        protected override void OnEnable() => Stage.Of(World).Add(this);
        protected override void OnDisable() => Stage.Of(World).Remove(this);
        /// <summary>
        /// The pass belongs to this component. It is kept while the component is disabled, so that
        /// it can be enabled again.
        /// </summary>
        protected override void OnDestroy() => pass.Dispose();

        public void Draw(DrawList list, Stage stage)
        {
            // Set at every draw, so the blur follows a stage that changes its size. Only the
            // height is halved: an area 1920 high gets 960 of blur, from the same corner and over
            // the full width.
            pass.Area = stage.Area with { Height = stage.Area.Height / 2 };
            list.Run(pass);
        }
    }
}
