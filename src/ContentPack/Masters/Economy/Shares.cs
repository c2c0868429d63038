namespace Hidamari.ContentPack.Masters.Economy;

static class Shares
{
    /// <summary>Whole numbers in the given proportions that add up to the total.</summary>
    public static int[] Split(int total, int[] shares)
    {
        var parts = Array.ConvertAll(shares, share => total * share / shares.Sum());
        parts[0] += total - parts.Sum();
        return parts;
    }
}
