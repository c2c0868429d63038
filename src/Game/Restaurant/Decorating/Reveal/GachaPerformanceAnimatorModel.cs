using Hidamari.Game.Core.AssetPaths;
using Hidamari.Game.Domain.Decorations;
using Hidamari.Game.Ui.Kit;

namespace Hidamari.Game.Restaurant.Decorating.Reveal;

/// <summary>What one card tells: a decoration that the player has just obtained, and what became of it.</summary>
public sealed class GachaPerformanceAnimatorModel(DropDecoration dropDecoration, IDecorationRepository decorationRepository)
{
    public DropDecoration DropDecoration { get; } = dropDecoration;
    public Decoration Decoration { get; private set; } = null!;
    public string IconSpritePath { get; private set; } = "";
    public string IconBackgroundSpriteName { get; private set; } = "";

    /// <summary>Only for a decoration that was converted.</summary>
    public string? TicketIconSpritePath { get; private set; }

    public void Initialize()
    {
        Decoration = decorationRepository.GetDecorationByItemId(DropDecoration.ItemId);
        IconSpritePath = AssetPath.Item.GetIconPath(Decoration.ItemId);
        IconBackgroundSpriteName = Sprites.LargeFrame((int)Decoration.Rarity);
        if (DropDecoration.IsConvertedToTicket) TicketIconSpritePath = AssetPath.Item.GetIconPath(decorationRepository.GetConvertedTicket(Decoration).ItemId);
    }
}
