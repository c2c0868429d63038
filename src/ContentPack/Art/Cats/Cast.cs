using Hidamari.ContentPack.Art.Cats.Motions;

namespace Hidamari.ContentPack.Art.Cats;

/// <summary>Who looks how: the data file with all furs, outfits and figures.</summary>
public sealed record Cast(Dictionary<string, Fur> Furs, Dictionary<string, Outfit> Outfits, Role[] Figures)
{
    public static Cast All { get; } = Read();

    /// <summary>By itself: who bakes a single figure does not depend on all others.</summary>
    static Cast Read()
    {
        using var stream = typeof(Cast).Assembly.GetManifestResourceStream("cast.json")!;
        return MotionBook.Read<Cast>(stream);
    }

    /// <summary>The cats that work here, each with the item that stands for it.</summary>
    public IEnumerable<(int ItemId, Role Everyday)> Crew => Figures.Where(f => f.IsEveryday).Select(f => (f.Id + 3000000, f));

    public Fur FurOf(Role role) => Furs[role.Fur];
    public Outfit OutfitOf(Role role) => Outfits[role.Outfit];

    /// <param name="name">Of the finished figure, if it is not the role's number.</param>
    public Looks LooksOf(Role role, int? name = null) => new($"{name ?? role.Id}", role, FurOf(role), OutfitOf(role));
}

/// <summary>One figure of the pack: an animal in one outfit.</summary>
public sealed record Role(int Id, string Fur, string Outfit)
{
    /// <summary>Cats of the crew handle knives and ladles; guests only eat.</summary>
    public bool IsCrew => Id < 900000000;

    /// <summary>What a cat of the crew wears when it has nothing else on.</summary>
    public bool IsEveryday => IsCrew && Id % 10000 == 1;
}

/// <summary>All that is needed to bake a figure.</summary>
public sealed record Looks(string Name, Role Role, Fur Fur, Outfit Outfit);
