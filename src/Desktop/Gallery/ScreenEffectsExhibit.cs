/*
 * Renders a crowded hall once for each effect and lays the results out as a captioned grid of four
 * by four. BuildAsync opens the hall and places a Sheet, which joins the stage as a layer and
 * queues itself as a draw pass. Each frame, Run copies the finished picture, applies one effect at
 * a time to a small copy and paints it into its cell. A touch switches between the grid and one
 * effect at full size, and OnUpdate hides the captions meanwhile.
 */
using Hidamari.Client.Ui;
using Hidamari.Desktop.Gallery.Engine;
using Hidamari.Engine.Effects;
using Hidamari.Engine.Effects.Blurs;
using Hidamari.Engine.Effects.Colors;
using Hidamari.Engine.Effects.Lights;
using Hidamari.Engine.Effects.Lines;
using Hidamari.Engine.Effects.Places;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Input;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui.Text;
using System.Numerics;

namespace Hidamari.Desktop.Gallery;

/// <summary>The busy hall through every effect. Live, a click shows one large and another comes back.</summary>
sealed class ScreenEffectsExhibit : IExhibit
{
    public string Name => "screen-effects";
    public bool IsWordless => true;
    public double Seconds => 12;

    /// <summary>Movement shows only in two frames that follow each other.</summary>
    public double[] LaterSeconds => [12 + 1.0 / GameHost.FramesPerSecond];

    public async Task BuildAsync(GameHost host)
    {
        await Paper.OpenAsync(host.World);
        await new CrowdExhibit().BuildAsync(host);
        var captions = new SceneObject("captions", new RectTransform()) { new Canvas { Order = CanvasOrder.Dialogs } };
        // Sheet and captions need each other: the sheet is given the empty canvas to hide later,
        // and then supplies the labels that fill it.
        var sheet = new Sheet(captions);
        captions.Add(sheet.Captions());
        captions.Place(null);
        new SceneObject("sheet") { sheet }.Place(null);
    }

    /// <summary>
    /// The position in this list decides the cell, the caption and the pass, counted from the top
    /// left along the rows. Sixteen entries fill the grid exactly; a seventeenth would fall below
    /// it.
    /// </summary>
    static readonly PostProcessComponent[] looks =
    [
        new AdvancedVignette { BlendIntensity = .9f, BlendColor = Color.Hex("#3a2030") },
        new ColorBlend { ColorStrength = .6f, Color = Color.Hex("#7fa0e8") },
        new ColorFilter { GrayScaleStrength = 1, SepiaStrength = .8f },
        new Fade { Mode = FadeMode.Spread, Direction = FadeDir.Inverse, Intensity = .5f, Smoothness = .1f, Color = Color.Hex("#5b3a36") },
        new Blur { Intensity = .2f, SampleCount = 8, Dimension = 3 },
        new Diffusion { Intensity = .8f, Contrast = 1.6f },
        new RadialBlur { Intensity = .5f, SampleCount = 12 },
        new Concentration { Intensity = 1, NoiseScale = 160, Radius = .5f, Color = Color.Hex("#5b3a36") },
        new LinearEffectLine { Intensity = .9f, Color = Color.White },
        new Glitch { Block = .55f, Drift = .4f, Jitter = .5f, BlockSize = 24 },
        new Flare { FlareSize = 1, FlarePosition = new(.1f, 0), FlareColor = Color.Hex("#ffb060"), ParaSize = 1.2f, ParaPosition = Vector2.One, ParaColor = Color.Hex("#8080d0") },
        new LightShaft { Intensity = 1, Contrast = 4, Quality = 3, MaxDistance = 5, Source = new(0, -.1f) },
        new AmbientOcclusion { Intensity = .8f, Radius = 3, Tint = Color.Hex("#40203a") },
        new MotionBlur { Intensity = 2, ShutterSpeed = 15, Samples = 12 },
        new ScreenSpaceOutlines { Thickness = 4, DepthThreshold = .05f, BaseColor = Color.Hex("#5b3a36") },
        new VolumetricFog { FogDensityCoef = 1.6f, HeightFogEnabled = true, HeightDensityCoef = .3f, BaseHeightDensity = 1.6f },
    ];

    sealed class Sheet(SceneObject captions) : Component, IStageLayer, IDrawPass
    {
        /// <summary>
        /// Also the number of rows, since cells are a quarter of the area both ways.
        /// </summary>
        const int Columns = 4;

        static readonly Material plain = new(new("sheet", "vec4 paint() { return texture(picture, uv); }"));

        readonly GroupRenderPass[] passes = [.. looks.Select(look => new GroupRenderPass { Effects = [look] })];
        /// <summary>
        /// Made on the first frame that shows the grid, then kept until the sheet is destroyed.
        /// </summary>
        RenderTarget? original, changed;
        /// <summary>
        /// The index of the effect shown large, or null while the grid is shown.
        /// </summary>
        int? large;

        public int Order => CanvasOrder.Blur;
        public bool ReadsMarks => true;

        protected override void OnEnable() => Stage.Of(World).Add(this);
        protected override void OnDisable() => Stage.Of(World).Remove(this);

        protected override void OnDestroy()
        {
            // The sheet owns its passes and both targets; the targets are still null if the grid
            // was never drawn.
            foreach (var pass in passes) pass.Dispose();
            original?.Dispose();
            changed?.Dispose();
        }

        public IEnumerable<SceneObject> Captions() => looks.Index().Select(look =>
        {
            var cell = Canvas.ReferenceSize / Columns;
            // Index 6 gives row 1, column 2: the caption is centred 2.5 cells from the left, 26
            // above the cell's lower edge.
            var (row, column) = Math.DivRem(look.Index, Columns);
            return new SceneObject("caption", Place.TopLeft((column + .5f) * cell.X, (row + 1) * cell.Y - 26, cell.X, 36))
            {
                new Image(Paper.Ground.WithAlpha(.85f)), new SceneObject("name", Place.Fill()) { new Label(look.Item.GetType().Name, Paper.Text(21)) },
            };
        });

        protected override void OnUpdate()
        {
            if (World.Input.Touches is not [{ Phase: TouchPhase.Began } touch, ..]) return;
            // Turns the touch into cells, from 0 to 4 each way, with y growing upwards.
            var at = (touch.Position - Stage.Of(World).Area.Position) / Stage.Of(World).Area.Size * Columns;
            // Rows are counted from the top, so y is turned round: a touch at (2.3, 2.8) gives (3
            // - 2) * 4 + 2 = 6. While one effect is large, a touch anywhere brings the grid back.
            large = large == null ? (Columns - 1 - (int)at.Y) * Columns + (int)at.X : null;
            captions.Active = large == null;
        }

        public void Draw(DrawList list, Stage stage) => list.Run(this);

        public void Run(GraphicsDevice device, RenderTarget? target)
        {
            var area = Stage.Of(World).Area;
            // Set anew each frame, which also clears the area that a pass kept from being shown
            // large.
            foreach (var pass in passes) (pass.Time, pass.Area, pass.AreaOfWindow) = (World.Clock.Time, null, area);
            if (large is { } one)
            {
                // Drawn straight onto the target, limited to the stage's area, without the small
                // copies.
                passes[one].Area = area;
                passes[one].Run(device, target);
                return;
            }
            // Half of the size is enough for small pictures.
            original ??= device.NewTarget("original", (int)area.Width / 2, (int)area.Height / 2);
            changed ??= device.NewTarget("changed", original.Width, original.Height);
            // Has to come before the first cell is painted, because the cells overwrite the target
            // they were copied from.
            device.Copy(target, area, original);
            var cell = area.Size / Columns;
            for (var i = 0; i < passes.Length; i++)
            {
                // The effect changes its target in place, so each round begins with a fresh copy;
                // otherwise the effects would pile up.
                device.Paint(plain, original.Texture, changed);
                passes[i].Run(device, changed);
                // The rectangle starts at its lower edge, hence row plus one: index 6 lies two
                // cells right of the left edge and two below the top.
                device.Paint(plain, changed.Texture, target, new(area.X + i % Columns * cell.X, area.Top - (i / Columns + 1) * cell.Y, cell.X, cell.Y));
            }
        }
    }
}
