namespace Hidamari.Client.Core.Services;

public enum StartUpMoment
{
    /// <summary>Before the first call to the server; only records can be read.</summary>
    First,
    /// <summary>When the master data is there.</summary>
    Last,
}

/// <summary>A shared service that each start-up sets up, before any screen exists. Those of one moment follow the order of their registration.</summary>
public interface IStartUpService
{
    StartUpMoment Moment => StartUpMoment.Last;
    void Initialize();
}

/// <summary>A part of the shared interface that loads something before the first screen.</summary>
public interface ISharedView : ISharedComponent
{
    Task PrepareAsync();
}
