using System.Numerics;

namespace Hidamari.Engine.Graphics;

partial class DrawList
{
    /// <summary>Finds the size of a picture that has about as many pixels as the window shows of it, as a graphics card does by itself.</summary>
    /// <param name="x">An edge of what is drawn, in pixels of the target.</param>
    /// <param name="y">Another edge.</param>
    /// <param name="sourceX">What the first edge shows, in pixels of the texture.</param>
    int LevelOf(Texture? texture, Vector2 x, Vector2 y, Vector2 sourceX, Vector2 sourceY)
    {
        if (!IsForProcessor || texture is not { Kind: TextureKind.Picture } || material != null) return 0;
        var area = x.X * y.Y - x.Y * y.X;
        if (area == 0) return 0;
        // Pixels of the texture from one pixel of the target to the next.
        var across = (sourceX * y.Y - sourceY * x.Y) / area;
        var up = (sourceY * x.X - sourceX * y.X) / area;
        var pace = Math.Max(across.LengthSquared(), up.LengthSquared());
        return pace <= EvenPace ? 0 : (int)(MathF.Log2(pace / EvenPace) / 2) + 1;
    }

    /// <summary>Up to twice as many pixels are read from the larger picture, which is crisper. A card takes the next copy at the same pace.</summary>
    static readonly float EvenPace = MathF.Pow(4, .5f + TextureStore.Crispness);

    int LevelOf(Texture? texture, ReadOnlySpan<Vertex> mesh)
    {
        if (!IsForProcessor || texture is not { Kind: TextureKind.Picture } || mesh.Length < 3) return 0;
        var size = new Vector2(texture.Width, texture.Height);
        return LevelOf(texture, Vector2.TransformNormal(mesh[1].Position - mesh[0].Position, Transform), Vector2.TransformNormal(mesh[2].Position - mesh[0].Position, Transform),
            (mesh[1].Uv - mesh[0].Uv) * size, (mesh[2].Uv - mesh[0].Uv) * size);
    }
}
