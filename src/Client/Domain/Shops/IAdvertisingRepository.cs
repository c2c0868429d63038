namespace Hidamari.Client.Domain.Shops;

public interface IAdvertisingRepository
{
    /// <summary>Reports a watched advert, which opens what it was watched for.</summary>
    /// <param name="type">"brushing", "gacha" or "game".</param>
    /// <param name="id">The cat or the way to draw; 0 for the game.</param>
    Task AdvertisingView(string type, int id, int[]? controllableStatusCodes = null);
}
