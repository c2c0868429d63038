/*
 * Lists the pictures of puzzles, reports, tutorials and the archive, each as a path with a lambda
 * that paints it. Still wraps a flat drawing, View cuts a piece out of a HouseView, and Photo
 * turns a memory into a small print. Each entry of Memories.All yields three pictures from one
 * drawing: full size, thumbnail and item photograph. Comics yield thumbnails only.
 */
namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Photographs and memories: jigsaws, the archive, reports, first steps.</summary>
public sealed class StoryPictures : IPictures
{
    /// <summary>
    /// The scales tie thumbnails to the space their drawings are made in. Memories are drawn in 960
    /// x 960, and .3125 brings that to 300. Comics at 1.5 fill 702 x 504, so they are drawn in 468
    /// x 336. The list is built anew at each read.
    /// </summary>
    public IEnumerable<Picture> Pictures =>
    [
        Still("Images/MiniGame/Puzzle/puzzle_1", 900, 1200, GroupPhoto),
        View("Images/MiniGame/Puzzle/puzzle_2", 960, 1200, Moments.Noon, new(-11, 20), 1),
        View("Images/MiniGame/Puzzle/puzzle_3", 1000, 1200, Moments.Night, new(-11, 18.6f), 1),
        Still("Images/LeavingReport/leaving_report_1", 760, 540, Naptime.Draw),
        View("Images/LeavingReport/leaving_report_2", 760, 540, Moments.Night, new(-9.6f, 19.2f), .8f),
        View("Images/Tutorial/restaurant", 840, 640, Moments.Noon, new(-9, 24.3f), .66f),
        View("Images/Tutorial/decorate_1", 840, 560, Moments.Noon with { Guests = [], Bowls = [] }, new(-9, 18), .6f),
        View("Images/Tutorial/decorate_2", 840, 560, Moments.Decorated, new(-9, 18), .6f),
        .. Memories.All.SelectMany(memory => new[]
        {
            Still($"Images/Archives/Illustrations/archive_illust_{memory.Key}", 960, 960, memory.Value),
            Still($"Images/Archives/Illustrations/Thumbnails/thumb_archive_illust_{memory.Key}", 300, 300, s => s.At(0, 0, .3125f, () => memory.Value(s))),
            new Picture($"Images/Items/{memory.Key}", () => Photo(memory.Value)) { PixelsPerUnit = 1.5f }
        }),
        .. Comics.All.Select(comic => Still($"Images/Archives/Comics/Thumbnails/thumb_archive_anime_{comic.Key}", 702, 504, s => s.At(0, 0, 1.5f, () => comic.Value(s))))
    ];

    /// <summary>
    /// Draws from 0, 0 at the upper left and grades the result; View does no grading of its own.
    /// </summary>
    static Picture Still(string path, float width, float height, Action<Sketch> draw) => new(path, () => Sketch.Scene(0, 0, width, height, 1, draw).Graded());

    /// <summary>A part of the house round a point of the world.</summary>
    static Picture View(string path, float width, float height, HouseView view, Vector2 middle, float scale) =>
        new(path, () => view.Picture(width, height, HouseView.World(middle.X, middle.Y), scale));

    /// <summary>A memory as a small photograph with a white border, for lists of items.</summary>
    static Painting Photo(Action<Sketch> draw) => Sketch.Picture(-110, -110, 220, 220, 1.5f, s => s.At(0, 0, 1, () =>
    {
        // The border is 10 wide at the left, right and top but 26 at the bottom, and the paw at y
        // = 71 sits in the middle of that strip.
        var frame = Box(-76, -84, 152, 168, 12);
        s.Shadow(frame, 4, 9, 6, .32f);
        s.Fill(frame, "#fffdf8");
        // The memory is first painted on its own at half scale, then shrunk to 132 units. The
        // mipmaps keep fine lines from breaking up in that reduction.
        var picture = Sketch.Scene(0, 0, 960, 960, .5f, draw);
        s.Clip(Box(-66, -74, 132, 132, 7), () => s.Show(picture, SKRect.Create(-66, -74, 132, 132),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)));
        Signs.Paw(s, 0, 71, .9f, "#f0a58f");
    }, -6));

    /// <summary>The crew behind a table with steaming bowls.</summary>
    static void GroupPhoto(Sketch s)
    {
        // Must match the size given for puzzle_1 in the list.
        const float w = 900, h = 1200;
        // Order makes the depth: the cat at the back, the two beside it, the two in front, then
        // the table. Its top begins at 1200 - 104 = 1096 and so hides the feet at 1130.
        Outdoors.Meadow(s, w, h);
        Outdoors.Curtain(s, w);
        Outdoors.Stand(s, Actors.Latte, 450, 810, 1.24f);
        Outdoors.Stand(s, Actors.Sora, 176, 870, 1.26f, "lip", .3f);
        Outdoors.Stand(s, Actors.Kuro, 730, 870, 1.26f, "idle", 1.6f);
        Outdoors.Stand(s, Actors.Momo, 292, 1130, 1.42f, "action", .7f);
        Outdoors.Stand(s, Actors.Yuzu, 628, 1130, 1.44f, "lip", .5f);
        Outdoors.Table(s, w, h, 2, 1, 3);
    }
}
