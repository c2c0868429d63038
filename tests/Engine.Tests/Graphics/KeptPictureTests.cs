/*
 * Guards KeptPicture, which reuses what it painted before, against showing anything out of date.
 * The theory changes fields at random, fills one DrawList from them through the Draw overloads,
 * lets the kept picture paint it, and then paints the same list at once into a second target to
 * compare the bytes. The changes reach KeptPicture only through the list and the textures, so it
 * has to notice them by itself. The other test watches how often the part below a blur is renewed
 * when a time step is given.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Graphics.Keeping;
using Hidamari.Engine.Windows;

namespace Hidamari.Engine.Tests.Graphics;

/// <summary>Lets a crowded picture change in every way that a game knows, and compares what was kept with the same picture painted at once.</summary>
[Collection("window")]
public sealed class KeptPictureTests
{
    static readonly Color ground = new(.9f, .8f, .6f);

    /// <summary>
    /// The fixed seed makes a failing frame come again. One more or one fewer call in between
    /// shifts everything that follows.
    /// </summary>
    readonly Random random = new(3);
    readonly BlurPass blur = new();
    readonly MarksPass marks = new();
    /// <summary>
    /// The second is of the changing kind because the theory writes new pixels into it between
    /// frames.
    /// </summary>
    readonly Texture still = new("still", 64, 64, Noise(64 * 64, 1)), changing = new("changing", 16, 16, Noise(16 * 16, 2), TextureKind.Changing);
    readonly Thing[] things;
    Rect clip = new(20, 20, 90, 70), mask = new(40, 30, 60, 60);
    Vector2 camera;
    /// <summary>
    /// A negative index means that the pass does not run, since it matches no thing. The theory
    /// draws blurAt from -20 to 29, so 20 of 50 draws switch the blur off.
    /// </summary>
    int blurAt = -1, marksAt = -1;
    (int Width, int Height) size = (150, 130);

    /// <summary>Tints what lies below by the mark of each thing, also of those that have long stood still.</summary>
    sealed class MarksPass : IDrawPass
    {
        readonly Material tint = new(new("tint", "vec4 paint() { return vec4(texture(picture, uv).rgb, .5); }"));
        RenderTarget? marks;

        /// <summary>
        /// Needs a real target, because the size of the marks is taken from it.
        /// </summary>
        public void Run(GraphicsDevice device, RenderTarget? target)
        {
            // Takes the field by reference, so the target can be made on the first run and
            // replaced when the size of the picture changes.
            device.Fit(ref marks, "marks", target!.Width, target.Height);
            device.DrawMarks(marks!);
            device.Paint(tint, marks!.Texture, target);
        }

        public void Dispose() => marks?.Dispose();
    }

    sealed class Thing
    {
        public Vector2 At, Size;
        public float Turn;
        public Color Color = Color.White;
        public Blend Blend;
        public bool IsShown = true;
    }

    /// <summary>
    /// xUnit makes a new instance for each case, so both cases of the theory start with the same
    /// things and the same sequence of changes.
    /// </summary>
    public KeptPictureTests() => things = [.. Enumerable.Range(0, 30).Select(_ => new Thing
    {
        At = Place(), Size = new(random.Next(5, 70), random.Next(5, 50)), Color = Paint(), Blend = (Blend)random.Next(4),
    })];

    /// <summary>
    /// Reaches beyond the picture on purpose, so some things are cut off by its edge or lie outside
    /// it.
    /// </summary>
    Vector2 Place() => new(random.Next(-20, 150), random.Next(-20, 130));
    /// <summary>
    /// Alpha stays between .2 and 1, so no thing vanishes by its colour alone.
    /// </summary>
    Color Paint() => new(random.NextSingle(), random.NextSingle(), random.NextSingle(), .2f + .8f * random.NextSingle());

    static byte[] Noise(int pixels, int seed)
    {
        var noise = new byte[pixels * 4];
        new Random(seed).NextBytes(noise);
        // Each fourth byte is alpha and becomes opaque. The others are squeezed into 60 to 187:
        // 255 becomes 127 + 60.
        for (var i = 0; i < noise.Length; i++) noise[i] = i % 4 == 3 ? (byte)255 : (byte)(noise[i] / 2 + 60);
        return noise;
    }

    [Theory, InlineData(false), InlineData(true)]
    public void What_was_kept_is_what_would_be_painted(bool isForProcessor)
    {
        using var window = Window.Open(new("test", 150, 130, IsHidden: true));
        using var kept = new KeptPicture();
        RenderTarget? atOnce = null;
        var (device, list) = (window.Graphics, new DrawList { IsForProcessor = isForProcessor });
        // Each entry alters one piece of state that the next Draw reads. The swap of things 3 and
        // 20 alters more than their order, because the index also decides picture, clip and mask.
        Action[] changes =
        [
            () => Any().At = Place(), () => Any().Color = Paint(), () => Any().IsShown ^= true, () => Any().Blend = (Blend)random.Next(4), () => Any().Size *= .9f,
            () => clip = clip with { X = random.Next(60) }, () => mask = mask with { Y = random.Next(60) }, () => camera = Place() / 10,
            () => changing.Update(new(random.Next(8), 2, 8, 8), Noise(64, random.Next())), () => blurAt = random.Next(-20, 30),
            () => (things[3], things[20]) = (things[20], things[3]), () => size = (random.Next(100, 150), random.Next(90, 130)),
        ];
        for (var frame = 0; frame < 400; frame++)
        {
            // From here to the end the marks are drawn too, after 300 frames without them.
            if (frame == 300) marksAt = 25;
            // Most frames of a game have a few things that move all the time, and seldom a surprise.
            foreach (var walker in things.AsSpan(10, 2)) walker.Turn += .1f;
            // That makes 45 changes in 400 frames, while things 10 to 12 turn in each of them.
            if (frame % 9 == 0) changes[random.Next(changes.Length)]();
            // The second picture begins before the first is finished, as in a game.
            for (var half = 0; half < 2; half++)
            {
                // Turns once per half, so the two lists of a frame differ and the second can't
                // just repeat the first.
                things[12].Turn += .1f;
                Draw(list);
                device.BeginFrame();
                // Falls on the first half in frames 0, 40, 80 and on the second in frames 1, 41,
                // 81. Trying the list beforehand must not alter what Paint then shows.
                if (frame % 40 == half) device.Try(list, 0, isWindow: true, TimeSpan.MaxValue);
                kept.Paint(device, list, ground, size.Width, size.Height);
            }
            device.FitKept(ref atOnce, size.Width, size.Height);
            // The list holds no background, so the ground that Paint is given has to be laid down
            // here by hand.
            device.Clear(ground, atOnce);
            device.Draw(list, atOnce);
            byte[] seen = device.Read(kept.Picture).Pixels, expected = device.Read(atOnce).Pixels;
            // The quick comparison spares the costly one in the usual case. A difference of one
            // step of 255 is allowed for rounding.
            var worst = seen.AsSpan().SequenceEqual(expected) ? 0 : seen.Zip(expected, (a, b) => Math.Abs(a - b)).Max();
            Assert.True(worst <= 1, $"{worst} steps apart in frame {frame}");
            // The same list once more, with nothing changed, must be recognised as still.
            if (marksAt < 0) Assert.False(kept.Paint(device, list, ground, size.Width, size.Height), "A still picture was painted again.");
        }
        // Disposed by hand, because a variable declared with using can't be passed by reference.
        atOnce!.Dispose();
        blur.Dispose();
        marks.Dispose();

        Thing Any() => things[random.Next(things.Length)];
    }

    [Fact]
    public void What_moves_below_a_blur_rests_between_two_frames_and_what_lies_above_does_not()
    {
        using var window = Window.Open(new("test", 64, 64, IsHidden: true));
        using var kept = new KeptPicture();
        var (device, list) = (window.Graphics, new DrawList());
        var seen = new List<(bool Below, bool Above)>();
        for (var frame = 0; frame < 9; frame++)
        {
            list.Clear();
            var group = list.BeginGroup(new(0, 0, 64, 32));
            // Both groups brighten by a ninth per frame, about 28 steps of 255, so a renewed part
            // can't be mistaken for an old one.
            group.Box(new(0, 0, 64, 32), new(frame / 9f, 0, 0));
            list.EndGroup(Color.White);
            list.Run(blur);
            group = list.BeginGroup(new(0, 40, 64, 20));
            group.Box(new(0, 40, 64, 20), new(0, frame / 9f, 0));
            list.EndGroup(Color.White);
            device.BeginFrame();
            // There is no picture before the first Paint, so frame 0 is compared with default
            // colours and counts as changed.
            var before = kept.Picture == null ? default : Colors();
            kept.Paint(device, list, ground, 64, 64, 1 / 60.0);
            seen.Add((Colors().Below != before.Below, Colors().Above != before.Above));
        }
        blur.Dispose();
        // Below the blur frames 0, 4 and 8 are new and the three between them rest. At 60 frames a
        // second that is 15 renewals.
        Assert.Equal([true, false, false, false, true, false, false, false, true], seen.Select(frame => frame.Below));
        Assert.All(seen, frame => Assert.True(frame.Above));

        (Color Below, Color Above) Colors()
        {
            var picture = device.Read(kept.Picture);
            return (picture[32, 10], picture[32, 50]);
        }
    }

    void Draw(DrawList list)
    {
        list.Clear();
        // The marks pass runs before thing 25 and needs the marks of things 0 to 24, so they are
        // kept from the start of the list.
        list.KeepsMarks = marksAt >= 0;
        // The clip holds things 8 to 22 and the mask, nested in it, things 15 to 18. A blur drawn
        // at i works on things 0 to i - 1 and may fall inside either.
        for (var i = 0; i < things.Length; i++)
        {
            if (i == marksAt) list.Run(marks);
            list.Mark = new(i / 30f, default);
            if (i == blurAt) list.Run(blur);
            if (i == 8) list.PushClip(clip);
            if (i == 15)
            {
                list.BeginMask();
                list.Sprite(new("mask", still, new(0, 0, 64, 64), Vector2.Zero), mask, Color.White.WithAlpha(.7f));
                list.UseMask();
            }
            Draw(list, things[i], i);
            if (i == 18) list.EndMask();
            if (i == 22) list.PopClip();
        }
    }

    void Draw(DrawList list, Thing thing, int number)
    {
        if (!thing.IsShown) return;
        // First turns the thing about its own corner, then moves it. In the other order it would
        // swing around the corner of the picture.
        var place = Matrix3x2.CreateRotation(thing.Turn) * Matrix3x2.CreateTranslation(thing.At + camera);
        list.Transform = place;
        var picture = number % 5 == 0 ? changing : still;
        var sprite = new Sprite("thing", picture, new(0, 0, picture.Width, picture.Height), Vector2.Zero);
        // Things 2, 6, 10 and so on are groups of two overlapping sprites, faded as a whole. They
        // don't use thing.Blend, so changing it shows nothing there.
        if (number % 4 == 2)
        {
            var group = list.BeginGroup(new(0, 0, thing.Size.X, thing.Size.Y));
            group.Sprite(sprite, new(0, 0, thing.Size.X, thing.Size.Y), thing.Color);
            group.Sprite(sprite, new(3, 3, thing.Size.X / 2, thing.Size.Y / 2), Color.White);
            list.EndGroup(Color.White.WithAlpha(.8f));
        }
        else
        {
            list.Blend = thing.Blend;
            list.Sprite(sprite, new(0, 0, thing.Size.X, thing.Size.Y), thing.Color);
            list.Blend = Blend.Normal;
        }
        // The clip, mask and passes that follow are given in picture coordinates and must not
        // inherit this thing's place.
        list.Transform = Matrix3x2.Identity;
    }
}
