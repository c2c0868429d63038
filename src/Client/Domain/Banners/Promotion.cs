using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Banners;

/// <summary>A picture that comes up on the restaurant's screen, with a button that leads somewhere.</summary>
public sealed record Promotion
{
    public required int Id { get; init; }

    /// <summary>Load path of the picture.</summary>
    public required string ImageName { get; init; }
    public required PromotionTransitionType PromotionTransitionType { get; init; }
    public required int TransitionParam { get; init; }
    public required string TransitionButtonLabel { get; init; }

    /// <summary>Days until it comes again.</summary>
    public required int IntervalDayCount { get; init; }

    /// <summary>From which level of the restaurant on.</summary>
    public required int InitiationStoreLevel { get; init; }
    public required int Priority { get; init; }
    public required DateTime StartAt { get; init; }
    public required DateTime EndAt { get; init; }
}
