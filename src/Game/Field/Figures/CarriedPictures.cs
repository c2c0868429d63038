using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;

namespace Hidamari.Game.Field.Figures;

/// <summary>What a figure can hold; none until it is loaded.</summary>
public sealed class CarriedPictures
{
    public Sprite? Soup { get; private set; }
    public Sprite? Noodle { get; private set; }
    public Sprite? Tanvel { get; private set; }

    /// <summary>A tray as it lies along the one or the other side of the floor.</summary>
    public Sprite? TrayX { get; private set; }
    public Sprite? TrayZ { get; private set; }

    public void Load(IAssetManager assets)
    {
        assets.Load<Sprite>(AssetPath.Field.GetSoupResourcePath(), sprite => Soup = sprite);
        assets.Load<Sprite>(AssetPath.Field.GetNoodleResourcePath(), sprite => Noodle = sprite);
        assets.Load<Sprite>(AssetPath.Field.GetTanvelResourcePath(), sprite => Tanvel = sprite);
        assets.Load<Sprite>(AssetPath.Field.GetTrayXResourcePath(), sprite => TrayX = sprite);
        assets.Load<Sprite>(AssetPath.Field.GetTrayZResourcePath(), sprite => TrayZ = sprite);
    }
}
