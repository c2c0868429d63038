using Hidamari.Client.Domain.Decorating;
using Hidamari.Game.Items.Icons;

namespace Hidamari.Game.Items.Details;

/// <summary>Tells what a decoration is, how much it helps and where it belongs.</summary>
public sealed class DecorationDetailDialog : DialogBase
{
    public sealed record Input(Decoration DecorationData) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class DecorationDetailDialogModel(DecorationDetailDialog.Input input, IDialogManager dialogManager) : DialogModelBase
{
    readonly Decoration decoration = input.DecorationData;

    public DecorationItemIconModel DecorationItemIconModel { get; } = new(input.DecorationData, dialogManager);
    public string Name => decoration.Name;
    public string Description => decoration.Description;

    /// <summary>Only a copy of the player's own has a value yet; of others it tells what the first copy brings.</summary>
    public int EffectValue => decoration.EffectValue > 0 ? decoration.EffectValue : decoration.EffectMin;
    public string RoomName => DecorationConstant.GetRoomName(decoration.RoomNumber);

    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new DecorationDetailDialog.Output());
}
