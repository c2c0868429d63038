/*
 * Checks that DrawingAhead brings a screen's textures to the device before they are seen, for a
 * screen that is switched off and for one under a closed cover. Both tests build the same Screen
 * and hand the task to Prepare, which runs the world until it is done and then looks at the
 * handles, where 0 means not yet on the device.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Hosting;
using Hidamari.Engine.Objects;
using Hidamari.Engine.Rendering;
using Hidamari.Engine.Ui;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Tests.Graphics;

/// <summary>The first frame of a new screen must not have to wait for its pictures.</summary>
[Collection("window")]
public sealed class NewScreenTests : IDisposable
{
    const int Side = 300;

    readonly GameHost host = new(Window.Open(new("test", 90, 160, IsHidden: true)));
    /// <summary>
    /// The third has no pixels and throws as soon as it is unpacked, which gives the one failure
    /// that Prepare expects.
    /// </summary>
    readonly Texture shown = Picture("shown"), hidden = Picture("hidden"), broken = new("broken", Side, Side, null) { Unpack = _ => throw new InvalidDataException("torn") };

    [Fact]
    public void What_a_screen_will_show_is_ready_before_it_is_switched_on()
    {
        var root = Screen();
        root.Active = false;
        Prepare(DrawingAhead.Of(host.World).PrepareAsync(root.Scene!));
    }

    [Fact]
    public void Under_a_closed_cover_nothing_is_painted_before_it_is_ready()
    {
        Screen();
        var cover = new Canvas { Order = 1, CoversAll = true };
        new SceneObject("Cover", new RectTransform()) { cover }.Place(null);
        host.Frame();
        // A whole frame has passed, and still the covered texture was not loaded.
        Assert.Equal(0u, shown.Handle);
        Prepare(DrawingAhead.Of(host.World).PrepareCoveredAsync());
        // Being ready is not being shown: the picture lists the texture only after the cover opens
        // and the picture is built anew.
        Assert.DoesNotContain(shown, host.Picture.Textures);
        cover.CoversAll = false;
        host.BuildPicture();
        Assert.Contains(shown, host.Picture.Textures);
    }

    /// <summary>A picture that can't be read holds nobody up.</summary>
    void Prepare(Task preparing)
    {
        var failures = new List<Exception>();
        // Attached before the world runs, as the failure is reported on the way and does not end
        // the task.
        host.World.Failed += failures.Add;
        host.World.RunUntil(preparing);
        Assert.NotEqual(0u, shown.Handle);
        // The inactive object's texture must not be loaded, since the screen would not show it.
        Assert.Equal(0u, hidden.Handle);
        Assert.All(failures, failure => Assert.IsType<InvalidDataException>(failure));
        Assert.Single(failures);
    }

    SceneObject Screen()
    {
        var screen = new SceneObject("Screen", new RectTransform()) { new Canvas(), Show(shown), Show(broken), Show(hidden) };
        // The last child is the one with the hidden texture, so the order in the initializer above
        // matters.
        screen.Children[^1].Active = false;
        return screen.Place(null);
    }

    static SceneObject Show(Texture texture) => new(texture.Name, Place.Center(Side, Side)) { new Image(Sprite.Of(texture)) };

    static Texture Picture(string name) => new(name, Side, Side, new byte[Side * Side * 4]);

    public void Dispose() => host.Dispose();
}
