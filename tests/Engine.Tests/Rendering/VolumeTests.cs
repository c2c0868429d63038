/*
 * Checks how volumes blend effect settings for a camera, and how a setup stores a look and gives
 * it back. In the first test the camera moves, the world steps, and the shared blur must then hold
 * its own values mixed with those of the volumes in reach. Volumes are applied from low to high
 * priority, so moving one of them changes the result.
 */
using Hidamari.Engine.Effects;
using Hidamari.Engine.Effects.Blurs;
using Hidamari.Engine.Effects.Volumes;
using Hidamari.Engine.Frames;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;

namespace Hidamari.Engine.Tests.Rendering;

public sealed class VolumeTests : IDisposable
{
    readonly World world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void A_camera_sees_the_settings_of_the_places_around_it()
    {
        var blur = new Blur { Intensity = .2f, SampleCount = 4, Direction = 90 };
        var camera = new Camera();
        var everywhere = new Volume(new EffectSetup<Blur>(set => set.Intensity = 1)) { Weight = .5f, Priority = 1 };
        // Placed at x = 10, the area reaches from 10 to 20 and fades out over 10 more on either
        // side.
        var room = new Volume(new EffectSetup<Blur>(set => (set.Intensity, set.SampleCount, set.Mode) = (.4f, 10, BlurMode.Raw))) { Area = new(0, -5, 10, 10), BlendDistance = 10 };
        new SceneObject("camera") { camera, new GroupRenderFeature(blur) { Camera = camera } }.Place(null);
        new SceneObject("everywhere") { everywhere }.Place(null);
        new SceneObject("room") { room }.Place(null).Transform.Position = new(10, 0, 0);

        void See(float x, float intensity, int samples, BlurMode mode)
        {
            camera.Transform.Position = new(x, 0, -10);
            world.Step();
            Assert.Equal((intensity, samples, mode), (MathF.Round(blur.Intensity, 4), blur.SampleCount, blur.Mode));
        }
        // The room is 10 away and counts nothing yet; the other volume goes half way from .2 to 1,
        // which is .6.
        See(0, .6f, 4, BlurMode.Dither);
        // The room first brings .2 to .3, then the other volume goes half way to 1: .65. Samples
        // go from 4 to 7.
        See(5, .65f, 7, BlurMode.Raw);   // half way in; what has nothing in between changes at once
        See(15, .7f, 10, BlurMode.Raw);
        blur.Direction = 45;             // no volume sets it, so it is the game's
        everywhere.Priority = -1;
        // Now the room comes last and, from inside, replaces the .6 with its .4.
        See(15, .4f, 10, BlurMode.Raw);
        everywhere.Enabled = false;
        See(25, .3f, 7, BlurMode.Raw);
        // Out of reach of all volumes, the blur has its own values again.
        See(40, .2f, 4, BlurMode.Dither);
        Assert.Equal(45, blur.Direction);
    }

    [Fact]
    public void A_setup_keeps_a_look_and_brings_it_back()
    {
        Blur blur = new() { Intensity = .3f, SampleCount = 8 }, other = new() { Direction = 30 };
        var kept = new EffectSetup<Blur>();
        Assert.True(kept.SetToComponent(other, isActive: true));
        // A setup that holds nothing yet leaves the effect as it is.
        Assert.Equal((0, 3, 30), (other.Intensity, other.SampleCount, other.Direction));
        Assert.True(kept.GetFromComponent(blur));
        Assert.True(kept.SetToComponent(other, isActive: false));
        // Inactive only switches the effect off; the kept values are not written.
        Assert.Equal((false, 0, 30), (other.Enabled, other.Intensity, other.Direction));
        Assert.True(kept.SetToComponent(other, isActive: true));
        Assert.Equal((true, .3f, 8, 0), (other.Enabled, other.Intensity, other.SampleCount, other.Direction));
        Assert.False(kept.GetFromComponent(null) || kept.SetToComponent(null, isActive: true));
    }
}
