/*
 * Draws into targets of hidden windows and compares single pixels with colours worked out by hand.
 * A DrawList only records; device.Draw carries it out, Read brings the pixels back, and Check
 * compares one with a small tolerance. Y runs upward, in the list as in the snapshot. The scene
 * test gathers its expectations beside the drawing and checks them after one Draw, so its parts
 * must keep to separate places of the target.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Tests.Graphics;

/// <summary>Draws a small scene without a screen and looks at single pixels.</summary>
[Collection("window")]
public sealed class DrawingTests
{
    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1), grey = new(.5f, .5f, .5f);

    /// <summary>A picture from letters: r, g, b, w, k (black), . (nothing).</summary>
    static Sprite Picture(string name, string[] rows, Vector4 border = default)
    {
        // The first row is the upper one and its length is taken as the width, so rows must be
        // equally long. The typed array in the last arm gives the other arms their type.
        var pixels = rows.SelectMany(row => row).SelectMany(c => c switch
        {
            'r' => [255, 0, 0, 255], 'g' => [0, 255, 0, 255], 'b' => [0, 0, 255, 255], 'w' => [255, 255, 255, 255], 'k' => [0, 0, 0, 255],
            _ => new byte[] { 0, 0, 0, 0 },
        });
        return new(name, new(name, rows[0].Length, rows.Length, [.. pixels]), new(0, 0, rows[0].Length, rows.Length), Vector2.Zero, border);
    }

    /// <summary>
    /// The same pixels are expected for both values of IsForProcessor.
    /// </summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_scene_looks_right(bool isForProcessor)
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        var device = window.Graphics;
        using var target = device.NewTarget("test", 100, 100);
        var list = new DrawList { IsForProcessor = isForProcessor };
        List<(string What, int X, int Y, Color Color)> expected = [];

        Sprite leftHalf = Picture("left", ["k."]), black = Picture("black", ["k"]);
        var frame = Picture("frame", ["rrggrr", "rrggrr", "ggwwgg", "ggwwgg", "bbggbb", "bbggbb"], new(2));
        // Borders of 2 keep the corners at two pixels while edges and middle stretch from 6 to 20.
        list.Sliced(frame, new(0, 0, 20, 20), Color.White);
        expected.AddRange([("corner above", 0, 19, red), ("corner below", 19, 0, blue), ("edge", 10, 0, green), ("middle", 10, 10, Color.White)]);

        list.Filled(frame, new(0, 22, 11, 11), Fill.FromTop, .5f, Color.White);
        // Six tenths of a turn are 216 degrees. Counted clockwise from the top, the pixel at 17,
        // 23 lies near 207 degrees and is drawn; the one at 17, 31 lies near 333 and is not.
        list.Filled(black, new(14, 22, 11, 11), Fill.Clockwise, .6f, Color.White);
        expected.AddRange([("filled", 0, 32, red), ("not filled yet", 0, 24, Color.Clear), ("turned in", 17, 23, Color.Black), ("not turned in yet", 17, 31, Color.Clear)]);

        list.PushClip(new(30, 0, 10, 10));
        // A clip inside a clip leaves what both share, here x 35 to 40 and y 5 to 10. The test
        // pixels lie inside it, left of it, and right of it but within the inner rectangle.
        list.PushClip(new(35, 5, 20, 20));
        list.Box(new(0, 0, 100, 100), red);
        list.PopClip();
        list.PopClip();
        expected.AddRange([("inside both clips", 36, 6, red), ("outside the inner clip", 33, 6, Color.Clear), ("outside the outer clip", 42, 6, Color.Clear)]);

        var lowerHalf = Picture("lower", [".", "k"]);
        // The outer mask leaves x 0 to 10 and y 40 to 60, the inner one only the lower half of
        // that, up to y 50.
        list.BeginMask();
        list.Sprite(leftHalf, new(0, 40, 20, 20), Color.White);
        list.UseMask();
        list.Box(new(0, 30, 100, 40), green);
        list.BeginMask();
        list.Sprite(lowerHalf, new(0, 40, 20, 20), Color.White);
        list.UseMask();
        list.Box(new(0, 30, 100, 40), blue);
        list.EndMask();
        // Must be cut by the outer mask again, as only the inner one has ended.
        list.Box(new(0, 58, 100, 2), red);
        list.EndMask();
        list.Box(new(0, 62, 100, 2), grey);
        list.Box(new(80, 70, 12, 12), red);
        list.BeginMask();
        // Multiplying with black makes red black; through a mask of .5 half of the red remains.
        // The content has to blend with the ground itself, not with an empty layer.
        list.Box(new(80, 70, 12, 6), Color.White.WithAlpha(.5f));
        list.UseMask();
        list.Blend = Blend.Multiply;
        list.Box(new(80, 70, 12, 12), Color.Black);
        list.Blend = Blend.Normal;
        list.EndMask();
        expected.AddRange([("blend with the ground through half a mask", 85, 72, new(.5f, 0, 0)), ("beside that mask", 85, 79, red)]);
        expected.AddRange([("both masks", 4, 44, blue), ("outer mask only", 4, 56, green), ("outer mask after the inner one", 4, 58, red),
            ("no mask", 16, 44, Color.Clear), ("after the masks", 16, 63, grey)]);

        // The added tint counts only as far as the picture covers: black becomes .4, an empty
        // pixel stays empty, and half cover gives .5 in all channels, as colours are read back
        // multiplied by alpha.
        list.Sprite(black, new(50, 40, 10, 10), Color.White, new(.4f, .4f, .4f));
        list.Sprite(Picture("nothing", ["."]), new(60, 40, 10, 10), Color.White, new(.4f, .4f, .4f));
        list.Sprite(black, new(70, 40, 10, 10), Color.White.WithAlpha(.5f), new(1, 1, 1));
        expected.AddRange([("added tint", 55, 45, new(.4f, .4f, .4f)), ("added tint on nothing", 65, 45, Color.Clear), ("added tint, half seen", 75, 45, new(.5f, .5f, .5f, .5f))]);

        Blend[] blends = [Blend.Normal, Blend.Add, Blend.Multiply, Blend.Screen];
        // Results of (.5, 0, 0) over grey .5. Screen, for example, gives 1 - .5 * .5 = .75 in red
        // and leaves .5 in the others.
        Color[] mixed = [new(.5f, 0, 0), new(1, .5f, .5f), new(.25f, 0, 0), new(.75f, .5f, .5f)];
        for (var i = 0; i < 4; i++)
        {
            list.Blend = Blend.Normal;
            list.Box(new(i * 10, 70, 10, 10), grey);
            list.Blend = blends[i];
            list.Box(new(i * 10, 70, 10, 10), new(.5f, 0, 0));
            expected.Add(($"blend {blends[i]}", i * 10 + 5, 75, mixed[i]));
        }
        list.Blend = Blend.Normal;

        list.Box(new(50, 70, 30, 10), grey);
        // The group is drawn for itself first: red multiplied on white gives red, and on the empty
        // part nothing. At half strength over grey that makes (.75, .25, .25), with the grey
        // beside it unchanged.
        var figure = list.BeginGroup(new(50, 70, 30, 10));
        figure.Box(new(50, 70, 10, 10), Color.White);
        figure.Blend = Blend.Multiply;
        figure.Box(new(50, 70, 30, 10), red);
        list.EndGroup(Color.White.WithAlpha(.5f));
        expected.AddRange([("shaded part of a group, half seen", 55, 75, new(.75f, .25f, .25f)), ("shade beside the group's parts", 65, 75, grey)]);

        var material = new Material(new("half", "uniform float part; uniform vec4 other; uniform sampler2D cover; vec4 paint() { return uv.x < part ? texture(cover, uv) : other; }"));
        material.Set("part", .5f);
        material.Set("other", blue);
        material.Set("cover", leftHalf.Texture);
        list.Material = material;
        list.Sprite(black, new(50, 10, 20, 10), Color.White);
        // The material stays set for whatever is drawn next until it is taken away.
        list.Material = null;
        expected.AddRange([("material's texture", 51, 15, Color.Black), ("material's colour", 65, 15, blue)]);

        var gone = Picture("gone", ["r"]);
        // Disposed before it is drawn: the sprite must be left out without an exception.
        gone.Texture.Dispose();
        list.Sprite(gone, new(80, 10, 10, 10), Color.White);
        expected.Add(("disposed texture", 85, 15, Color.Clear));

        device.Clear(Color.Clear, target);
        device.Draw(list, target);
        var seen = device.Read(target);
        foreach (var (what, x, y, color) in expected) Check(seen, what, x, y, color);

        list.Clear();
        using var blur = new BlurPass { Shade = Color.Black.WithAlpha(.5f) };
        list.Box(new(0, 0, 50, 100), Color.White);
        list.Box(new(50, 0, 50, 100), Color.Black);
        // Works on what was drawn before it, so the green box that follows stays sharp and
        // unshaded.
        list.Run(blur);
        list.Box(new(0, 0, 100, 10), green);
        device.Draw(list, target);
        seen = device.Read(target);
        Check(seen, "far from the edge", 5, 50, grey);
        Check(seen, "drawn after the blur", 50, 5, green);
        // At the edge the blur mixes white and black to about .5, and the shade halves that to
        // .25.
        Assert.InRange(seen[50, 50].R, .15f, .35f);
    }

    [Fact]
    public void Letters_that_come_later_are_seen()
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        using var target = window.Graphics.NewTarget("test", 33, 11);
        using var page = new Texture("page", 4, 2, null, TextureKind.Glyphs);
        var list = new DrawList();
        // The second round changes the page after it was already drawn once. Pixel 2 turns from
        // outline into letter, which shows only if the change reaches the device.
        for (var i = 0; i < 2; i++)
        {
            // One pixel of a letter, and one of its outline beside it.
            page.Update(new(1 + i, 1, 2, 1), [255, 255, 0, 255]);
            list.Clear();
            list.Quad(page, new(1 + i, 1, 1, 1), new(11, 0, 0, 11, 0, 0), red.Packed, GlyphMaterial.Letter);
            list.Quad(page, new(2 + i, 1, 1, 1), new(11, 0, 0, 11, 11, 0), red.Packed, GlyphMaterial.Letter);
            // Each pixel has two bytes, first the letter, then the outline. The same pixel is
            // empty drawn as Letter and filled drawn as Outlined.
            list.Quad(page, new(2 + i, 1, 1, 1), new(11, 0, 0, 11, 22, 0), blue.Packed, GlyphMaterial.Outlined);
            window.Graphics.Clear(Color.Clear, target);
            window.Graphics.Draw(list, target);
            var seen = window.Graphics.Read(target);
            Check(seen, "letter", 5, 5, red);
            Check(seen, "beside the letter", 16, 5, Color.Clear);
            Check(seen, "outline", 27, 5, blue);
        }
    }

    /// <summary>Such as the rays behind a present: its corners lie far outside the window, where triangles are cut.</summary>
    [Fact]
    public void A_picture_larger_than_the_window_keeps_its_shape_while_it_turns()
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        using var target = window.Graphics.NewTarget("test", 540, 960);
        const int size = 1300, shades = 64;
        Texture texture = new("shades", shades, 1, [.. Enumerable.Range(0, shades).SelectMany(i => new byte[] { (byte)(i * 4), 0, 0, 255 })]);
        Sprite growing = new("shades", texture, new(0, 0, shades, 1), Vector2.Zero, default);
        // The checked pixels lie at most about 515 from the centre and the picture reaches 650 to
        // each side, so it covers them at each angle.
        for (var angle = 0f; angle < 90; angle += 1.5f)
        {
            var turned = Matrix3x2.CreateRotation(angle * MathF.PI / 180) * Matrix3x2.CreateTranslation(270, 700);
            var list = new DrawList { Transform = turned };
            list.Sprite(growing, new(-size / 2, -size / 2, size, size), Color.White);
            window.Graphics.Draw(list, target);
            var seen = window.Graphics.Read(target);
            Matrix3x2.Invert(turned, out var back);
            // Turning a pixel back gives its place along the picture, and from that its shade: the
            // middle is .5 * 64 * 4 / 255, about .5.
            for (var y = 250; y < 960; y += 100)
                for (var x = 20; x < 540; x += 100)
                    Check(seen, $"{angle} degrees", x, y, new((Vector2.Transform(new(x, y), back).X / size + .5f) * shades * 4 / 255, 0, 0));
        }
    }

    /// <summary>Interface pictures are exactly twice as large as a small window shows them: their edges were dotted where roundings chose the copy.</summary>
    [Theory, InlineData(125), InlineData(126), InlineData(124), InlineData(200), InlineData(90), InlineData(62.5f)]
    public void The_processor_reads_the_copy_that_a_card_would_choose_for_each_pixel(float size)
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        Assert.SkipUnless(window.Graphics.IsProcessor, "Cards mix two copies.");
        using var target = window.Graphics.NewTarget("test", 540, 540);
        const int side = 1111, part = 250;
        // Noise lets neighbouring pixels differ strongly, so reading a wrong copy would show in
        // the bytes.
        var texture = new Texture("noise", side, side, [.. Enumerable.Range(0, side * side).SelectMany(i => Enumerable.Repeat((byte)(i * 7919 % 251), 3).Append((byte)255))]);
        var (chosen, known) = (Draw(false), Draw(true));
        Assert.InRange(chosen.Zip(known, (a, b) => Math.Abs(a - b)).Max(), 0, 1);

        byte[] Draw(bool isForProcessor)
        {
            var list = new DrawList { IsForProcessor = isForProcessor };
            // Four parts at uneven offsets, so that roundings fall differently for each.
            for (var i = 0; i < 4; i++) list.Sprite(new("part", texture, new(i * 211 + 1, i * 197 + 3, part, part), default), new(i * 111 + 3, i * 97 + 5, size, size), Color.White);
            window.Graphics.Draw(list, target);
            return window.Graphics.Read(target).Pixels;
        }
    }

    static void Check(Snapshot seen, string what, int x, int y, Color expected)
    {
        var color = seen[x, y];
        // The largest difference of the four channels counts; .02 is about 5 of 255 steps.
        var off = new[] { color.R - expected.R, color.G - expected.G, color.B - expected.B, color.A - expected.A }.Max(Math.Abs);
        Assert.True(off < .02f, $"{what}: {color} instead of {expected}");
    }
}
