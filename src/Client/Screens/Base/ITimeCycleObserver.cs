namespace Hidamari.Client.Screens.Base;

/// <summary>The restaurant's clock, as screens know it.</summary>
public interface ITimeCycleObserver
{
    /// <summary>Whether it reports the changes of day and night to the server. Off on screens that do so themselves.</summary>
    bool EnableObserve { get; set; }
}
