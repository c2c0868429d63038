namespace Hidamari.ContentPack.Art.Felt;

/// <summary>How a cloth takes the light: opacities, except <paramref name="Fuzz"/>, which is in px at scale 1.</summary>
public readonly record struct Fibre(float Shade, float Light, float Rim, float Fuzz, float Grain)
{
    public static readonly Fibre
        Fur = new(.66f, .50f, .32f, 1.5f, .34f),
        Cloth = new(.58f, .36f, .15f, .7f, .26f),
        /// <summary>Wood, china, enamel: no fibres.</summary>
        Smooth = new(.5f, .5f, .05f, 0, 0);
}

/// <summary>Soft plum shadow that a piece throws on what is already sewn on below it.</summary>
public readonly record struct Drop(float X, float Y, float Blur, float Opacity)
{
    public static readonly Drop None = default, Limb = new(2, 5, 5, .38f), Head = new(4, 13, 9, .5f);
}
