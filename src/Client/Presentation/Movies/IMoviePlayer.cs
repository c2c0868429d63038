namespace Hidamari.Client.Presentation.Movies;

/// <summary>Plays movies on an element of its screen, as loud as the music.</summary>
public interface IMoviePlayer
{
    /// <summary>A movie is there to be played.</summary>
    bool IsLoaded { get; }
    bool IsPlayed { get; }
    bool IsPlayEnded { get; }
    bool IsPaused { get; }
    bool IsStopped { get; }
    TimeSpan Duration { get; }
    TimeSpan Time { get; }
    float Volume { get; set; }

    Task LoadMovieAsync(string usmFilePath, CancellationToken cancellationToken = default);

    /// <summary>Ends when the movie plays.</summary>
    Task PlayAsync(CancellationToken cancellationToken = default);
    Task WaitUntilPlayEndAsync(CancellationToken cancellationToken = default);
    Task PauseAsync(CancellationToken cancellationToken = default);
    Task StopAsync(CancellationToken cancellationToken = default);

    /// <summary>Goes on from there when it was playing.</summary>
    Task SetTimeAsync(TimeSpan time, CancellationToken cancellationToken = default);
}
