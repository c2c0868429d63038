/*
 * Checks that likes saved while a request is under way are kept for the next one instead of being
 * dropped with those just sent. A fake server runs a callback before it answers, which puts the
 * new taps exactly inside the call, and counts how often it is asked.
 */
using Hidamari.Client.Server.Requests;
using Hidamari.Game.Hud.Clock;
using Hidamari.Game.Tests.Core;

namespace Hidamari.Game.Tests.Restaurant;

public sealed class TappedLikeTests : IDisposable
{
    readonly TestRecords records = new();

    public void Dispose() => records.Dispose();

    [Fact]
    public async Task A_like_that_is_tapped_while_others_are_sent_waits_for_the_next_call()
    {
        var server = new BusyServer();
        var likes = new TimeCycleRepository(new(), new(new()), server, new MainSceneLocalSaveData());
        likes.SaveSuddenGoodSignTimes([10, 20]);
        likes.SaveEventSuddenGoodSignTimes(7, [30]);
        server.Meanwhile = () =>
        {
            // The lists are saved whole, old likes included. Of 10, 20 and 40 only 40 may remain
            // after the answer, since the other two were in the request.
            likes.SaveSuddenGoodSignTimes([10, 20, 40]);
            likes.SaveEventSuddenGoodSignTimes(7, [30, 50]);
        };
        await likes.RequestSaveSuddenGoodSignAsync();
        Assert.Equal([40], likes.GetSuddenGoodSignTimes());
        Assert.Equal((7, 50), (likes.GetEventSuddenGoodSignTimes().EventId, likes.GetEventSuddenGoodSignTimes().Times.Single()));

        server.Meanwhile = () => { };
        // The first of these sends 40 and 50. The second finds nothing left and makes no call, so
        // the count stays at 2.
        await likes.RequestSaveSuddenGoodSignAsync();
        await likes.RequestSaveSuddenGoodSignAsync();
        Assert.Equal(2, server.Calls);
        // With no likes waiting, the event's id falls back to 0.
        Assert.Equal(0, likes.GetEventSuddenGoodSignTimes().EventId);
    }

    sealed class BusyServer : IRequestRunnerManager
    {
        public Action Meanwhile { get; set; } = () => { };
        public int Calls { get; private set; }

        /// <summary>
        /// Runs the callback before the answer exists, then gives an empty response as a finished
        /// task, so the response type needs a constructor without parameters.
        /// </summary>
        Task<TResponse> Answer<TResponse>()
        {
            Calls++;
            Meanwhile();
            return Task.FromResult(Activator.CreateInstance<TResponse>());
        }

        Task<TResponse> IRequestRunnerManager.GetAsync<TResponse>(string api, int[]? codes, CancellationToken token) => Answer<TResponse>();
        Task<TResponse> IRequestRunnerManager.GetAsync<TRequest, TResponse>(string api, TRequest request, int[]? codes, CancellationToken token) => Answer<TResponse>();
        Task<TResponse> IRequestRunnerManager.PostAsync<TResponse>(string api, int[]? codes, CancellationToken token) => Answer<TResponse>();
        Task<TResponse> IRequestRunnerManager.PostAsync<TRequest, TResponse>(string api, TRequest request, int[]? codes, CancellationToken token) => Answer<TResponse>();
    }
}
