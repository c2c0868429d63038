using Hidamari.Client.Domain.Characters;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Restaurant;
using Hidamari.Game.Field.Furnitures;

namespace Hidamari.Game.Field;

/// <summary>What stands on a field and who lives there.</summary>
public interface IFieldRepository
{
    /// <summary>Decorations that take the place of the usual ones.</summary>
    List<Decoration> GetChangeDecorationList(int decorationGroupId);
    Furniture[] GetFurnitureDataFromDecorationId(int decorationId);
    Decoration GetDecorationDataFromDecorationId(int decorationId);
    Decoration[] GetDecorationDataArrayFromPlaceId(int placeId);
    List<DefaultDecoration> GetDefaultDecorationList(FieldId fieldId);

    /// <summary>Every cat there is.</summary>
    PlayableCharacter[] GetPlayableCharacterList();

    /// <summary>The player's own cats.</summary>
    PlayableCharacter[] GetPlayableCharacters();
    PlayableCharacter GetPlayableCharacter(int playableCharacterId);
    int[] GetUnPlayableCharacterIds();
    FieldId GetFieldId();

    /// <summary>Furniture places that are hidden until somebody shows them.</summary>
    int[] GetVisibleFurnitureList(FieldId fieldId);
}
