namespace Hidamari.Client.Domain.Decorations;

/// <summary>By what lists of decorations are ordered; stored by number.</summary>
public enum DecorationSortType { Name, Rarity, EffectValue, RoomNumber, LimitBreakCount, CreateAt, Genre }
