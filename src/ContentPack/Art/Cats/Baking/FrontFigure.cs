using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A cat that looks at the player, drawn large for dialogs.</summary>
public static class FrontFigure
{
    const float Scale = 2;

    static readonly string[] Postures = ["stand"], Facings = ["Front"];
    static readonly Lazy<Motion[]> motions = new(() => MotionBook.Sample("front-motions.json", Postures, Facings));

    public static (SkeletonData Data, byte[] Pixels) Bake(int id, Role role)
    {
        var fur = Cast.All.FurOf(role);
        var front = StandingFigure.Draw(fur, Cast.All.OutfitOf(role), 0, Scale * fur.Size, []);
        return FigureBaker.Bake(id.ToString(), fur.Size, Facings, Postures, [[front]], motions.Value, new Dictionary<string, string>());
    }
}
