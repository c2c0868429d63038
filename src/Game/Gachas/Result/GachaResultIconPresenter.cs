using Hidamari.Client.Assets.Sevrane;
using Hidamari.Client.Core.AssetPaths;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Reveals;

namespace Hidamari.Game.Gachas.Result;

/// <summary>One thing of a draw and what it has done.</summary>
public sealed class GachaResultIconPresenter(DropDecoration drop, IDecorationRepository decorations)
{
    readonly Decoration decoration = decorations.GetDecorationByItemId(drop.ItemId);

    public string Name => decoration.Name;
    public Rarity Rarity => decoration.Rarity;
    public Sprite? IconSprite { get; private set; }

    /// <summary>Of the ticket that came in place of a copy too many.</summary>
    public Sprite? DecoTicketSprite { get; private set; }

    /// <summary>Counts copies, so that it is one more than the highest limit break.</summary>
    int MaxBreakLimit => decoration.MaxBreakLimitCount - 1;

    bool IsMaxBreakLimitFirstTime => drop.BeforeBreakLimit < MaxBreakLimit && drop.AfterBreakLimit >= MaxBreakLimit;

    /// <summary>A state of <see cref="ResultIconMotions"/>.</summary>
    public string Entrance => drop switch
    {
        { IsConvertedToTicket: true } => ResultIconMotions.TicketIn(Rarity),
        { IsCountUpBleakLimitFirstTime: true } => ResultIconMotions.CountUpIn,
        _ when IsMaxBreakLimitFirstTime => ResultIconMotions.FirstMaxIn,
        { IsAcquiredFirstTime: true } => ResultIconMotions.NewIn,
        _ => ResultIconMotions.CountUpIn,
    };

    /// <summary>What became of it, in a few words.</summary>
    public string Caption => drop.IsConvertedToTicket ? SceneText.Gacha.MaxBreakLimit.ToText()
        : drop.IsAcquiredFirstTime ? SceneText.GachaResult.FirstOne.ToText() : BreakLimitChangeText;

    string BreakLimitChangeText => SceneText.Gacha.BreakLimitChangeFormat.ToText(FormatBreakLimit(drop.BeforeBreakLimit), FormatBreakLimit(drop.AfterBreakLimit));

    string FormatBreakLimit(int breakLimit) => breakLimit == 0 ? "0" : BreakLimitFormatter.FormatToDisplay(breakLimit, MaxBreakLimit);

    /// <summary>Only asks for the pictures; await the asset manager.</summary>
    public void Load(IAssetManager assetManager)
    {
        assetManager.Load<Sprite>(AssetPath.Item.GetIconPath(decoration.ItemId), sprite => IconSprite = sprite);
        if (drop.IsConvertedToTicket) assetManager.Load<Sprite>(AssetPath.Item.GetIconPath(decorations.GetConvertedTicket(decoration).ItemId), sprite => DecoTicketSprite = sprite);
    }
}
