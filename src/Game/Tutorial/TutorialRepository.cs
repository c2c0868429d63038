using Hidamari.Client.Domain.Tutorials;
using Hidamari.Client.Server.Requests;
using Hidamari.Protocol;

namespace Hidamari.Game.Tutorial;

/// <summary>Films and pictures that explain something to new players.</summary>
public interface ITutorialRepository
{
    bool IsViewedTutorialMovie(TutorialMovieType movieType);

    /// <summary>None when there is no such film or it cannot be seen now.</summary>
    TutorialMovie? GetTutorialMovie(int movieId);
    TutorialMovie? GetTutorialMovieByType(TutorialMovieType movieType);

    /// <summary>None when the content has no such picture.</summary>
    string? GetTutorialImageName(int imageId);

    /// <summary>Tells the server that the player saw the film.</summary>
    /// <param name="controllableStatusCodes">Refusals that the caller handles itself.</param>
    Task RequestTutorialMoviePlayApiAsync(int movieId, int[]? controllableStatusCodes = null);
}

public sealed class TutorialRepository(
    TutorialMovieFactory movieFactory, TutorialImageFactory imageFactory, IRequestRunnerManager requestRunnerManager, AppDateTime dateTime) : ITutorialRepository
{
    public bool IsViewedTutorialMovie(TutorialMovieType movieType) => movieFactory.IsViewedTutorialMovie(movieType);
    public TutorialMovie? GetTutorialMovie(int movieId) => movieFactory.GetTutorialMovie(movieId, dateTime.Now);
    public TutorialMovie? GetTutorialMovieByType(TutorialMovieType movieType) => movieFactory.GetTutorialMovie(movieType, dateTime.Now);
    public string? GetTutorialImageName(int imageId) => imageFactory.GetTutorialImageName(imageId);

    public Task RequestTutorialMoviePlayApiAsync(int movieId, int[]? controllableStatusCodes = null) =>
        requestRunnerManager.PostAsync<TutorialResponse>(Endpoints.Movie.For(movieId), controllableStatusCodes);
}
