namespace Hidamari.Game.Ui.Sorting;

/// <summary>Stored by number.</summary>
public enum SortOrderType { Descending = 1, Ascending }
