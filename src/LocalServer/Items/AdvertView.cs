namespace Hidamari.LocalServer.Items;

/// <summary>A watched advert that has not been used up yet; the id is its purpose, such as "gacha/11".</summary>
sealed record AdvertView(string Id, long SeenAt) : IUserRecord;
