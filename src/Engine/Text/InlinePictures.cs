using Hidamari.Engine.Graphics;

namespace Hidamari.Engine.Text;

/// <summary>Small pictures that stand between letters, found by their place in the list or by the character that they draw.</summary>
public sealed class InlinePictures
{
    /// <summary>Filled once at the start, before the first text that shows one.</summary>
    public static readonly InlinePictures Common = new();

    /// <summary>Height of a picture in units of the font size.</summary>
    internal const float Height = 1.2f;

    readonly List<Sprite> sprites = [];
    readonly Dictionary<int, int> byCodePoint = [];

    public InlinePictures(params ReadOnlySpan<Sprite> sprites) => this.sprites.AddRange(sprites);

    public Sprite? this[int index] => index < sprites.Count ? sprites[index] : null;

    public bool Has(int codePoint) => byCodePoint.ContainsKey(codePoint);

    /// <summary>Gives a picture to a character that no font has.</summary>
    public void Add(int codePoint, Sprite sprite)
    {
        byCodePoint[codePoint] = sprites.Count;
        sprites.Add(sprite);
    }

    internal int IndexOf(int codePoint) => byCodePoint.GetValueOrDefault(codePoint, -1);

    internal float WidthOf(int index) => this[index] is { } sprite ? Height * sprite.Source.Width / sprite.Source.Height : 0;
}
