/*
 * Holds the state of the field: which decoration fills each place, the furniture models made from
 * it, the cats and the loaded figures of guests. PrepareAsync fills these from the repository and
 * has to run first, since the time of day and the lookups rest on what it sets. FieldObjectView
 * then attaches views to the models, which InitializeInclude needs. Later changes of decoration go
 * through ChangeDeco or ChangeDefaultDeco, and both end in Replace.
 */
using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Clock;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Presentation.Rigs;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field;

/// <summary>All that is on the field: decorations with their furniture, and the cats.</summary>
public sealed class FieldObjectModel(
    FurnitureCreator furnitureCreator, IFieldRepository fieldRepository, IAssetManager assetManager, IReadonlyTimeCycle dayNightScheduler)
{
    static readonly ContentSize characterSize = new(2, 2, 2);

    readonly List<FurnitureModelBase> furnitureModels = [];
    readonly List<PlayableCharacterModel> characterModels = [];
    readonly List<DecorationPlaceData> decoPlaceList = [];
    readonly Dictionary<int, MainRigTemplate> unPlayableCharacterMainTemplates = [];
    SceneType sceneType;

    /// <summary>In the order of their places.</summary>
    public IReadOnlyList<FurnitureModelBase> FurnitureModels => furnitureModels;
    public IReadOnlyList<PlayableCharacterModel> CharacterModels => characterModels;

    /// <summary>The loaded figures of guests by their character.</summary>
    public IReadOnlyDictionary<int, MainRigTemplate> UnPlayableCharacterMainTemplateDictionary => unPlayableCharacterMainTemplates;

    /// <summary>Furniture places that are hidden until somebody shows them.</summary>
    public IReadOnlyList<int> VisibleFurniturePlaceIdList { get; private set; } = [];

    /// <summary>
    /// Asks the repository at each read, so the answer can change during the tutorial; PrepareAsync
    /// reads it once and uses that one value throughout.
    /// </summary>
    public FieldId FieldId => fieldRepository.GetFieldId();

    /// <summary>Starts with the present time of day; while decorating it is day at first, and games are played by day.</summary>
    public Observable<TimeCycle> OnTimeCycleChanged => dayNightScheduler.OnTimeCycleChanged.Where(_ => sceneType != SceneType.MiniGame).Prepend(CurrentTimeCycle);

    /// <summary>Time to get ready what only the other half of the day shows.</summary>
    public Observable<int> OnTimeCycleNears => dayNightScheduler.SecondsUntilNextCycle.Where(seconds => seconds == 10);

    /// <summary>
    /// OnTimeCycleChanged begins with this value. While decorating, later changes of the clock
    /// still come through there, though this property keeps saying day.
    /// </summary>
    public TimeCycle CurrentTimeCycle => sceneType is SceneType.DecoEdit or SceneType.MiniGame ? TimeCycle.Day : dayNightScheduler.CurrentTimeCycle;

    public async Task PrepareAsync(SceneType sceneType, int groupId)
    {
        // Set before anything else, because CurrentTimeCycle and the filter in OnTimeCycleChanged
        // go by it.
        this.sceneType = sceneType;
        var fieldId = FieldId;
        CollectPlaces(fieldId, groupId);
        foreach (var place in decoPlaceList)
        {
            // Collected into an array so that the models are created once: the place and
            // furnitureModels must share the same objects, and a lazy query read again would
            // create new ones.
            FurnitureModelBase[] models = [.. fieldRepository.GetFurnitureDataFromDecorationId(place.CurrentDecorationId)
                .Select(furniture => furnitureCreator.CreateModel(furniture, assetManager))];
            foreach (var model in models) model.LoadFurniture();
            place.InitFurnitureModelList(models);
            furnitureModels.AddRange(models);
        }
        VisibleFurniturePlaceIdList = fieldRepository.GetVisibleFurnitureList(fieldId);
        // Other scenes start without cats and guests; a cat can still come later through
        // AddCharacterModel.
        if (sceneType == SceneType.Main)
        {
            foreach (var cat in fieldRepository.GetPlayableCharacters()) Add(new(cat, characterSize, dayNightScheduler, assetManager));
            await LoadGuestsAsync();
        }
        await assetManager.WaitAsync();
    }

    /// <summary>What the player has placed replaces the usual decoration of that place.</summary>
    void CollectPlaces(FieldId fieldId, int groupId)
    {
        foreach (var usual in fieldRepository.GetDefaultDecorationList(fieldId)) decoPlaceList.Add(new(usual, fieldRepository, assetManager));
        // A decoration counts only if its place has a usual one, which it removes before it goes
        // to the end of the list. With usual places 1, 2, 3 and a change for 2, the order becomes
        // 1, 3, 2. If two decorations name the same place, the later one wins.
        foreach (var decoration in fieldRepository.GetChangeDecorationList(groupId))
            if (decoPlaceList.RemoveAll(place => place.PlaceId == decoration.PlaceId) > 0) decoPlaceList.Add(new(decoration, fieldRepository, assetManager));
    }

    async Task LoadGuestsAsync()
    {
        foreach (var id in fieldRepository.GetUnPlayableCharacterIds())
        {
            var path = AssetPath.Rig.GetMainPath(id);
            // Guests without a figure in the catalog are passed over here. They are missing from
            // the dictionary, and FieldObjectView throws when it is asked to create a view for
            // one.
            if (!assetManager.ExistsInCatalog(path)) continue;
            // A template that comes back as null is left out, so a guest found in the dictionary
            // has a figure.
            assetManager.Load<MainRigTemplate>(path, template => { if (template != null) unPlayableCharacterMainTemplates[id] = template; });
        }
        await assetManager.WaitAsync();
    }

    /// <summary>
    /// The one way into characterModels, for the cats of the main scene and for those added later,
    /// so that each is prepared before others can find it.
    /// </summary>
    PlayableCharacterModel Add(PlayableCharacterModel model)
    {
        model.Prepare();
        characterModels.Add(model);
        return model;
    }

    /// <summary>Brings a cat onto the field. Its pictures are only queued.</summary>
    public PlayableCharacterModel AddCharacterModel(int playableCharacterId, bool isMiniGame = false, int overrideCostume = 0) =>
        Add(new(fieldRepository.GetPlayableCharacter(playableCharacterId), characterSize, dayNightScheduler, assetManager, isMiniGame, overrideCostume));

    public PlayableCharacterModel? GetCharacterModel(int characterId) => characterModels.Find(model => model.GetCharacterId == characterId);

    public FurnitureModelBase? GetFurnitureModelBase(int furniturePlaceId) => furnitureModels.Find(model => model.PlaceId == furniturePlaceId);

    public DecorationPlaceData? GetDecorationPlaceData(int decorationPlaceId) => decoPlaceList.Find(place => place.PlaceId == decorationPlaceId);

    /// <summary>Draws pieces that stand in others as part of them.</summary>
    public void InitializeInclude()
    {
        // Works on views, so it must run after they are attached to the models. An id without a
        // model, or whose model has no view yet, is skipped silently.
        foreach (var model in furnitureModels)
            foreach (var id in model.IncludeFurniturePlaceIds)
                if (GetFurnitureModelBase(id)?.FurnitureViewBase is { } inner) model.IncludeContent(inner);
    }

    /// <summary>Puts a decoration in its place; nothing happens when it stands there already.</summary>
    public void ChangeDeco(int decorationId)
    {
        var decoration = fieldRepository.GetDecorationDataFromDecorationId(decorationId);
        var place = GetDecorationPlaceData(decoration.PlaceId)
            ?? throw new InvalidOperationException($"差し替えるデコレーションデータが見つかりません decorationId:{decorationId}");
        if (place.CurrentDecorationId != decorationId) Replace(place, decorationId);
    }

    /// <summary>Takes a decoration away: the usual one of its place comes back.</summary>
    public void ChangeDefaultDeco(int decorationId)
    {
        // The id must be the one that stands there now. If a place shows 52 and its usual one is
        // 40, then 52 brings back 40, while an id that stands nowhere changes nothing.
        if (decoPlaceList.Find(place => place.CurrentDecorationId == decorationId) is not { } place) return;
        if (fieldRepository.GetDefaultDecorationList(FieldId).Find(usual => usual.PlaceId == place.PlaceId) is { } usual) Replace(place, usual.DecorationId);
    }

    static void Replace(DecorationPlaceData place, int decorationId)
    {
        // The new decoration is set before its pictures are reloaded. Nobody waits for the reload,
        // so callers go on before the new look is there.
        place.ReplaceDeco(decorationId);
        place.ReloadSprite().Forget();
    }

    public void ChangeVisibleTutorialFurnitureImmediate(bool isVisible)
    {
        foreach (var model in furnitureModels)
            if (model.IsTutorialChangeVisible) model.ChangeVisibleImmediate(isVisible);
    }

    public void ChangeVisibleFurnitureAnimation(int furniturePlaceId, bool isVisible) => GetFurnitureModelBase(furniturePlaceId)?.ChangeVisibleAnimation(isVisible);

    public void ChangeVisibleAllFurniture(bool isVisible)
    {
        // Touches only the places listed in VisibleFurniturePlaceIdList; other furniture keeps its
        // state. Ids without a model are skipped.
        foreach (var id in VisibleFurniturePlaceIdList) GetFurnitureModelBase(id)?.ChangeVisibleImmediate(isVisible);
    }
}
