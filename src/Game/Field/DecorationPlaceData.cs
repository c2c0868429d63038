using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field;

/// <summary>A place for one decoration, and which one stands there now.</summary>
public sealed class DecorationPlaceData
{
    readonly IFieldRepository fieldRepository;
    readonly IAssetManager assetManager;
    IReadOnlyList<FurnitureModelBase> furnitureModels = [];
    int reloads;

    DecorationPlaceData(IFieldRepository fieldRepository, IAssetManager assetManager) => (this.fieldRepository, this.assetManager) = (fieldRepository, assetManager);

    public DecorationPlaceData(Decoration decoration, IFieldRepository fieldRepository, IAssetManager assetManager) : this(fieldRepository, assetManager)
    {
        (PlaceId, CurrentDecorationId) = (decoration.PlaceId, decoration.DecorationId);
        Position = new(decoration.PositionX, decoration.PositionY, decoration.PositionZ);
        Size = new(decoration.SizeX, decoration.SizeY, decoration.SizeZ);
    }

    public DecorationPlaceData(DefaultDecoration decoration, IFieldRepository fieldRepository, IAssetManager assetManager) : this(fieldRepository, assetManager)
    {
        (PlaceId, CurrentDecorationId) = (decoration.PlaceId, decoration.DecorationId);
        Position = new(decoration.PositionX, decoration.PositionY, decoration.PositionZ);
        Size = new(decoration.SizeX, decoration.SizeY, decoration.SizeZ);
    }

    public int PlaceId { get; }
    public int CurrentDecorationId { get; private set; }

    /// <summary>The near corner.</summary>
    public Cell Position { get; }
    public ContentSize Size { get; }

    /// <summary>The pieces that draw whatever stands here.</summary>
    public void InitFurnitureModelList(IReadOnlyList<FurnitureModelBase> models) => furnitureModels = models;

    /// <summary>Puts another decoration here. One without a piece for each of the present ones is refused as a whole.</summary>
    public void ReplaceDeco(int decoId)
    {
        var rows = fieldRepository.GetFurnitureDataFromDecorationId(decoId);
        Furniture[] next = [.. furnitureModels.Select(model => rows.FirstOrDefault(row => row.PlaceId == model.PlaceId) ?? throw new InvalidOperationException(
            $"位置情報が一致しません。マスタの設定を確認してください。変更するデコId {decoId}, 現在のデコId {CurrentDecorationId}, 変更しようとしているPlaceId {model.PlaceId}"))];
        CurrentDecorationId = decoId;
        for (var i = 0; i < next.Length; i++) furnitureModels[i].SetFurnitureData(next[i]);
    }

    /// <summary>Shows the new pictures when all are there. Of several in a row only the last counts.</summary>
    public async Task ReloadSprite()
    {
        var mine = ++reloads;
        foreach (var model in furnitureModels) model.Reload();
        await assetManager.WaitAsync();
        if (mine != reloads) return;
        foreach (var model in furnitureModels) model.FinishReload();
    }
}
