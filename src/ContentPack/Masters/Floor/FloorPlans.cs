namespace Hidamari.ContentPack.Masters.Floor;

/// <summary>The floors as their files say. The game reads the same files out of the pack.</summary>
public static class FloorPlans
{
    static readonly FloorPlan restaurant = FloorPlan.Read(Bytes("restaurant.json")), stall = FloorPlan.Read(Bytes("stall.json"));

    extension(FloorPlan)
    {
        public static FloorPlan Restaurant => restaurant;

        /// <summary>The street stall of the first steps.</summary>
        public static FloorPlan Stall => stall;
    }

    internal static byte[] Bytes(string name)
    {
        using var stream = typeof(FloorPlans).Assembly.GetManifestResourceStream(typeof(FloorPlans), name) ?? throw new FileNotFoundException(name);
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}

sealed class FloorFiles : IFiles
{
    public IEnumerable<PackFile> Files =>
    [
        new(FloorPlan.RestaurantPath + ".json", () => FloorPlans.Bytes("restaurant.json")) { IsPartOfScenes = true },
        new(FloorPlan.StallPath + ".json", () => FloorPlans.Bytes("stall.json")) { IsPartOfScenes = true },
    ];
}
