namespace Hidamari.LocalServer.Restaurant;

/// <summary>All that the restaurant has ever earned, whatever became of it.</summary>
sealed record CoinsEarned(decimal Total) : IUserRecord
{
    public string Id => "coins";
}
