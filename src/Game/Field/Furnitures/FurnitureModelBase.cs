using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>One piece of furniture on the field: where it stands and which pictures it shows.</summary>
public sealed partial class FurnitureModelBase(Furniture furniture, IAssetManager assetManager)
{
    readonly Subject<FurnitureModelBase> onReload = new();
    readonly FurniturePicture[] pictures = [.. PicturesOf(furniture.FurnitureType).Select(side => new FurniturePicture(side, assetManager))];
    Furniture furniture = furniture;

    public int PlaceId => furniture.PlaceId;
    public int ResourceId => furniture.ResourceId;
    public FurnitureType FurnitureType => furniture.FurnitureType;
    public bool IsTutorialChangeVisible => furniture.IsTutorialChangeVisible;
    public IReadOnlyList<int> IncludeFurniturePlaceIds => furniture.IncludeFurniturePlaceIds;

    public Cell Cell => furniture.Position;
    public ContentSize ContentSize => furniture.Size;
    public ContentRect ContentRect => ContentRect.Set(Cell.X, Cell.X + ContentSize.Width - 1, Cell.Y, Cell.Y + ContentSize.Depth - 1);

    /// <summary>Set once, by the field.</summary>
    public FurnitureViewBase? FurnitureViewBase { get; set; }

    /// <summary>From behind to the front; a guest fits between two. Each changes when it is loaded.</summary>
    public IReadOnlyList<FurniturePicture> Pictures => pictures;

    /// <summary>What lies on the piece at night, such as stars in a window; none for most.</summary>
    public FurniturePicture? NightPicture { get; } = assetManager.ExistsInCatalog(NightPath(furniture)) ? new("_night", assetManager) : null;

    /// <summary>What is lit up at night by the piece, as a wall is by its lanterns, and what shines itself; most have neither.</summary>
    public FurniturePicture Light { get; } = new(FieldPictures.LightSide, assetManager) { IsOptional = true };
    public FurniturePicture Halo { get; } = new(FieldPictures.HaloSide, assetManager) { IsOptional = true };

    /// <summary>All that changes with another decoration.</summary>
    IEnumerable<FurniturePicture> Exchanged => [.. pictures, Light, Halo];

    static string NightPath(Furniture furniture) => AssetPath.Furniture.GetFurnitureResourcePath(furniture.ResourceId) + "_night";

    /// <summary>The piece was exchanged and has its new pictures.</summary>
    public Observable<FurnitureModelBase> OnReload => onReload;

    static string[] PicturesOf(FurnitureType type) => type switch
    {
        FurnitureType.Default or FurnitureType.Kitchen => [""],
        FurnitureType.Box => [],
        _ => ["_back", "_front"],
    };

    string Path => AssetPath.Furniture.GetFurnitureResourcePath(ResourceId);

    /// <summary>Queues its pictures, which show as they come.</summary>
    public void LoadFurniture()
    {
        foreach (var picture in Exchanged) picture.Load(Path);
        NightPicture?.Load(Path);
    }

    /// <summary>Only fetches the files.</summary>
    public void Download()
    {
        foreach (var picture in Exchanged) picture.Download(Path);
    }

    /// <summary>Another decoration's piece for the same place.</summary>
    public void SetFurnitureData(Furniture furniture) => this.furniture = furniture;

    /// <summary>Queues the pictures of the new piece. The old ones stay until <see cref="FinishReload"/>.</summary>
    public void Reload()
    {
        foreach (var picture in Exchanged) picture.Reload(Path);
    }

    public void FinishReload()
    {
        foreach (var picture in Exchanged) picture.ShowReloaded();
        onReload.OnNext(this);
    }

    /// <summary>Takes over the box of its view, for whoever moves pieces by hand.</summary>
    public void ReloadUseViewContentData()
    {
        if (FurnitureViewBase is not { } view) return;
        furniture = furniture with { Position = view.Cell, Size = view.ContentSize };
        onReload.OnNext(this);
    }

    /// <summary>Draws the content as part of this piece: who sits in a seat, or what stands on a counter.</summary>
    public void IncludeContent(ContentBase content) => FurnitureViewBase?.Include(content);
    public void IncludeInsertContent(ContentBase content) => FurnitureViewBase?.IncludeInsert(content);
    public void ExcludeContent(ContentBase content) => FurnitureViewBase?.Exclude(content);

    public void ChangeVisibleImmediate(bool isVisible) => FurnitureViewBase?.SetVisibleImmediate(isVisible);
    public void ChangeVisibleAnimation(bool isVisible) => FurnitureViewBase?.SetVisibleAnimation(isVisible);

    public void DrawCube(DrawType drawType) => FurnitureViewBase?.DrawCube(drawType);
    public void HideAllCube() => FurnitureViewBase?.HideAllCube();
}

/// <summary>One picture of a piece. Its predecessor is given back when the next has come.</summary>
public sealed class FurniturePicture(string side, IAssetManager assetManager)
{
    readonly ReactiveProperty<Sprite?> onSprite = new();
    string? shown;
    (string Path, Sprite? Sprite)? reloaded;

    /// <summary>What its path ends with.</summary>
    public string Side => side;
    public ReadOnlyReactiveProperty<Sprite?> OnSprite => onSprite;

    /// <summary>Not every piece has one.</summary>
    public bool IsOptional { get; init; }

    bool Exists(string path) => !IsOptional || assetManager.ExistsInCatalog(path + side);

    internal void Download(string path)
    {
        if (Exists(path) && !assetManager.HasDownloaded(path + side)) assetManager.Download(path + side);
    }

    internal void Load(string path)
    {
        if (Exists(path)) assetManager.Load<Sprite>(path + side, sprite => (shown, onSprite.Value) = (path + side, sprite));
    }

    internal void Reload(string path)
    {
        if (Exists(path)) assetManager.Load<Sprite>(path + side, sprite => Keep(sprite == null ? null : (path + side, sprite)));
        else Keep((path + side, null));
    }

    void Keep((string Path, Sprite? Sprite)? next)
    {
        if (reloaded is { Sprite: not null } late) assetManager.Unload(late.Path);
        reloaded = next;
    }

    /// <summary>What failed to load leaves the old picture.</summary>
    internal void ShowReloaded()
    {
        if (reloaded is not { } next) return;
        var old = shown;
        (shown, onSprite.Value, reloaded) = (next.Sprite == null ? null : next.Path, next.Sprite, null);
        if (old != null) assetManager.Unload(old);
    }
}
