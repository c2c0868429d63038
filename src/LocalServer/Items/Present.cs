namespace Hidamari.LocalServer.Items;

/// <summary>A gift that waits in the present box.</summary>
sealed record Present(string Id, int ItemId, decimal Value, int PresentTextId, long SentAt) : IUserRecord;
