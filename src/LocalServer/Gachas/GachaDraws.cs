using System.Globalization;

namespace Hidamari.LocalServer.Gachas;

/// <summary>How often a player has drawn in one way: on one day, and since the gacha opened at one time.</summary>
sealed record GachaDraws(int GachaId, int Date, int ThatDay, string? OpenedAt, int SinceOpening) : IUserRecord
{
    public string Id => IdOf(GachaId);

    public static string IdOf(int gachaId) => gachaId.ToString(CultureInfo.InvariantCulture);
}
