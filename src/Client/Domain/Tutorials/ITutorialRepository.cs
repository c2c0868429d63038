using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Tutorials;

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
