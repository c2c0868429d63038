using Hidamari.Client.Domain.Restaurant;

namespace Hidamari.Game.Field.Furnitures;

/// <summary>One piece of a decoration, with the place where it stands.</summary>
public sealed record Furniture
{
    public int Id { get; init; }
    public FurnitureType FurnitureType { get; init; }
    public bool IsAnimation { get; init; }

    /// <summary>The place of this piece; a decoration's own place may hold several.</summary>
    public int PlaceId { get; init; }

    /// <summary>The near corner.</summary>
    public Cell Position { get; init; }
    public ContentSize Size { get; init; }

    /// <summary>Names its pictures.</summary>
    public int ResourceId { get; init; }

    /// <summary>The tutorial hides and shows it.</summary>
    public bool IsTutorialChangeVisible { get; init; }

    /// <summary>Places whose pieces are drawn as part of this one.</summary>
    public IReadOnlyList<int> IncludeFurniturePlaceIds { get; init; } = [];
}
