/*
 * Places sprites, a moving camera and one canvas in an otherwise plain world, so that small
 * components can be seen working together. BuildAsync makes the camera first, because the bell's
 * positioner needs it, then hands each picture and its extra components to the local function
 * Show. The gift on the canvas comes from Glowing, which ties a material, a property setter and a
 * clip together. Pictures at .25 and 1.5 seconds catch the clips near their start and well on.
 */
using Hidamari.Client.Core.Animation;
using Hidamari.Client.Core.Rendering;
using Hidamari.Client.Ui.Kit;
using Hidamari.Engine.Animation;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Rendering;

namespace Hidamari.Desktop.Gallery.Engine;

/// <summary>
/// Small parts for any screen, under a camera that wanders to the right: circles around things, a bell that stays in its corner of the
/// picture, a star that takes itself away, and a gift that a clip lets glow.
/// </summary>
sealed class SmallPartsExhibit : IExhibit
{
    /// <summary>
    /// Show turns this round into 40 pixels per unit, so a picture 80 pixels wide covers 2 of the
    /// camera's units.
    /// </summary>
    const float UnitsPerPixel = 1 / 40f;

    public string Name => "small-parts";
    public bool IsWordless => true;
    public double Seconds => .25;
    public double[] LaterSeconds => [1.5];

    public async Task BuildAsync(GameHost host)
    {
        var world = host.World;
        await Paper.OpenAsync(world);

        var camera = new Camera { Size = 20, Background = Paper.Ground };
        var wander = new Clip("Wander", 2) { ClipTrack.MoveX("", (0, 0), (2, 6)) };
        new SceneObject("camera") { camera, new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Wander", wander)) } }.Place(null);

        SceneObject Show(string picture, float x, float y, params Component[] parts)
        {
            var shown = new SceneObject(picture) { new SpriteRenderer { Sprite = world.Content.Sprite(picture)! with { PixelsPerUnit = 1 / UnitsPerPixel } } };
            foreach (var part in parts) shown.Add(part);
            shown.Transform.LocalPosition = new(x, y, 0);
            return shown.Place(null);
        }

        Show(Sprites.Bowl, -4, 8, new WireCircle { Radius = 4, LineWidth = .3f, Color = Color.Hex("#e0694f") });
        Show(Sprites.Gift, 5, 8, new WireCircle { Radius = 3, SegmentCount = 6, Color = Paper.Ink });
        // The bell's place in Show is just a start: the positioner puts it at .88 and .93 of the
        // picture, wherever the camera has wandered.
        var corner = new ViewportPositioner { Camera = camera };
        Show(Sprites.Bell, 0, 0, corner);
        corner.SetViewportPosition(new(.88f, .93f), 10);

        var leave = new Clip("Leave", 1) { ClipTrack.Scale("", (0, .4f), (1, 2)), ClipTrack.Turn("", (0, 0), (1, 90)) };
        // The same animator must be a part of the star and the one that
        // AutoPlayAndDestroyAnimation drives, and the name "Leave" must match in both.
        var leaving = new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Wait"), new AnimatorState("Leave", leave)) };
        Show(Sprites.LargeStar, 0, -2, leaving, new AutoPlayAndDestroyAnimation { Animator = leaving, PlayAnimationStateName = "Leave" });

        new SceneObject("interface", new RectTransform()) { new Canvas { Order = 1 }, Glowing(world.Content.Sprite(Sprites.Gift)) }.Place(null);
    }

    static SceneObject Glowing(Sprite? sprite)
    {
        // The tint is multiplied by the picture's alpha, so clear pixels stay clear. Strength 0
        // leaves the picture as it is, .8 keeps a fifth of its own colour.
        var material = new Material(new("small parts glow", "uniform vec4 tint; uniform float strength;\nvec4 paint() { vec4 c = texture(picture, uv) * color; return vec4(mix(c.rgb, tint.rgb * c.a, strength), c.a); }"));
        var setter = new ShaderPropertySetter { Material = material, Floats = [("strength", 0)], Colors = [("tint", Color.Hex("#ffd24a"))] };
        // The clip writes to Floats[0], so "strength" has to stay first in the setter's list.
        var glow = new Clip("Glow", 1.5f) { ClipTrack.Of<ShaderPropertySetter>("", (values, strength) => values.Floats[0].Value = strength, (0, 0), (1.5f, .8f)) };
        return new SceneObject("Glowing", Place.Bottom(0, 380, 360, 360)) { new Image(sprite) { Material = material }, setter, new Animator { Plan = AnimatorPlan.Of(new AnimatorState("Glow", glow)) } };
    }
}
