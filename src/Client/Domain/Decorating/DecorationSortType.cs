namespace Hidamari.Client.Domain.Decorating;

/// <summary>By what lists of decorations are ordered; stored by number.</summary>
public enum DecorationSortType { Name, Rarity, EffectValue, RoomNumber, LimitBreakCount, CreateAt, Genre }
