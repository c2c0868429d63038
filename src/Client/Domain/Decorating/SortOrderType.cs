namespace Hidamari.Client.Domain.Decorating;

/// <summary>Stored by number.</summary>
public enum SortOrderType { Descending = 1, Ascending }
