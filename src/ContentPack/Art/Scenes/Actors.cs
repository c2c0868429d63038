using System.Collections.Concurrent;
using System.IO.Hashing;
using Hidamari.ContentPack.Art.Cats;
using Hidamari.ContentPack.Art.Cats.Baking;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Scenes;

/// <summary>Cats and guests in still pictures: the same figures as in the game, stopped in the middle of a movement.</summary>
static class Actors
{
    public const int Momo = 103010001, Yuzu = 103020001, Kuro = 103030001, Sora = 103040001, Latte = 103050001, Hai = 103060001;

    // Opening a figure takes longer than drawing it.
    static readonly ConcurrentDictionary<(object Who, string View), Lazy<(SkeletonData Data, UInt128 Description)>> opened = new();

    /// <summary>Looks at the viewer; 340 high at size 1. The place is the floor between the feet.</summary>
    public static void Front(Sketch s, int id, float x, float y, float size, string motion = "idle", float seconds = .3f, int from = 0) =>
        Draw(s, id, "standing", null, x, y, size, motion, seconds, from);

    /// <summary>As it walks about the restaurant, looking "SW", "NW", "NE" or "SE"; "SW bare" is the same without its work clothes.</summary>
    /// <param name="from">With to the layers to draw: 0 legs and tail, 1 the body, 2 head and nearer arm. Furniture may come between them.</param>
    public static void Room(Sketch s, int id, string facing, float x, float y, float size, string motion, float seconds, int from = 0, int to = 2) =>
        Draw(s, id, "room", facing, x, y, size, motion, seconds, from, to);

    /// <summary>Without clothes, as it is brushed.</summary>
    /// <param name="pose">One of <see cref="BrushedFigure.Poses"/>.</param>
    public static void Resting(Sketch s, int id, string pose, float x, float y, float size, string motion = "Idle", float seconds = .3f) =>
        Resting(s, FurOf(id), pose, x, y, size, motion, seconds);

    /// <summary>The same of an animal that needs no name.</summary>
    public static void Resting(Sketch s, Fur fur, string pose, float x, float y, float size, string motion = "Idle", float seconds = .3f) =>
        Draw(s, fur, pose, null, x, y, size, motion, seconds, 0, int.MaxValue);

    static void Draw(Sketch s, object who, string view, string? facing, float x, float y, float size, string motion, float seconds, int from = 0, int to = 2)
    {
        var (data, description) = opened.GetOrAdd((who, view), key => new(() => Open(key.Who, key.View))).Value;
        using var atlas = s.Image(description, () => Portrait.Atlas(data, data.Texture.CopyPixels()!));
        var portrait = new Portrait(data, atlas);
        if (facing != null) portrait.Player.Facing = Array.IndexOf(data.FacingNames, facing);
        portrait.Player.Set(0, motion, true);
        portrait.Player.Update(seconds);
        s.At(x, y, size, () => portrait.Draw(s.Canvas, from, to));
    }

    static Role RoleOf(int id) => Cast.All.Figures.First(role => role.Id == id);
    static Fur FurOf(int id) => Cast.All.FurOf(RoleOf(id));

    static (SkeletonData Data, UInt128 Description) Open(object who, string view)
    {
        var figure = view switch
        {
            "standing" => FigureRecipe.Of(Cast.All.LooksOf(RoleOf((int)who)), FrontFigure.Bake),
            "room" => FigureRecipe.Of(Cast.All.LooksOf(RoleOf((int)who)), RoomFigure.Bake),
            _ => FigureRecipe.Of((view, (Fur)who, view), BrushedFigure.Bake),
        };
        var stored = figure.Store();
        return (SkeletonFormat.Read(stored), XxHash128.HashToUInt128(stored));
    }
}
