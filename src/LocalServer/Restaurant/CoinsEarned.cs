namespace Hidamari.LocalServer.Restaurant;

/// <summary>All that the restaurant has ever earned, whatever became of it.</summary>
internal sealed record CoinsEarned(decimal Total)
{
    public string Id => "coins";
}
