namespace Hidamari.Client.Ui.Sorting;

/// <summary>Stored by number.</summary>
public enum SortOrderType { Descending = 1, Ascending }
