/*
 * Gathers what the field needs from the factories for decorations, furniture, characters and the
 * tutorial, so that FieldObjectModel asks in one place. It keeps no results: each call goes to a
 * factory again, and decorations are asked for with the present time. The cooking game overrides
 * only the choice of decorations and of the field; furniture and characters come from the base
 * class in both cases.
 */
using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.MiniGames.Cooking;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field;

/// <summary>The field of the restaurant, or of the stall on the player's first evening.</summary>
public class FieldRepository(
    DecorationFactory decorationFactory, FurnitureFactory furnitureFactory, CharacterFactory characterFactory, TutorialFactory tutorialFactory,
    TutorialLocalSaveData tutorialLocalSaveData, AppDateTime dateTime) : IFieldRepository
{
    /// <summary>
    /// The group id plays no part here: the player's own decorations count, and of these only the
    /// ones that are placed. The cooking game's override is the one that uses it.
    /// </summary>
    public virtual List<Decoration> GetChangeDecorationList(int decorationGroupId) =>
        [.. decorationFactory.GetUserDecorations(dateTime.Now).Where(decoration => decoration.IsPlace)];

    public Furniture[] GetFurnitureDataFromDecorationId(int decorationId) => furnitureFactory.GetFurnitureDataFromDecorationId(decorationId);
    public Decoration GetDecorationDataFromDecorationId(int decorationId) => decorationFactory.GetDecorationDataFromDecorationId(decorationId, dateTime.Now);
    public Decoration[] GetDecorationDataArrayFromPlaceId(int placeId) => decorationFactory.GetDecorationDataArrayFromPlaceId(placeId, dateTime.Now);
    public virtual List<DefaultDecoration> GetDefaultDecorationList(FieldId fieldId) => decorationFactory.GetDefaultDecorationList((int)fieldId);
    public PlayableCharacter[] GetPlayableCharacterList() => characterFactory.CreateAllPlayableCharacters();
    public PlayableCharacter[] GetPlayableCharacters() => characterFactory.GetPlayableCharacters();
    public PlayableCharacter GetPlayableCharacter(int playableCharacterId) => characterFactory.CreatePlayableCharacter(playableCharacterId);
    public int[] GetUnPlayableCharacterIds() => characterFactory.GetUnPlayableCharacterIds();

    /// <summary>
    /// The stall needs all three conditions: both tutorial flags set, and a step before
    /// ChangeRestaurant. That step itself already gives the restaurant, as does a player with
    /// either flag off.
    /// </summary>
    public virtual FieldId GetFieldId() =>
        tutorialFactory.IsTutorial && tutorialLocalSaveData.IsTutorial && tutorialLocalSaveData.MainTutorialStep < (int)MainTutorialStep.ChangeRestaurant
            ? FieldId.Stall : FieldId.Restaurant;

    public int[] GetVisibleFurnitureList(FieldId fieldId) => furnitureFactory.GetVisibleFurnitureList((int)fieldId);
}

/// <summary>The kitchen as the cooking game shows it.</summary>
public sealed class MiniGameFieldRepository(
    DecorationFactory decorationFactory, FurnitureFactory furnitureFactory, CharacterFactory characterFactory, TutorialFactory tutorialFactory,
    TutorialLocalSaveData tutorialLocalSaveData, AppDateTime dateTime, CookingFactory cookingFactory)
    : FieldRepository(decorationFactory, furnitureFactory, characterFactory, tutorialFactory, tutorialLocalSaveData, dateTime)
{
    public override List<Decoration> GetChangeDecorationList(int decorationGroupId) => cookingFactory.GetChangeDecorationList(decorationGroupId);
    /// <summary>
    /// The field id is ignored, as there is one set of usual decorations for the game.
    /// </summary>
    public override List<DefaultDecoration> GetDefaultDecorationList(FieldId fieldId) => cookingFactory.GetDefaultDecorationList();
    /// <summary>
    /// Fixed, so the game shows the restaurant even while the tutorial's progress would still give
    /// the stall.
    /// </summary>
    public override FieldId GetFieldId() => FieldId.Restaurant;
}
