/*
 * Answers questions about tutorial movies and images through the two factories, and tells the
 * server of a played movie. Both movie look-ups read dateTime.Now at the call, so the factory gets
 * the present moment and not that of construction.
 */
using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Tutorial;

public sealed class TutorialRepository(
    TutorialMovieFactory movieFactory, TutorialImageFactory imageFactory, IRequestRunnerManager requestRunnerManager, AppDateTime dateTime) : ITutorialRepository
{
    public bool IsViewedTutorialMovie(TutorialMovieType movieType) => movieFactory.IsViewedTutorialMovie(movieType);
    public TutorialMovie? GetTutorialMovie(int movieId) => movieFactory.GetTutorialMovie(movieId, dateTime.Now);
    public TutorialMovie? GetTutorialMovieByType(TutorialMovieType movieType) => movieFactory.GetTutorialMovie(movieType, dateTime.Now);
    public string? GetTutorialImageName(int imageId) => imageFactory.GetTutorialImageName(imageId);

    /// <summary>
    /// The movie id travels in the address. The result type is plain Task, so callers can wait but
    /// don't get the TutorialResponse.
    /// </summary>
    public Task RequestTutorialMoviePlayApiAsync(int movieId, int[]? controllableStatusCodes = null) =>
        requestRunnerManager.PostAsync<TutorialResponse>(Endpoints.Movie.For(movieId), controllableStatusCodes);
}
