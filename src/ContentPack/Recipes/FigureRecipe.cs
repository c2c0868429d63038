using System.Text.Json;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Recipes;

/// <summary>A figure that is described but not baked yet. Nothing but the looks, the code and its data files decides how it comes out.</summary>
public sealed class FigureRecipe
{
    /// <summary>Takes stored figures from the last run. The pack builder sets it for all that it starts; drawings have no other way to it.</summary>
    internal static readonly AsyncLocal<Func<FigureRecipe, byte[]>?> Keeper = new();

    static readonly JsonSerializerOptions json = new() { IncludeFields = true };

    FigureRecipe(string description, Type code, Func<(SkeletonData Data, byte[] Pixels)> bake) => (Description, Code, Bake) = (description, code, bake);

    public string Description { get; }

    /// <summary>The class that bakes.</summary>
    public Type Code { get; }

    public Func<(SkeletonData Data, byte[] Pixels)> Bake { get; }

    /// <summary>The finished figure as containers hold it, for pictures that show it: baking takes longer than all of them.</summary>
    public byte[] Store() => Keeper.Value is { } keeper ? keeper(this) : BakeAndStore();

    internal byte[] BakeAndStore()
    {
        var (data, pixels) = Bake();
        return SkeletonFormat.Write(data, pixels);
    }

    /// <param name="looks">Plain data.</param>
    /// <param name="bake">A static method, so that it knows nothing else.</param>
    public static FigureRecipe Of<T>(T looks, Func<T, (SkeletonData Data, byte[] Pixels)> bake) => bake.Method.IsStatic
        ? new(JsonSerializer.Serialize(looks, json), bake.Method.DeclaringType!, () => bake(looks))
        : throw new ArgumentException($"{bake.Method} may depend on more than the looks.", nameof(bake));
}
