using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>The price that stands on a draw button: that of the way which is always open, whatever a ticket or a free draw may save.</summary>
static class DrawPrice
{
    public static (string Currency, string Amount)? Of(PullInfo[] ways) =>
        Of(ways, GachaConsumeType.Coin, Sprites.Coin) ?? Of(ways, GachaConsumeType.PaidGem, Sprites.SparklingGem) ?? Of(ways, GachaConsumeType.Mix, Sprites.Gem);

    static (string, string)? Of(PullInfo[] ways, GachaConsumeType type, string currency) =>
        Array.Find(ways, way => way.ConsumeType == type) is { } way ? (currency, ((int)way.ConsumeItemInfo.Price).ToStringWithComma()) : null;
}
