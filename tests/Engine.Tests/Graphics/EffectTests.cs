/*
 * Checks post-process effects by the colours they leave in chosen pixels. Most tests go through
 * Through, which paints a left and a right half in a hidden window, lets the effects work on them
 * and reads the result back for Check or a direct comparison. The last test builds a scene in a
 * GameHost instead, because its effects depend on what is nearer and on movement from one frame to
 * the next, so its steps must stay in order.
 */
using Hidamari.Engine.Effects;
using Hidamari.Engine.Effects.Blurs;
using Hidamari.Engine.Effects.Colors;
using Hidamari.Engine.Effects.Lights;
using Hidamari.Engine.Effects.Places;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Logging;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Windows;
using System.Numerics;

namespace Hidamari.Engine.Tests.Graphics;

/// <summary>Sends small pictures through the effects and looks at single pixels.</summary>
[Collection("window")]
public sealed class EffectTests
{
    const int Size = 60;

    /// <summary>Its shader calls something that does not exist.</summary>
    sealed class BrokenEffect : PostProcessComponent
    {
        /// <summary>
        /// With this fixed at true, being inactive can't be the reason why the effect is left out.
        /// </summary>
        public override bool IsActive => true;
    }

    /// <summary>
    /// Opens a window and a target of its own for each call, so two calls share nothing but the
    /// effects handed in. The two colours meet at x = 30. The snapshot is read before the window
    /// closes and is used by the callers afterwards.
    /// </summary>
    static Snapshot Through(Color left, Color right, params PostProcessComponent[] effects)
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        using var target = window.Graphics.NewTarget("test", Size, Size);
        using var pass = new GroupRenderPass { Effects = [.. effects] };
        var list = new DrawList();
        list.Box(new(0, 0, Size / 2, Size), left);
        list.Box(new(Size / 2, 0, Size / 2, Size), right);
        list.Run(pass);
        window.Graphics.Draw(list, target);
        return window.Graphics.Read(target);
    }

    static void Check(Color seen, float r, float g, float b)
    {
        // The largest difference of the three channels decides, too dark counting like too bright.
        // The limit .015 is a little under 4 steps of 255, and alpha is not compared.
        var off = new[] { seen.R - r, seen.G - g, seen.B - b }.Max(Math.Abs);
        Assert.True(off < .015f, $"{seen} instead of {r}, {g}, {b}");
    }

    [Fact]
    public void Effects_work_one_after_the_other_and_a_broken_one_is_left_out()
    {
        var errors = new List<string>();
        void Keep(LogEntry entry) => errors.Add(entry.Message);
        // Log.Written is static and outlives this test, so Keep has to be taken off again below,
        // or later entries would still land in this list.
        Log.Written += Keep;
        var grey = new Color(.4f, .4f, .4f);
        PostProcessComponent half = new ColorBlend { ColorStrength = .5f }, red = new ColorBlend { BlendMode = BlendModeType.Add, ColorStrength = .5f, Color = new(1, 0, 0) };
        // The order shows in the numbers: .4 is halved to .2 and then gets .5 red, which makes .7.
        // The other way round, on the next line, .4 + .5 = .9 is halved to .45. The broken effect
        // between the two must change neither.
        Check(Through(grey, grey, half, new BrokenEffect(), red)[10, 10], .7f, .2f, .2f);
        Check(Through(grey, grey, red, half)[10, 10], .45f, .2f, .2f);
        Check(Through(grey, grey, new BrokenEffect())[10, 10], .4f, .4f, .4f);
        half.Enabled = false;
        // With half switched off only the red is added: .4 + .5 = .9, and the other channels keep
        // their .4.
        Check(Through(grey, grey, half, red)[10, 10], .9f, .4f, .4f);
        Log.Written -= Keep;
        Assert.Contains(errors, error => error.Contains(nameof(BrokenEffect)));
    }

    [Fact]
    public void Settings_do_what_they_say()
    {
        var (green, white) = (new Color(0, 1, 0), Color.White);
        // Full green becomes .587, the usual weight of green in brightness. A plain mean of the
        // channels would give .333.
        Check(Through(green, white, new ColorFilter { GrayScaleStrength = 1 })[10, 30], .587f, .587f, .587f);

        var wipe = new Fade { Intensity = .5f, Color = Color.Black };
        // At .5 the wipe has covered the left half, so x = 5 is black and x = 55 still white. Both
        // pixels lie far from the border, which allows an exact comparison.
        Assert.Equal((0, 1), (Through(white, white, wipe)[5, 30].R, Through(white, white, wipe)[55, 30].R));
        wipe.Direction = FadeDir.Inverse;
        Assert.Equal((1, 0), (Through(white, white, wipe)[5, 30].R, Through(white, white, wipe)[55, 30].R));
        wipe.Intensity = 5;   // no more than all
        // In the inverse direction the left side is covered last, so a black pixel at x = 5 means
        // that the whole picture is covered.
        Check(Through(white, white, wipe)[5, 30], 0, 0, 0);

        var vignette = Through(white, white, new AdvancedVignette { BlendIntensity = 1 });
        // Compares the middle, the right edge and a corner: the farther from the middle, the
        // darker.
        Assert.True(vignette[30, 30].R > .97f && vignette[30, 57].R < .7f && vignette[2, 2].R < vignette[30, 57].R);

        // Softens what lies beside the edge and leaves the rest, as bright as it was.
        foreach (var blur in new[] { new Blur { Intensity = 1, SampleCount = 9, Mode = BlurMode.Raw, Dimension = 1 }, new Blur { Intensity = 1, SampleCount = 9, Mode = BlurMode.Raw, DownSampling = 2 } })
        {
            var soft = Through(Color.Black, white, blur);
            // These pixels lie about 28 away from the edge at x = 30, out of the blur's reach, and
            // must keep exactly 0 and 1.
            Assert.Equal((0, 1), (soft[2, 30].R, soft[57, 30].R));
            Assert.InRange(soft[28, 30].R, .2f, .5f);
        }

        var shine = Through(Color.Black, white, new Bloom { Intensity = 1 });
        // Three pixels into the black half some light of the white one must arrive. On the next
        // line the other half is only .4 grey, too dark to shine, and the same pixel stays at
        // exactly 0.
        Assert.InRange(shine[27, 30].R, .02f, .5f);
        Assert.Equal(0, Through(Color.Black, new(.4f, .4f, .4f), new Bloom { Intensity = 1 })[27, 30].R);

        var cloud = new Texture("cloud", 1, 1, [255, 255, 255, 255]);
        var fog = Through(white, white, new VolumetricFog
        {
            FogDensityCoef = 100, FogTexture = cloud, LimitFogInSize = true, FogSize = .4f, RenderTextureResRate = 1, FogInLightColor = Color.Black, FogInShadowColor = Color.Black,
        });
        // Dense black fog darkens the middle, while the corner lies outside the limited size and
        // stays white.
        Assert.InRange(fog[30, 30].R, 0, .2f);
        Check(fog[3, 3], 1, 1, 1);

        var spare = new Fade();
        spare.CopyFrom(wipe);
        // The intensity was set to 5 and arrives as 1, so the copy carries the limited value.
        Assert.Equal((1, FadeDir.Inverse), (spare.Intensity, spare.Direction));
        Assert.Throws<ArgumentException>(() => spare.CopyFrom(new Blur()));
    }

    [Fact]
    public void Every_shader_compiles()
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        // Finds the effects by reflection, so a new one in the engine is tried without a change
        // here, but it needs a constructor without parameters. BrokenEffect lives in the test
        // assembly and is not among them.
        var effects = typeof(PostProcessComponent).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(PostProcessComponent)));
        Assert.All(effects, type => Assert.True(window.Graphics.CanUse(((PostProcessComponent)Activator.CreateInstance(type)!).Shader), type.Name));
    }

    [Fact]
    public void Effects_know_what_is_nearer_and_what_moves()
    {
        using var host = new GameHost(Window.Open(new("test", 90, 160, IsHidden: true)));
        // The pivot is the middle of the lower edge, so a thing's position is where its foot
        // stands.
        var white = new Sprite("white", new("white", 1, 1, [255, 255, 255, 255]), new(0, 0, 1, 1), new(.5f, 0));
        SceneObject Show(float x, float y, Color color, bool isGround = false)
        {
            var shown = new SceneObject("thing") { new SpriteRenderer { Sprite = white, Size = isGround ? new(90, 160) : new(20, 60), Color = color, IsGround = isGround } };
            shown.Transform.LocalPosition = new(x, y, 0);
            return shown.Place(null);
        }
        new SceneObject("camera") { new Camera { Size = 80 } }.Place(null);
        Show(0, -80, Color.White, isGround: true);
        // One unit is one pixel here and the camera looks at the middle of 90 x 160, so the thing
        // covers x 35 to 55 and y 40 to 100, counted from below. The pixels checked further down
        // follow from that.
        var thing = Show(0, -40, new(0, 0, 1));
        var outlines = new ScreenSpaceOutlines { Thickness = 2, BaseColor = new(1, 0, 0), ColorTraceStrength = 0 };
        var motion = new MotionBlur { Intensity = 1, ShutterSpeed = 60, NoiseMode = BlurMode.Raw, Samples = 12, SampleCountMode = SampleCountMode.Fixed };
        new SceneObject("effects") { new GroupRenderFeature(outlines, motion) { Order = 1 } }.Place(null);

        host.Frame();
        var seen = host.TakePicture();
        Check(seen[45, 100], 1, 0, 0);   // its upper edge, far before the floor behind it
        Check(seen[45, 70], 0, 0, 1);
        Check(seen[45, 30], 1, 1, 1);
        Check(seen[45, 39], 1, 0, 0);    // its foot, as near as the floor there, which lies

        // The foot was outlined only because the thing stands and the floor lies. With this
        // threshold that difference no longer counts, and the pixel shows the bare floor.
        outlines.NormalThreshold = 1;
        host.Frame();
        Check(host.TakePicture()[45, 39], 1, 1, 1);

        outlines.Thickness = 0;
        // Moves the thing by 8 between two frames, so it now covers x 43 to 63. At its left edge,
        // x = 43, blue (red 0) and floor (red 1) must mix, while its middle and the distant floor
        // stay clean.
        thing.Transform.LocalPosition = new(8, -40, 0);
        host.Frame();
        seen = host.TakePicture();
        Assert.InRange(seen[43, 70].R, .05f, .95f);
        Check(seen[53, 70], 0, 0, 1);
        Check(seen[20, 70], 1, 1, 1);
    }
}
