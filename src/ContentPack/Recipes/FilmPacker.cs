using Hidamari.Engine.Movies;
using Hidamari.Engine.Skeletons;

namespace Hidamari.ContentPack.Recipes;

/// <summary>Packs what films show, which takes most of their time. The pack builder's own one keeps the results for the next time.</summary>
public class FilmPacker
{
    public virtual byte[] Pack(Painting picture)
    {
        using var painted = picture.Paint();
        return MovieWriter.Pack(painted);
    }

    public virtual byte[] Pack(FigureRecipe figure)
    {
        var (data, pixels) = figure.Bake();
        return Pack(data, pixels);
    }

    protected static byte[] Pack(SkeletonData figure, byte[] pixels) => MovieWriter.Pack(figure, pixels);
}
