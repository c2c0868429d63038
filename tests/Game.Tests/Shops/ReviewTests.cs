/*
 * Walks a review request through a store that fails on its first call, and compares the running
 * number of calls after each moment with the expected one.
 */
using Hidamari.Client.Domain.Shops;
using Hidamari.Game.Shops.Review;
using Hidamari.Game.Tests.Core;

namespace Hidamari.Game.Tests.Shops;

public sealed class ReviewTests : IDisposable
{
    readonly TestRecords records = new();

    public void Dispose() => records.Dispose();

    sealed class Store : IStoreReview
    {
        public int Asked { get; private set; }

        public Task RequestReview() => ++Asked == 1 ? Task.FromException(new InvalidOperationException("The store is closed.")) : Task.CompletedTask;
    }

    [Fact]
    public async Task Each_moment_asks_once_and_again_only_after_a_failure()
    {
        var store = new Store();
        var review = new AppStoreReview(store, new());
        List<int> asked = [];
        foreach (var moment in new[] { DisplayTiming.BrushingResult, DisplayTiming.BrushingResult, DisplayTiming.BrushingResult, DisplayTiming.GetRareWithGachaResult })
        {
            await review.RequestReviewAsync(moment);
            asked.Add(store.Asked);
        }
        // The first call fails, so the same moment asks again (2); that succeeds, so the third
        // adds nothing, and the new moment makes 3.
        Assert.Equal([1, 2, 2, 3], asked);
    }
}
