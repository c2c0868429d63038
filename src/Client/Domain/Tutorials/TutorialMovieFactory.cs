using Hidamari.Client.Core.Times;
using Hidamari.Client.Domain.Users;
using Hidamari.Masters.Codes;

namespace Hidamari.Client.Domain.Tutorials;

/// <summary>A film of the tutorial, and from when to when it can be seen.</summary>
public sealed record TutorialMovie(int Id, string MoviePath, TutorialMovieType MovieType, DateTime StartAt, DateTime EndAt);

public sealed class TutorialMovieFactory(MasterContainer masterContainer, UserData userData)
{
    public TutorialMovieMaster? GetMasterById(int movieId) => masterContainer.Loaded.TutorialMovieMasterTable.FindById(movieId);

    /// <summary>None when there is no such film or it cannot be seen now.</summary>
    public TutorialMovie? GetTutorialMovie(int movieId, DateTime now) => GetMasterById(movieId) is { } row ? IfOpen(row, now) : null;

    public TutorialMovie? GetTutorialMovie(TutorialMovieType movieType, DateTime now) =>
        masterContainer.Loaded.TutorialMovieMasterTable.FindByMovieType((int)movieType).OrderBy(row => row.Id).Select(row => IfOpen(row, now)).FirstOrDefault(movie => movie != null);

    /// <summary>A film that the content no longer has counts as none.</summary>
    public bool IsViewedTutorialMovie(TutorialMovieType movieType) =>
        userData.UserTutorialMovie.Values.Any(record => GetMasterById(record.TutorialMovieId)?.MovieType == (int)movieType);

    static TutorialMovie? IfOpen(TutorialMovieMaster row, DateTime now)
    {
        var (startAt, endAt) = (DateTimeUtility.ConvertStringToDateTime(row.StartAt), DateTimeUtility.ConvertStringToDateTime(row.EndAt));
        return DateTimeUtility.IsWithIn(now, startAt, endAt) ? new(row.Id, row.MoviePath, (TutorialMovieType)row.MovieType, startAt, endAt) : null;
    }
}
