using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;

namespace Hidamari.Game.Reveals;

/// <summary>What one card tells: a decoration that the player has just obtained, and what became of it.</summary>
public sealed class GachaPerformanceAnimatorModel(DropDecoration dropDecoration, IDecorationRepository decorationRepository)
{
    public DropDecoration DropDecoration { get; } = dropDecoration;
    public Decoration Decoration { get; private set; } = null!;
    public string IconSpritePath { get; private set; } = "";
    public string IconBackgroundSpriteName { get; private set; } = "";

    /// <summary>What a decoration became of which the player has enough; else none.</summary>
    public Ticket? ConvertedTicket { get; private set; }
    public string? TicketIconSpritePath => ConvertedTicket is { } ticket ? AssetPath.Item.GetIconPath(ticket.ItemId) : null;

    public void Initialize()
    {
        Decoration = decorationRepository.GetDecorationByItemId(DropDecoration.ItemId);
        IconSpritePath = AssetPath.Item.GetIconPath(Decoration.ItemId);
        IconBackgroundSpriteName = Sprites.LargeFrame((int)Decoration.Rarity);
        if (DropDecoration.IsConvertedToTicket) ConvertedTicket = decorationRepository.GetConvertedTicket(Decoration);
    }
}
