/*
 * Gives the display text of a sort direction; a value that is neither, such as 0, gives an empty
 * string.
 */
namespace Hidamari.Client.Domain.Decorating;

public static class SortOrderConstant
{
    public static string GetSortOrderText(SortOrderType sortOrderType) => sortOrderType switch
    {
        SortOrderType.Ascending => SceneText.Decoration.Ascending.ToText(),
        SortOrderType.Descending => SceneText.Decoration.Descending.ToText(),
        _ => "",
    };
}
