namespace Hidamari.LocalServer.Items;

/// <summary>A gift that the player has taken out of the present box.</summary>
sealed record ReceivedPresent(string Id, int ItemId, decimal Value, int PresentTextId, long ReceivedAt) : IUserRecord;
