/*
 * Holds the display states of the decoration lists and turns sort types and rooms into text for
 * the player. The two lookups treat unknown values differently: a sort type without a text gives
 * an empty string, while a room without one throws.
 */
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Decorating;

public enum DecorationListTabType { Normal, Event }

/// <summary>How the list of the edit screen shows a decoration.</summary>
public enum DecoEditItemState { Default, Selected, Placed, PlacedSelect, Remove }

public static class DecorationConstant
{
    /// <summary>
    /// RoomNumber is shown with the text SortId. The empty fallback matters because sort types are
    /// stored by number, and a stored number may match no name.
    /// </summary>
    public static string GetDecoEditSortTypeText(DecorationSortType sortType) => sortType switch
    {
        DecorationSortType.Name => SceneText.Decoration.SortName.ToText(),
        DecorationSortType.Rarity => SceneText.Decoration.SortRarity.ToText(),
        DecorationSortType.EffectValue => SceneText.Decoration.SortEffectValue.ToText(),
        DecorationSortType.RoomNumber => SceneText.Decoration.SortId.ToText(),
        DecorationSortType.LimitBreakCount => SceneText.Decoration.SortLimitBreak.ToText(),
        DecorationSortType.CreateAt => SceneText.Decoration.SortCreate.ToText(),
        DecorationSortType.Genre => SceneText.Decoration.SortGenre.ToText(),
        _ => "",
    };

    /// <summary>
    /// The switch picks the text and ToText runs once on the result. A new RoomType needs its own
    /// arm here, or asking for its name throws.
    /// </summary>
    public static string GetRoomName(RoomType roomType) => (roomType switch
    {
        RoomType.MainArea => SceneText.Decoration.MainArea,
        RoomType.StaffRoom => SceneText.Decoration.StaffRoom,
        RoomType.NoodleMakingRoom => SceneText.Decoration.NoodleMakingRoom,
        RoomType.LargeRoom => SceneText.Decoration.LargeRoom,
        RoomType.Balcony => SceneText.Decoration.Balcony,
        RoomType.VellorRoom => SceneText.Decoration.VellorRoom,
        RoomType.TolvinRoom => SceneText.Decoration.TolvinRoom,
        RoomType.SubRoom => SceneText.Decoration.SubRoom,
        RoomType.PirelAndZathriRoom => SceneText.Decoration.PirelAndZathriRoom,
        _ => throw new ArgumentOutOfRangeException(nameof(roomType), roomType, "該当のTypeとSceneTextが追加されていません。"),
    }).ToText();
}
