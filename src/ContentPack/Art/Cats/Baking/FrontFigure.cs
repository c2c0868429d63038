/*
 * Bakes a single standing cat at yaw 0 with one posture and one facing, holding the outfit's item
 * if there is one. The motions are sampled at the first call of Bake and then shared by all later
 * ones.
 */
using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A cat that looks at the player, drawn large for dialogs.</summary>
public static class FrontFigure
{
    const float Scale = 2;

    static readonly string[] Postures = ["stand"], Facings = ["Front"];
    static readonly Lazy<Motion[]> motions = new(() => MotionBook.Sample("front-motions.json", Postures, Facings));

    public static (SkeletonData Data, byte[] Pixels) Bake(Looks looks)
    {
        var fur = looks.Fur;
        var front = StandingFigure.Draw(fur, looks.Outfit, 0, Scale * fur.Size, looks.Outfit.Held is { } held ? [held] : []);
        return FigureBaker.Bake(looks.Name, fur.Size, Facings, Postures, [[front]], motions.Value, new Dictionary<string, string>());
    }
}
