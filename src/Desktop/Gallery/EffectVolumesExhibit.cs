/*
 * Moves a camera to and fro through a crowd to show how volumes mix effects by its position. One
 * render feature draws the three effects for the hall's camera, and two areas hold the warm and
 * the blue values that they blend towards. Walk moves the camera between these areas, and Values
 * writes the present mix into a caption. Feature and caption share the same effect objects, so the
 * numbers belong to the picture.
 */
using Hidamari.Client.Ui;
using Hidamari.Desktop.Gallery.Engine;
using Hidamari.Engine.Effects;
using Hidamari.Engine.Effects.Blurs;
using Hidamari.Engine.Effects.Colors;
using Hidamari.Engine.Effects.Lights;
using Hidamari.Engine.Effects.Volumes;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui.Text;

namespace Hidamari.Desktop.Gallery;

/// <summary>A camera walks through the busy hall, from a glowing evening into a moonlit dream and back.</summary>
sealed class EffectVolumesExhibit : IExhibit
{
    public string Name => "effect-volumes";
    public bool IsWordless => true;
    public double Seconds => .1;
    public double[] LaterSeconds => [3, 6];

    public async Task BuildAsync(GameHost host)
    {
        await Paper.OpenAsync(host.World);
        // The crowd serves as the set. It has to be built before its camera can be given the walk
        // and the effects.
        var hall = new CrowdExhibit();
        await hall.BuildAsync(host);
        hall.Camera.Object.Add(new Walk());

        ColorBlend light = new() { Color = Color.White };
        Bloom bloom = new();
        // With a radius of 0 the picture stays sharp until the second area raises it.
        DepthOfField focus = new() { GaussianMaxRadius = 0 };
        new SceneObject("effects") { new GroupRenderFeature(focus, bloom, light) { Order = CanvasOrder.Blur, Camera = hall.Camera } }.Place(null);
        AddArea(-19, new EffectSetup<ColorBlend>(set => (set.Color, set.ColorStrength) = (Color.Hex("#ffc890"), .6f)),
            new EffectSetup<Bloom>(set => (set.Threshold, set.Intensity, set.Tint) = (.85f, 1.5f, Color.Hex("#ffd8a0"))));
        AddArea(-1, new EffectSetup<ColorBlend>(set => (set.Color, set.ColorStrength) = (Color.Hex("#8fa4f0"), .7f)),
            new EffectSetup<DepthOfField>(set => (set.GaussianStart, set.GaussianEnd, set.GaussianMaxRadius) = (35, 70, 1)));

        var caption = new Label("", Paper.Text(34));
        new SceneObject("caption", new RectTransform())
        {
            // Lies above the order of the effects, so the caption itself is not blurred.
            new Canvas { Order = CanvasOrder.Dialogs },
            new SceneObject("ground", Place.Bottom(0, 60, 1080, 80)) { new Image(Paper.Ground.WithAlpha(.85f)), new SceneObject("text", Place.Fill()) { caption, new Values(caption, bloom, focus) } },
        }.Place(null);
    }

    static void AddArea(float x, params EffectSetup[] setups)
    {
        // The box reaches 3 to each side of x and fades over 9 more. The area at -19 is full from
        // -22 to -16 and ends at -7; the one at -1 is full from -4 and begins at -13. At -10 the
        // camera is 6 away from both, so both act in part.
        var place = new SceneObject("area") { new Volume(setups) { Area = new(-3, -100, 6, 200), BlendDistance = 9 } };
        place.Transform.LocalPosition = new(x, 0, 0);
        place.Place(null);
    }

    sealed class Walk : Component
    {
        const double SecondsForOneWay = 6;

        /// <summary>
        /// The cosine gives x = -19 at 0 seconds, -10 at 3, -1 at 6 and -19 again at 12, slowing
        /// down at both ends.
        /// </summary>
        protected override void OnUpdate() => Transform.LocalPosition = Transform.LocalPosition with { X = -10 - 9 * (float)Math.Cos(World.Clock.Time / SecondsForOneWay * Math.PI) };
    }

    sealed class Values(Label caption, Bloom bloom, DepthOfField focus) : Component
    {
        protected override void OnUpdate() => caption.Text = $"Bloom {bloom.Intensity:0.0}   Depth of field {focus.GaussianMaxRadius:0.0}";
    }
}
