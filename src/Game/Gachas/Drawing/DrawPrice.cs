using Hidamari.Client.Core.Values;
using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Drawing;

/// <summary>What a click on a draw button costs the player now. The buttons say it, and the question after the click asks for it.</summary>
static class DrawPrice
{
    /// <summary>What costs least comes first; sparkling gems and coins have machines of their own.</summary>
    public static PullInfo? WayOf(PullInfo[] ways)
    {
        return First(GachaConsumeType.Coin) ?? Open(GachaConsumeType.Free) ?? Open(GachaConsumeType.Ticket) ?? First(GachaConsumeType.PaidGem)
            ?? First(GachaConsumeType.Mix);

        PullInfo? First(GachaConsumeType type) => Array.Find(ways, way => way.ConsumeType == type);
        PullInfo? Open(GachaConsumeType type) => First(type) is { CanPull: true } way ? way : null;
    }

    public static (string? Currency, string Amount)? Of(PullInfo[] ways) => WayOf(ways) switch
    {
        null => null,
        { ConsumeType: GachaConsumeType.Free } => (null, SceneText.Common.Free.ToText()),
        var way => (PictureOf(way.ConsumeType), ((int)way.ConsumeItemInfo.Price).ToStringWithComma()),
    };

    public static string PictureOf(GachaConsumeType type) => type switch
    {
        GachaConsumeType.Coin => Sprites.Coin, GachaConsumeType.Ticket => Sprites.Ticket, GachaConsumeType.PaidGem => Sprites.SparklingGem, _ => Sprites.Gem,
    };
}
