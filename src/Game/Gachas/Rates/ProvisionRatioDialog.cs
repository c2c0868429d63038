/*
 * Shows the chances of a gacha in two parts: one panel for each rarity, and a list of decorations
 * under a heading for each rarity. The model sorts and flattens the input, and the view's
 * PrepareAsync turns the result into panels and list items.
 */
using System.Globalization;
using Hidamari.Client.Domain.Gachas;

namespace Hidamari.Game.Gachas.Rates;

/// <summary>How likely each rarity and each decoration of a gacha is.</summary>
public sealed class ProvisionRatioDialog : DialogBase
{
    public sealed record Input(IReadOnlyList<RarityProbability> RarityProbabilities, IReadOnlyList<ItemProbability> ItemProbabilities) : IDialogInput<Output>;

    public sealed record Output;
}

/// <summary>A line of the list of decorations. One without a name begins the next rarity.</summary>
public readonly record struct RateLine(Rarity Rarity, string? Name = null, double Rate = 0, bool IsLastOfTable = false);

/// <summary>
/// Items A of rarity 3, B of 2 and C of 3 become: heading 3, A, C as last, heading 2, B as last.
/// </summary>
public sealed class ProvisionRatioDialogModel(ProvisionRatioDialog.Input input) : DialogModelBase
{
    /// <summary>Rarest first.</summary>
    public IEnumerable<RarityProbability> Rarities => input.RarityProbabilities.OrderByDescending(line => line.Rarity);

    /// <summary>Rarest first too; within a rarity the server's order holds.</summary>
    public IEnumerable<RateLine> Lines => input.ItemProbabilities.GroupBy(item => item.Rarity).OrderByDescending(table => table.Key)
        .SelectMany(table => table.Select((item, i) => new RateLine(item.Rarity, item.ItemName, item.Rate, i == table.Count() - 1)).Prepend(new(table.Key)));

    /// <summary>
    /// The format multiplies by 100 and keeps at most three decimals: 0.0125 becomes "1.25%", and
    /// 0.000001 rounds to "0%".
    /// </summary>
    public static string Percent(double rate) => rate.ToString("0.###%", CultureInfo.InvariantCulture);

    public void Close() => ResultCompletionSource.TrySetResult(new ProvisionRatioDialog.Output());
}

public sealed class ProvisionRatioDialogView : DialogViewBase
{
    public required SceneObject Rarities { get; init; }
    public required ListBox<RateLine> Lines { get; init; }

    ProvisionRatioDialogModel model = null!;

    void Constructor(ProvisionRatioDialogModel model) => this.model = model;

    public override Task PrepareAsync()
    {
        foreach (var line in model.Rarities) Rarities.Add(ProvisionRatioDialogLayout.Rarity(line));
        // Lines is worked out anew at each reading, so the list gets a finished copy.
        Lines.Items = [.. model.Lines];
        return Task.CompletedTask;
    }

    protected override void OnAndroidBackKeyCore() => model.Close();
}
