/*
 * Bakes one dressed cat with empty paws at yaw 34, the same angle that RoomFigure calls "SE", so
 * the motions are sampled for that facing. Only three motions are kept, and the skeleton is named
 * "runner" whoever is drawn.
 */
using Hidamari.ContentPack.Art.Cats.Motions;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Art.Cats.Baking;

/// <summary>A cat on its way to the right, drawn large.</summary>
public static class RunningFigure
{
    const float Scale = 2.2f, Yaw = 34;

    static readonly string[] Facings = ["SE"], Postures = ["stand"];

    public static (SkeletonData Data, byte[] Pixels) Bake(Looks looks)
    {
        var fur = looks.Fur;
        var drawn = StandingFigure.Draw(fur, looks.Outfit, Yaw, Scale * fur.Size, []);
        Motion[] motions = [.. MotionBook.Sample("motions.json", Postures, Facings).Where(motion =>
            motion.Name is "run_tanvel" or "run1" or "stand1")];
        return FigureBaker.Bake("runner", fur.Size, Facings, Postures, [[drawn]], motions, new Dictionary<string, string>());
    }
}
