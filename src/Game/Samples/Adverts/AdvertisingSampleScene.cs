namespace Hidamari.Game.Samples.Adverts;

/// <summary>A rewarded film without a reward. Only phones have films: start with --phone, or read what the player is told instead.</summary>
public sealed class AdvertisingSampleScene : SampleScene<SampleAdvertisingModelUser>;

public sealed class AdvertisingSampleLifetimeScope : LifetimeScopeBase;
