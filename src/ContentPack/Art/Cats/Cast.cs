using Hidamari.ContentPack.Art.Cats.Motions;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Who looks how: the data file with all furs, outfits and figures.</summary>
public sealed record Cast(Dictionary<string, Fur> Furs, Dictionary<string, Outfit> Outfits, Role[] Figures)
{
    public static Cast All { get; } = MotionBook.Read<Cast>("cast.json");

    /// <summary>The cats that work here, each with the item that stands for it.</summary>
    public IEnumerable<(int ItemId, Role Everyday)> Crew => Figures.Where(f => f.IsEveryday).Select(f => (f.Id + 3000000, f));

    public Fur FurOf(Role role) => Furs[role.Fur];
    public Outfit OutfitOf(Role role) => Outfits[role.Outfit];
}

/// <summary>One figure of the pack: an animal in one outfit.</summary>
public sealed record Role(int Id, string Fur, string Outfit)
{
    /// <summary>Cats of the crew handle knives and ladles; guests only eat.</summary>
    public bool IsCrew => Id < 900000000;

    /// <summary>What a cat of the crew wears when it has nothing else on.</summary>
    public bool IsEveryday => IsCrew && Id % 10000 == 1;
}
