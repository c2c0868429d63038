using System.Globalization;
using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Protocol;

namespace Hidamari.Client.Domain.Presents;

/// <summary>A present in the box, or one received in the past, which has no id any more.</summary>
/// <param name="ReceiveLimitAt">None when it waits for ever.</param>
/// <param name="ReceivedAt">None while it lies in the box.</param>
public sealed record PresentItem(string PresentId, string Title, string Description, IItem Item, DateTime? ReceiveLimitAt, DateTime? ReceivedAt);

/// <summary>What came out of the box at once.</summary>
public sealed record ReceivedPresents(IReadOnlyList<string> ReceivedPresentIds, IReadOnlyList<IItem> ReceivedItems, IReadOnlyList<DropDecoration> DropDecorations);

public sealed class PresentFactory(MasterContainer masterContainer, ItemFactory itemFactory)
{
    public PresentItem[] CreatePresentsFromResponse(PresentResponse? response) => [.. (response?.List ?? []).CreateEach(present => Create(
        present.PresentId, present.PresentTextId, present.ItemId, present.Value,
        string.IsNullOrEmpty(present.LimitDatetime) ? null : ToDate(present.LimitDatetime), receivedAt: null))];

    public PresentItem[] CreateHistoriesFromResponse(PresentHistoriesResponse? response) =>
        [.. (response?.List ?? []).CreateEach(present => Create("", present.PresentTextId, present.ItemId, present.Value, null, ToDate(present.ReceivedAt)))];

    PresentItem Create(string id, int textId, int itemId, string? value, DateTime? limit, DateTime? receivedAt)
    {
        var text = masterContainer.Loaded.PresentTextMasterTable.FindById(textId).Found(textId);
        var quantity = decimal.Parse(value ?? "", CultureInfo.InvariantCulture);
        return new(id, text.TitleText, text.DescriptionText, itemFactory.CreateItemData(itemId, quantity), limit, receivedAt);
    }

    static DateTime ToDate(string? text) => DateTimeUtility.ConvertStringToDateTimeOrDefault(text, DateTime.MaxValue);
}
