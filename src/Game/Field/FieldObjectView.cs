/*
 * Turns the models of FieldObjectModel into views and keeps ground, light and lamps at the same
 * time of day. PrepareAsync comes first and builds all furniture; Run then subscribes to the clock
 * and, if asked, creates views for the cats. Guests and later cats get theirs through the create
 * methods. All of these share one grid and one draw order, and furniture and figures are also
 * handed to the light.
 */
using Hidamari.Client.Domain.Clock;
using Hidamari.Engine.Rendering;
using Hidamari.Game.Field.Figures;
using Hidamari.Game.Field.Furnitures;
using static Hidamari.Client.Domain.Restaurant.FieldConstant;

namespace Hidamari.Game.Field;

/// <summary>Shows the field: its ground, the furniture and the figures.</summary>
public sealed class FieldObjectView : Component
{
    public required GridController GridController { get; init; }
    public required ContentDrawOrder DrawOrder { get; init; }
    public required FieldBackground Background { get; init; }
    public required FieldLight Light { get; init; }
    public required FieldLamps Lamps { get; init; }
    public required SceneObject FurnitureRoot { get; init; }
    public required SceneObject CharacterRoot { get; init; }

    /// <summary>Through which the player touches cats.</summary>
    public required Camera CharacterRenderCamera { get; init; }

    FieldObjectModel model = null!;

    void Constructor(FieldObjectModel fieldObjectModel) => model = fieldObjectModel;

    public FieldObjectModel Model => model;

    public async Task PrepareAsync(SceneType sceneType, int groupId)
    {
        // The steps below read the field, the time of day and the furniture from the model, so it
        // has to be ready first.
        await model.PrepareAsync(sceneType, groupId);
        await Light.PrepareAsync(model.FieldId);
        await Background.PrepareAsync(model.FieldId, model.CurrentTimeCycle);
        DrawOrder.Initialize();
        foreach (var furniture in model.FurnitureModels)
        {
            var view = FurnitureCreator.CreateView(furniture, FurnitureRoot);
            view.Initialize(furniture, GridController, DrawOrder);
            furniture.OnReload.Subscribe(view.Reload).AddTo(this);
            // The model needs its view from here on: InitializeInclude looks for it, and
            // ShowTimeCycle reaches the furniture through it.
            furniture.FurnitureViewBase = view;
            Light.Follow(view);
        }
        model.InitializeInclude();
        // Lamps register with the draw order too, so they must be there before Integrity is
        // called.
        await Lamps.PrepareAsync(DrawOrder);
        DrawOrder.Integrity();
    }

    public void Run(bool isCharacterInstantiate)
    {
        // The stream begins with the present time of day, so subscribing sets the look at once.
        // The furniture views must therefore exist already.
        model.OnTimeCycleChanged.Subscribe(ShowTimeCycle).AddTo(this);
        model.OnTimeCycleNears.Subscribe(_ => PrepareHidden()).AddTo(this);
        if (isCharacterInstantiate)
            foreach (var character in model.CharacterModels) CreatePlayableCharacterView(character);
        DrawOrder.SetInitialize();
        // The listed pieces start hidden, until somebody shows them.
        model.ChangeVisibleAllFurniture(false);
    }

    void PrepareHidden()
    {
        // Inactive objects count too, since the lamps are inactive by day. What the camera cannot
        // see is left out.
        foreach (var hidden in Object.AllBelow<Renderer>(includeInactive: true))
            if (CharacterRenderCamera.CanSee(hidden.Bounds)) CharacterRenderCamera.Prepare(hidden);
    }

    /// <summary>The look of the house at that time of day.</summary>
    public void ShowTimeCycle(TimeCycle timeCycle)
    {
        Background.Show(timeCycle);
        Light.Show(timeCycle);
        Lamps.Show(timeCycle);
        foreach (var furniture in model.FurnitureModels) furniture.FurnitureViewBase?.ShowNight(timeCycle == TimeCycle.Night);
    }

    public PlayableCharacterView CreatePlayableCharacterView(PlayableCharacterModel character)
    {
        var view = AddView<PlayableCharacterView>(character);
        view.Initialize(character, GridController, DrawOrder, CharacterRenderCamera);
        Light.Follow(view);
        return view;
    }

    /// <summary>A guest whose figure was loaded with the field.</summary>
    public UnPlayableCharacterView CreateUnPlayableCharacterView(UnPlayableCharacterModel character)
    {
        // The figures are stored by guest id but looked up by default costume id, so the two must
        // agree for a guest to be found.
        var figure = model.UnPlayableCharacterMainTemplateDictionary.GetValueOrDefault(character.GetDefaultCostumeId)
            ?? throw new KeyNotFoundException($"There is no figure for {character.GetName} ({character.GetDefaultCostumeId}).");
        var view = AddView<UnPlayableCharacterView>(character);
        view.Initialize(character, GridController, DrawOrder, figure);
        Light.Follow(view);
        return view;
    }

    T AddView<T>(CharacterModel character) where T : CharacterView, new()
    {
        var view = new T();
        new SceneObject(character.GetName) { view }.Place(CharacterRoot);
        // The model learns of its view here, before the caller initializes it.
        character.SetView(view);
        return view;
    }

    /// <summary>
    /// Null when that cat is not on the field, or has no view yet.
    /// </summary>
    public Transform? GetPlayableCharacterTransform(int playableCharacterId) => model.GetCharacterModel(playableCharacterId)?.CharacterView?.LayoutPosition;
}
