/*
 * Draws a staged movie by working out, for the asked moment, where each part stands and how it
 * looks. The contents are read in a task; Prepare reports its end or its failure, and Paint draws
 * nothing before it succeeded. Paint goes through the parts in order and keeps their places and
 * figures, which carried parts then use, so a carrier has to come earlier in Parts than what it
 * carries.
 */
using System.Numerics;
using Hidamari.Engine.Graphics;
using Hidamari.Engine.Skeletons;
using Hidamari.Engine.Sound;

namespace Hidamari.Engine.Movies.Stage;

/// <summary>Acts a <see cref="StageScript"/>.</summary>
sealed class StagedMovie : IMovieSource
{
    /// <summary>Seconds before the end: with it everybody leaves the stage, but the last picture stays until the screen goes.</summary>
    const double LastMoment = .001;

    readonly MovieFile file;
    readonly StageScript script;
    readonly Task<object[]> contents;
    readonly StageFigure?[] figures;
    readonly Matrix3x2[] places;
    readonly Vector2 middle;

    public StagedMovie(string name, MovieFile file, bool readsAhead)
    {
        (this.file, script) = (file, file.Text.Stage!);
        figures = new StageFigure[script.Parts.Length];
        places = new Matrix3x2[script.Parts.Length];
        middle = new(Info.Width / 2f, Info.Height / 2f);
        contents = new(() => StageContents.Read(name, file));
        if (readsAhead) contents.Start(TaskScheduler.Default);
        else contents.RunSynchronously(TaskScheduler.Default);
    }

    public MovieInfo Info => file.Text.Info;
    public CueSheet? Sound => file.Sound;
    public IReadOnlyList<float> SoundStarts => file.Text.SoundStarts;

    /// <exception cref="InvalidDataException">A figure or a picture is damaged.</exception>
    public bool Prepare(double seconds)
    {
        // GetResult throws the InvalidDataException itself rather than an AggregateException, so
        // the Projector can catch it.
        if (contents.IsFaulted) contents.GetAwaiter().GetResult();
        return contents.IsCompleted;
    }

    public void Paint(DrawList list, Rect box, Color color, double seconds)
    {
        if (!contents.IsCompletedSuccessfully) return;
        var outer = list.Transform;
        list.PushClip(box);
        var (time, scale) = ((float)Math.Min(seconds, Info.Seconds - LastMoment), new Vector2(box.Width / Info.Width, box.Height / Info.Height));
        for (var i = 0; i < script.Parts.Length; i++)
        {
            var part = script.Parts[i];
            if (time < part.From || time >= part.Until) continue;
            var own = time - part.From;
            // Keys go round, acts do not: with Round 4 and Ahead 1, a part that entered 5 seconds
            // ago reads its keys at 2, while its figure is at 5.
            var turn = part.Round > 0 ? (own + part.Ahead) % part.Round : own;
            var place = Place(part, turn, time);
            places[i] = place;
            var opacity = part.Opacity.At(turn, 1);
            if (opacity <= 0) continue;
            // From own units to the stage, to the size of the box, to its position, then through
            // the transform set outside. A movie 1920 wide in a box of 960 is scaled by .5.
            list.Transform = place * Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(box.Position) * outer;
            var look = color.WithAlpha(color.A * opacity);
            if (contents.Result[part.Content] is Texture picture) Show(list, picture, script.Contents[part.Content], look);
            else FigurePainting.Paint(list, FigureOf(i).At(own), script.Contents[part.Content].Scale, null, look, Color.Clear);
        }
        list.PopClip();
        list.Transform = outer;
    }

    StageFigure FigureOf(int part) => figures[part] ??= new((SkeletonData)contents.Result[script.Parts[part].Content], script.Parts[part].Acts);

    /// <summary>From the part's own units to the stage with y upwards.</summary>
    Matrix3x2 Place(StagePart part, float turn, float time)
    {
        var size = part.Size.At(turn, 1);
        // Y is turned upwards here. Without keys a carried part sits right at the carrier's point,
        // another one in the middle of the stage.
        var at = new Vector2(part.X.At(turn, part.Carrier == null ? middle.X : 0), -part.Y.At(turn, part.Carrier == null ? middle.Y : 0));
        var own = Matrix3x2.CreateScale(size * part.Width.At(turn, 1), size) * Matrix3x2.CreateRotation(-part.Turn.At(turn, 0) * MathF.PI / 180);
        if (part.Carrier is { } carrier)
        {
            var hand = FigureOf(carrier).PlaceOf(part.Point) * script.Contents[script.Parts[carrier].Content].Scale;
            return own * Matrix3x2.CreateTranslation(hand + at) * places[carrier];
        }
        var camera = new Vector2(script.CameraX.At(time, middle.X), script.CameraY.At(time, middle.Y)) - middle;
        var zoom = 1 + (script.Zoom.At(time, 1) - 1) * part.Depth;
        // Y counts downwards again, as the camera does. With middle 960, the camera 100 to the
        // right, Depth .5 and a Zoom key of 3, zoom is 2, and x 1000 is seen at (40 - 50) * 2 +
        // 960 = 940.
        var seen = (at with { Y = -at.Y } - middle - camera * part.Depth) * zoom + middle;
        return own * Matrix3x2.CreateScale(zoom) * Matrix3x2.CreateTranslation(seen.X, Info.Height - seen.Y);
    }

    static void Show(DrawList list, Texture picture, StageContent content, Color color)
    {
        float width = picture.Width * content.Scale, height = picture.Height * content.Scale;
        // The pivot lands on the origin: a picture 200 high reaches from 0 to 200 with PivotY 1,
        // and from -100 to 100 with .5.
        list.Quad(picture, new(0, 0, picture.Width, picture.Height), new(width, 0, 0, height, -width * content.PivotX, height * (content.PivotY - 1)), color.Packed);
    }

    public void Dispose()
    {
        // Reading may still go on and needs the file, so the file is closed only when the task has
        // ended, even if it failed; textures are there to release only after success.
        contents.ContinueWith(static (done, file) =>
        {
            if (done.IsCompletedSuccessfully) StageContents.Release(done.Result);
            ((MovieFile)file!).Dispose();
        }, file, TaskScheduler.Default);
    }
}
