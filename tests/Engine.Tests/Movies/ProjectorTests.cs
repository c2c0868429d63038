/*
 * Plays small movies, written on the spot, and checks the projector's status, picture and sound at
 * chosen moments. The constructor writes a film into a temporary folder, hands that folder to the
 * sound system and chains sound system, cinema and projector. A test sets a file, prepares or
 * starts it, and lets Run push sound and cinema forward in equal steps. Seen then paints into the
 * shared draw list and reads the picture's number back from its shade, while told gathers the
 * status changes in their order.
 */
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Movies;
using Hidamari.Engine.Movies.Stage;
using Hidamari.Engine.Sound;
using Hidamari.Engine.Tests.Sound;
using SkiaSharp;

namespace Hidamari.Engine.Tests.Movies;

public sealed class ProjectorTests : IDisposable
{
    const double Frame = 1 / 60.0;

    /// <summary>Each picture has a shade of its own: a sixteenth of white for every one.</summary>
    const int Frames = 12, Rate = 24, Shade = 16;

    readonly string folder = Directory.CreateTempSubdirectory("movies").FullName;
    readonly SoundSystem sounds;
    readonly Cinema cinema;
    readonly Projector projector;
    readonly List<MovieStatus> told = [];
    readonly DrawList list = new();

    public ProjectorTests()
    {
        File.WriteAllBytes(Path.Combine(folder, "film"), Film());
        sounds = new SoundSystem(folder);
        cinema = new Cinema(sounds);
        projector = new Projector(cinema);
        projector.StatusChanged += told.Add;
    }

    static byte[] Film(bool withSound = true)
    {
        var writer = new MovieWriter(32, 16, Rate);
        using var picture = new SKBitmap(new SKImageInfo(32, 16, SKColorType.Rgba8888, SKAlphaType.Premul));
        for (var i = 0; i < Frames; i++)
        {
            // The cast would wrap at picture 16, since 16 * 16 is 256 and becomes 0, so Frames
            // must not go beyond 16.
            var shade = (byte)(i * Shade);
            picture.Erase(new SKColor(shade, shade, shade));
            writer.AddFrame(picture, quality: 100);
        }
        if (withSound) writer.AddSound(Tone.Short);
        return writer.Write();
    }

    void Run(double seconds)
    {
        // Takes whole steps, rounded up: .26 seconds make 16 steps of a sixtieth. The tiny limit
        // keeps rounding errors from adding one more, so Run(.1) makes six steps and Run(Frame)
        // just one.
        for (var left = seconds; left > 1e-6; left -= Frame)
        {
            sounds.Update(Frame);
            cinema.Update(Frame);
        }
    }

    /// <summary>The number of the picture that is drawn.</summary>
    int Seen()
    {
        list.Clear();
        projector.Paint(list, new(0, 0, 100, 100), Color.White);
        // No step means that nothing was painted, which gives -1. Rounding forgives a shade that
        // compression moved by less than 8: 99 / 16 is 6.19 and still gives 6.
        return list.Steps.Length == 0 ? -1 : (int)Math.Round(list.TexturesOf(list.Steps[0])[0]!.Pixels![0] / (double)Shade);
    }

    [Fact]
    public void A_movie_goes_from_ready_to_its_end_with_the_right_picture_at_each_moment()
    {
        projector.SetFile("film");
        projector.Prepare();
        // Preparing alone shows nothing; the work is seen only after the cinema has been updated.
        Assert.Equal(-1, Seen());
        Run(.1);
        Assert.Equal([MovieStatus.DecodingHeader, MovieStatus.Preparing, MovieStatus.Ready], told);
        // Twelve pictures at 24 a second last half a second.
        Assert.Equal(.5, projector.Info!.Value.Seconds);
        Assert.Equal(0, Seen());

        projector.Start();
        Run(.26);
        // Picture 6 is due from .25 seconds on, which the 16 steps just reach.
        Assert.Equal((MovieStatus.Playing, 6, 6), (projector.Status, projector.Frame, Seen()));
        projector.IsPaused = true;
        // The pause outlasts the whole movie, so a clock that ran on would show up as a wrong
        // picture.
        Run(1);
        projector.IsPaused = false;
        Assert.Equal(6, Seen());
        // About a quarter of a second is left, so .3 seconds go past the end, where the last
        // picture must stay.
        Run(.3);
        Assert.Equal(MovieStatus.PlayEnd, projector.Status);
        Assert.Equal(Frames - 1, Seen());

        // Starting after the end begins again at the front, not at the last picture.
        projector.Start();
        Run(.08);
        Assert.Equal((MovieStatus.Playing, 1), (projector.Status, Seen()));
    }

    [Fact]
    public void Seeking_keeps_the_picture_until_the_new_one_plays()
    {
        projector.SetFile("film");
        projector.Start();
        Run(.2);
        var before = Seen();
        projector.Stop();
        Run(Frame);
        Assert.Equal((MovieStatus.Stop, before), (projector.Status, Seen()));
        // Seeking while stopped only sets the place; the picture is looked at after the start and
        // one more step.
        projector.Seek(9);
        projector.Start();
        Run(Frame);
        Assert.Equal((MovieStatus.Playing, 9), (projector.Status, Seen()));
    }

    [Fact]
    public void A_loop_never_ends_and_its_sound_follows_the_volume()
    {
        projector.SetFile("film");
        projector.Loops = true;
        projector.Volume = .5f;
        projector.Start();
        // Ten passes of half a second leave .15 seconds, and .15 * 24 is 3.6, so picture 3 is due.
        Run(5.15);
        Assert.Equal((MovieStatus.Playing, 3), (projector.Status, projector.Frame));
        Assert.Equal(.1768, Heard.From(sounds, .2).Level(.05), .01);
        projector.Stop();
        Run(Frame);
        // The first tenth of a second after the stop is taken and thrown away; only the one after
        // it has to be silent.
        Heard.From(sounds, .1);
        Assert.Equal(0, Heard.From(sounds, .1).Level());
    }

    /// <summary>A white square goes to the right for two seconds; from then on a sound is heard.</summary>
    static byte[] Play(int frames = 240, float until = 3)
    {
        var writer = new MovieWriter(100, 100, 60);
        using var picture = new SKBitmap(new SKImageInfo(10, 10, SKColorType.Rgba8888, SKAlphaType.Premul));
        picture.Erase(SKColors.White);
        writer.AddContent(MovieWriter.Pack(picture));
        writer.AddSound(Tone.Short, start: 2);
        // The square is at x = 20 at first and at 80 after two seconds, vanishes at once at 2.5
        // seconds, and its part ends at `until`. The movie's length comes from `frames` alone, 240
        // at 60 a second being four seconds.
        return writer.Write(new StageScript
        {
            Contents = [new(IsFigure: false)],
            Parts = [new(0, 0, until) { X = [new(0, 20), new(2, 80, Pace.Even)], Y = [new(0, 90)], Opacity = [new(0, 1), new(2.5f, 0, Pace.Jump)] }],
        }, frames);
    }

    [Theory]
    [InlineData(1, 50.0), InlineData(2.2, 80.0), InlineData(2.7, null), InlineData(3.5, null)]
    public void A_staged_movie_shows_any_moment_and_its_sounds_begin_at_theirs(double moment, double? x)
    {
        File.WriteAllBytes(Path.Combine(folder, "play"), Play());
        projector.SetFile("play");
        projector.Prepare();
        Run(.1);
        projector.Seek((int)(moment * 60));
        projector.Start();
        Run(Frame);
        list.Clear();
        projector.Paint(list, new(0, 0, 200, 200), Color.White);
        // One square has four corners. At 2.7 seconds its opacity is 0 and at 3.5 its part is
        // over, and in both cases nothing at all may be drawn.
        Assert.Equal(x == null ? 0 : 4, list.VertexCount);
        if (x != null)
        {
            // A movie of 100 units is painted 200 wide, so places double: after one second x is 20
            // + 60 / 2 = 50, drawn at 100. The tolerance covers the steps made since the seek.
            Assert.Equal(x.Value * 2, (list.Corners[0].Position.X + list.Corners[1].Position.X) / 2, 2.5);
            // Heights count upwards in the script and downwards on the screen: (100 - 90) * 2 is
            // 20.
            Assert.Equal(20, (list.Corners[0].Position.Y + list.Corners[3].Position.Y) / 2, .1);
        }
        // From moment 1 this stops shortly before the sound's start at two seconds, so it must be
        // silent. The later moments take no step here and must already be heard, though the movie
        // was entered behind that start.
        Run(Math.Max(0, 1.9 - moment));
        Assert.Equal(moment < 2, Heard.From(sounds, .05).Level() == 0);
    }

    [Fact]
    public void A_staged_movie_keeps_its_last_picture_when_it_is_over()
    {
        // Who is seen until the very end.
        File.WriteAllBytes(Path.Combine(folder, "play"), Play(frames: 120, until: 2));
        projector.SetFile("play");
        projector.Start();
        Run(2.2);
        list.Clear();
        projector.Paint(list, new(0, 0, 200, 200), Color.White);
        Assert.Equal((MovieStatus.PlayEnd, 4), (projector.Status, list.VertexCount));
    }

    [Fact]
    public void What_is_no_movie_ends_in_an_error_and_the_next_one_plays()
    {
        var whole = Film();
        // Empty, too short, cut off at three places, and of full length with one byte set to zero.
        byte[][] bad = [[], [1, 2, 3], whole[..11], whole[..40], whole[..^1], [.. whole[..20], 0, .. whole[21..]]];
        foreach (var bytes in bad)
        {
            // The same name is used again and again, so setting it must read the file anew.
            File.WriteAllBytes(Path.Combine(folder, "bad"), bytes);
            told.Clear();
            projector.SetFile("bad");
            projector.Start();
            Run(.1);
            Assert.Equal([MovieStatus.DecodingHeader, MovieStatus.Error], told);
        }
        projector.SetFile("missing");
        projector.Prepare();
        Run(.1);
        Assert.Equal(MovieStatus.Error, projector.Status);

        projector.SetFile("film");
        projector.Start();
        Run(.1);
        Assert.Equal(MovieStatus.Playing, projector.Status);
    }

    [Fact]
    public void On_a_device_pictures_are_decoded_ahead_and_the_end_is_told()
    {
        sounds.OpenDevice();
        projector.SetFile("film");
        projector.Start();
        var seen = new SortedSet<int>();
        // Time comes from the device here, so the loop polls until the end is told or 20 seconds
        // are over.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            sounds.Update(0);
            cinema.Update(.002);
            seen.Add(Seen());
            return projector.Status == MovieStatus.PlayEnd;
        }, 20_000));
        // Pictures may be skipped, so three different answers are enough; the most there can be
        // are the twelve pictures and the -1 from before the first.
        Assert.InRange(seen.Count, 3, Frames + 1);
    }

    public void Dispose()
    {
        // The folder goes last, because a file still open in it could keep it from being deleted.
        projector.Dispose();
        sounds.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
