/*
 * Stands between the present screen and the server: it turns the answers into presents, histories
 * and a summary of what was received. Receiving posts the ids, then matches the ids in the answer
 * with the presents that were passed in, so names and amounts come from those and not from the
 * answer. A partly or wholly refused request takes the same path as a full success.
 */
using Hidamari.Client.Domain.Decorating;
using Hidamari.Client.Domain.Items;
using Hidamari.Client.Domain.Presents;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Menus.Presents;

public interface IPresentRepository
{
    DateTime Now { get; }
    Task<PresentItem[]> RequestPresentsAsync();
    Task<PresentItem[]> RequestPresentHistoriesAsync();

    /// <summary>What the player could take of these; equal items are added up.</summary>
    Task<ReceivedPresents> RequestReceivePresentsAsync(IReadOnlyCollection<PresentItem> presents);
}

public sealed class PresentRepository(IRequestRunnerManager requestRunnerManager, PresentFactory presentFactory, ItemFactory itemFactory, AppDateTime dateTime) : IPresentRepository
{
    public DateTime Now => dateTime.Now;

    public async Task<PresentItem[]> RequestPresentsAsync() => presentFactory.CreatePresentsFromResponse(await requestRunnerManager.GetAsync<PresentResponse>(Endpoints.Presents));

    public async Task<PresentItem[]> RequestPresentHistoriesAsync() =>
        presentFactory.CreateHistoriesFromResponse(await requestRunnerManager.GetAsync<PresentHistoriesResponse>(Endpoints.PresentHistories));

    public async Task<ReceivedPresents> RequestReceivePresentsAsync(IReadOnlyCollection<PresentItem> presents)
    {
        // Presents with an empty id are left out of the request.
        var answer = await ReceiveAsync([.. presents.Select(present => present.PresentId).Where(id => id.Length > 0)]);
        // A missing list counts as nothing received, which the model then tells the player.
        var ids = (answer.ReceivedPresents ?? []).Select(present => present.PresentId).ToHashSet();
        PresentItem[] received = [.. presents.Where(present => ids.Contains(present.PresentId))];
        // Two received presents of the same item with Qty 3 and 2 become one item of 5, while both
        // ids are still listed.
        return new(
            [.. received.Select(present => present.PresentId)],
            [.. received.GroupBy(present => present.Item.ItemId).Select(same => itemFactory.CreateItemData(same.Key, same.Sum(present => present.Item.Qty)))],
            [.. (answer.DropDecorations ?? []).Select(drop => new DropDecoration(drop.ItemId, drop.IsTicket, drop.BeforeBreakLimit, drop.AfterBreakLimit))]);
    }

    /// <summary>That some or all had to stay in the box is an answer like any other.</summary>
    async Task<ReceivedPresentResponse> ReceiveAsync(string[] ids)
    {
        // An exception that carries this response type is unwrapped into its answer; any other
        // goes on to the caller.
        try
        {
            return await requestRunnerManager.PostAsync<PresentRequest, ReceivedPresentResponse>(
                Endpoints.ReceivePresents, new(ids), [StatusCode.NO_RECEIVABLE_PRESENT_BY_EXCEEDING, StatusCode.FAIL_TO_RECEIVE_PART_OF_PRESENT_BY_EXCEEDING]);
        }
        catch (ApiStatusCodeException<ReceivedPresentResponse> partly) { return partly.Response; }
    }
}
