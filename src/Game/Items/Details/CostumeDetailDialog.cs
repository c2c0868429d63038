using Hidamari.Client.Domain.Costumes;

namespace Hidamari.Game.Items.Details;

/// <summary>Shows a costume on its cat.</summary>
public sealed class CostumeDetailDialog : DialogBase
{
    public sealed record Input(Costume CostumeData) : IDialogInput<Output>;
    public sealed record Output;
}

public sealed class CostumeDetailDialogModel(CostumeDetailDialog.Input input) : DialogModelBase
{
    readonly Costume costume = input.CostumeData;

    public string Name => costume.Name;
    public string Description => costume.Description;
    public int EffectValue => costume.EffectValue;

    /// <summary>How it is obtained.</summary>
    public string GetDescription => costume.GetDescription;

    /// <summary>Each costume comes with a figure that wears it.</summary>
    public int RigResourceId => costume.ItemId;

    public void OnClickCloseButton() => ResultCompletionSource.TrySetResult(new CostumeDetailDialog.Output());
}
