/*
 * Draws a picture recipe into premultiplied RGBA bytes and keeps the result in a file named by the
 * caller's key. Get looks for that file first and calls Draw only when there is none, so the key
 * has to change whenever the drawing would.
 */
using Hidamari.ContentPack.Recipes;
using Hidamari.Engine.Containers;
using Hidamari.Engine.Graphics;
using SkiaSharp;

namespace Hidamari.ContentPack.Building;

/// <summary>Keeps what was drawn, so that an atlas with one new picture draws only that one.</summary>
sealed class DrawnPictures(string folder)
{
    public Texture Get(Picture recipe, string key)
    {
        var path = Path.Combine(folder, key);
        if (File.Exists(path))
        {
            // Counts as a use of the picture: PackFolder.Prune goes by write time when it drops
            // files from its Drawn folder.
            File.SetLastWriteTimeUtc(path, DateTime.UtcNow);
            using var stored = new BinaryReader(File.OpenRead(path));
            return PixelBlock.Read(stored, recipe.Path);
        }
        var drawn = Draw(recipe);
        var bytes = new MemoryStream();
        using (var to = new BinaryWriter(bytes, System.Text.Encoding.UTF8, leaveOpen: true)) PixelBlock.Write(to, drawn.Width, drawn.Height, drawn.Pixels);
        PackFolder.WriteWhole(path, bytes.ToArray());
        return drawn;
    }

    public static Texture Draw(Picture recipe)
    {
        using var bitmap = recipe.Draw();
        var info = new SKImageInfo(bitmap.Width, bitmap.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        var pixels = new byte[info.BytesSize];
        using var pixmap = bitmap.PeekPixels();
        unsafe
        {
            fixed (byte* to = pixels)
                if (!pixmap.ReadPixels(info, (nint)to, info.RowBytes)) throw new InvalidDataException("Its pixels cannot be read.");
        }
        // Has to follow the conversion, since Grain takes four bytes a pixel with alpha last.
        Grain.Remove(pixels);
        return new Texture(recipe.Path, info.Width, info.Height, pixels);
    }
}
