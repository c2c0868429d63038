namespace Hidamari.Client.Domain.Brushing;

/// <summary>The right that a brushing uses up.</summary>
public enum ConsumeType { None, Daily, Ticket, Ad, Subscription }

/// <summary>In which ways the player may still brush a cat today.</summary>
public sealed class BrushingRightInfo
{
    public bool IsAvailableDaily { get; set; }
    public bool IsAvailableAd { get; set; }
    public bool IsAvailableSubscribe { get; set; }

    /// <summary>An advert was already watched today, and its brushing is still open.</summary>
    public bool IsAvailableAdViewed { get; set; }

    /// <summary>Brushings a day that adverts can open.</summary>
    public int MaxAdCount { get; set; }
}
